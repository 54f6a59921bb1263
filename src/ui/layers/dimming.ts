import { atom } from 'jotai'

import type { App } from '../../core/app'

export interface Dimming {
  /** The page can still be read. */
  readonly isLight?: boolean
  /** The page shows by itself that it waits, or something will lie above the layer. */
  readonly isStill?: boolean
}

const waitsAtom = atom<readonly Dimming[]>([])

/** Null while nothing is dimmed. Of several, the most visible one counts. */
export const dimmingAtom = atom((get): Dimming | null => {
  const waits = get(waitsAtom)
  if (waits.length === 0) return null
  return {
    isLight: waits.every(({ isLight }) => isLight),
    isStill: waits.every(({ isStill }) => isStill),
  }
})

/** Dims the whole app and takes its touches until the work is done. */
export async function dimWhile<T>(
  app: App,
  work: () => Promise<T>,
  look: Dimming = {},
): Promise<T> {
  const wait = { ...look }
  app.store.set(waitsAtom, (waits) => [...waits, wait])
  try {
    return await work()
  } finally {
    app.store.set(waitsAtom, (waits) => waits.filter((other) => other !== wait))
  }
}
