import { atom } from 'jotai'

/** Set it when something changed what the home shows; its tabs are fetched anew when it is seen. */
export const homeTabsRefreshRequestedAtom = atom(false)

/**
 * Set it when something was played or unlocked, or has left the history: only "Continue watching" is read
 * again, in its place.
 */
export const watchedEpisodesChangedAtom = atom(false)
