import { atom } from 'jotai'

import type { App } from '../../core/app'

const waitsAtom = atom(0)

export const isDimmedAtom = atom((get) => get(waitsAtom) > 0)

/** Dims the whole app and takes its touches until the work is done. */
export async function dimWhile<T>(app: App, work: () => Promise<T>): Promise<T> {
  app.store.set(waitsAtom, (waits) => waits + 1)
  try {
    return await work()
  } finally {
    app.store.set(waitsAtom, (waits) => waits - 1)
  }
}
