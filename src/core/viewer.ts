import { atom, type PrimitiveAtom, type SetStateAction } from 'jotai'

import type { AuthUser } from '../platform/authentication'
import { perApp } from './app'
import { detach } from './detach'
import { inTime } from './inTime'
import { keepForViewer } from './kept'
import { queue } from './queue'

/** The next viewer doesn't wait longer until the phone has forgotten the one before. */
const PATIENCE_MS = 5_000

/** Whose phone it is: who was signed in last, and how often another one took their place. */
const signedInAtom = atom<{ readonly user?: AuthUser; readonly turn: number }>({ turn: 0 })

/** Who is signed in on this phone; undefined before anybody was. */
export const viewerIdAtom = atom((get) => get(signedInAtom).user?.id)

/** The outside account by which the viewer can sign in on another phone, if they have linked one. */
export const viewerLoginAtom = atom((get) => get(signedInAtom).user?.logins[0])

/**
 * Follows who is signed in. The first viewer keeps what was loaded before the sign-in. A sign-out alone
 * changes nothing: the screen keeps its content until another viewer signs in.
 */
export const followViewer = perApp((app) => {
  const inTurn = queue()
  const enter = (user: AuthUser | null) => {
    if (!user) return
    const { user: before, turn } = app.store.get(signedInAtom)
    const isOther = before !== undefined && before.id !== user.id
    app.store.set(signedInAtom, { user, turn: isOther ? turn + 1 : turn })
    detach(app, 'Forgetting the viewer before', () =>
      inTurn(() => inTime(app.clock, PATIENCE_MS, keepForViewer(app, user.id))),
    )
  }
  const { authentication } = app.platform
  authentication.onUserChanged(enter)
  detach(app, 'Reading who is signed in', async () => {
    const user = await authentication.currentUser()
    // A viewer who has signed in meanwhile is newer.
    if (app.store.get(viewerIdAtom) === undefined) enter(user)
  })
})

/**
 * State that belongs to one viewer, such as their coins: it is back at `initial` when another one signs
 * in. An answer that was asked for by the former one may still be written into it: `loadable` and
 * `pagedList` drop such answers with the option `ofViewer`.
 */
export function viewerAtom<T>(initial: T): PrimitiveAtom<T> {
  const stored = atom<{ readonly turn: number; readonly value: T }>({ turn: -1, value: initial })
  return atom(
    (get) => {
      const { turn, value } = get(stored)
      return turn === get(signedInAtom).turn ? value : initial
    },
    (get, set, update: SetStateAction<T>) => {
      const { turn } = get(signedInAtom)
      const last = get(stored)
      const before = last.turn === turn ? last.value : initial
      const value =
        typeof update === 'function' ? (update as (before: T) => T)(before) : (update as T)
      set(stored, { turn, value })
    },
  )
}
