import { atom, type Atom } from 'jotai'

import type { App } from '../../core/app'
import { viewerAtom } from '../../core/viewer'

/** Which entries of a list the viewer has ticked, by their ids. */
export interface Selection {
  /** The last ticked one stands last. What has left the list has no tick. */
  readonly atom: Atom<readonly string[]>
  readonly isCompleteAtom: Atom<boolean>
  toggle(app: App, id: string): void
  /** Ticks what the list holds now. */
  selectAll(app: App): void
  unselectAll(app: App): void
}

export function selection(idsAtom: Atom<readonly string[]>): Selection {
  const ticksAtom = viewerAtom<readonly string[]>([])
  const tickedAtom = atom((get) => {
    const ids = new Set(get(idsAtom))
    return get(ticksAtom).filter((id) => ids.has(id))
  })
  return {
    atom: tickedAtom,
    isCompleteAtom: atom((get) => {
      const { length } = get(idsAtom)
      return length > 0 && get(tickedAtom).length === length
    }),
    toggle: (app, id) =>
      app.store.set(ticksAtom, (ticks) =>
        ticks.includes(id) ? ticks.filter((other) => other !== id) : [...ticks, id],
      ),
    selectAll: (app) => app.store.set(ticksAtom, app.store.get(idsAtom)),
    unselectAll: (app) => app.store.set(ticksAtom, []),
  }
}
