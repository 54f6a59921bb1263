import type { Atom } from 'jotai'

import type { App } from '../../../core/app'
import type { PageLife } from '../../../navigation/perPage'
import type { VideoPlayer } from '../../../platform/video'

/** What the parts of an open work page share. */
export interface PageContext {
  readonly app: App
  readonly life: PageLife
  readonly video: VideoPlayer
  /** The episode that the page is about, whether or not it can play; undefined until it is chosen. */
  readonly currentIdAtom: Atom<string | undefined>
  /** Whose video is in the player: positions and reports are always of this one. */
  readonly loadedAtom: Atom<LoadedEpisode | null>
  /**
   * False for a moment after the work was opened, or the app was: the viewer may have gone on with it on
   * another phone.
   */
  readonly isPlaceKnownAtom: Atom<boolean>
}

export interface LoadedEpisode {
  readonly id: string
  readonly seasonId: string
  /** In whole seconds. */
  readonly videoLength: number
  /** Its end had been seen before it began this time. */
  readonly wasWatchedThrough: boolean
}
