import type { Atom } from 'jotai'

import type { App } from './app'

/** Waits until an atom's value is as wished, and gives that value. */
export function whenAtom<T>(
  { store }: App,
  atom: Atom<T>,
  isWished: (value: T) => boolean,
): Promise<T> {
  return new Promise((resolve) => {
    const value = store.get(atom)
    if (isWished(value)) return resolve(value)
    const stop = store.sub(atom, () => {
      const next = store.get(atom)
      if (!isWished(next)) return
      stop()
      resolve(next)
    })
  })
}
