import { atom, type Atom } from 'jotai'

import type { App } from './app'

export interface Busy {
  readonly atom: Atom<boolean>
  /** Runs the work and clears the flag at its end; undefined when other work is running. */
  run<T>(app: App, work: () => Promise<T>): Promise<T | undefined>
}

/** One run at a time: `const signingUp = busy()`, then `signingUp.run(app, () => createUser(app))`. */
export function busy(): Busy {
  const flag = atom(false)
  return {
    atom: flag,
    async run(app, work) {
      if (app.store.get(flag)) return undefined
      app.store.set(flag, true)
      try {
        return await work()
      } finally {
        app.store.set(flag, false)
      }
    },
  }
}
