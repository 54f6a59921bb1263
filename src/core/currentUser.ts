import { atom } from 'jotai'

import type { UserModel } from '../models/user'
import { viewerAtom } from './viewer'

/** The viewer's account; null until it has been fetched. */
export const currentUserAtom = viewerAtom<UserModel | null>(null)

export const currentUserIdAtom = atom((get) => get(currentUserAtom)?.id)
