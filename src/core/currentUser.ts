import type { UserModel } from '../models/user'
import { viewerAtom } from './viewer'

/** The viewer's account; null until the back end has told it. */
export const currentUserAtom = viewerAtom<UserModel | null>(null)
