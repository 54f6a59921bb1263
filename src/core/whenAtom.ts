import type { Atom } from 'jotai'

import type { App } from './app'

/** Waits for an atom's value to fulfil a condition, and returns that value. */
export function whenAtom<T>(
  { store }: App,
  atom: Atom<T>,
  isMet: (value: T) => boolean,
): Promise<T> {
  return new Promise((resolve) => {
    const value = store.get(atom)
    if (isMet(value)) return resolve(value)
    const stop = store.sub(atom, () => {
      const next = store.get(atom)
      if (!isMet(next)) return
      stop()
      resolve(next)
    })
  })
}
