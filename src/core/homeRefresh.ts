import { atom } from 'jotai'

import type { App } from './app'

/** The latest request for new tabs of the home, until they are there. */
export const homeRefreshRequestAtom = atom<object | null>(null)

/** Call it when something changed what the home shows; its tabs are fetched anew when it is seen. */
export function requestHomeRefresh({ store }: App): void {
  store.set(homeRefreshRequestAtom, {})
}

/**
 * Set it when something was played or unlocked, or has left the history: only "Continue watching" is read
 * again, in its place.
 */
export const watchedEpisodesChangedAtom = atom(false)
