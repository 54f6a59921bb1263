import type { EpisodePlayback, EpisodeUserState } from '../../../models/episodes'
import type { VideoSource, VideoState } from '../../../platform/video'
import type { LoadedEpisode } from './pageContext'
import type { PreparedEpisode } from './preparedEpisode'
import type { WorkStart } from './workStart'

/** What stands in the player's place. */
export type PlaybackPhase =
  /** The poster. */
  | { readonly kind: 'preparing' }
  /** The video, whether it moves or not. */
  | { readonly kind: 'loaded' }
  | {
      readonly kind: 'locked'
      /** As far as the back end has told it for this episode. */
      readonly tickets?: EpisodeUserState
      /** A new plan should have opened it: the answer is on its way. */
      readonly isOpening?: boolean
    }
  /** The episode is still to come, or gone. */
  | { readonly kind: 'unavailable' }
  /** The viewer is not old enough, or has not shown it. */
  | { readonly kind: 'refused' }
  | { readonly kind: 'failed'; readonly error: unknown }

/** What is looked for, to be shown as soon as it is found. Each one is an object of its own. */
export type Search = (
  | { readonly for: 'start' }
  | {
      readonly for: 'episode'
      readonly id: string
      /** Instead of the one where the viewer left it. */
      readonly second?: number
      /** It was found ahead. */
      readonly ready?: PreparedEpisode
    }
  | { readonly for: 'following'; readonly id: string }
) & {
  /** The viewer had paused it: it doesn't begin by itself. */
  readonly isStill?: boolean
}

export interface PlaybackState {
  readonly phase: PlaybackPhase
  /** Undefined until the work has been found. */
  readonly start?: WorkStart
  /** The episode that the page is about. */
  readonly episodeId?: string
  /** The latest one: what is found for another comes too late. */
  readonly search: Search
  /** False while the viewer may turn out to be somewhere else, where another phone has left them. */
  readonly isPlaceKnown: boolean
  readonly player?: {
    readonly facts: LoadedEpisode
    readonly episode: PreparedEpisode
    /** What follows it, once that is found. */
    readonly ahead?: PreparedEpisode
    /** Its buffer was freed while nobody saw it. */
    readonly isEmptied: boolean
    /** It was seen to its end, and has not played since. */
    readonly hasFinished: boolean
    /** It was refused, and asked for anew, since it played last. */
    readonly hasRecovered: boolean
  }
  /** Since when the page is out of sight; undefined while the viewer sees it. */
  readonly hiddenSince?: Date
  /** It plays as soon as somebody is there to see it. */
  readonly isHeldBack: boolean
}

export type Happening =
  | { readonly kind: 'workFound'; readonly start: WorkStart }
  | {
      readonly kind: 'episodeFound'
      readonly search: Search
      readonly episode: PreparedEpisode
      /** Where the viewer left it. */
      readonly second: number
    }
  /** The viewer is where this phone thinks. */
  | { readonly kind: 'placeKnown' }
  /** The viewer has gone on with the work on another phone, to this second. */
  | { readonly kind: 'placeChanged'; readonly start: WorkStart; readonly second: number }
  | { readonly kind: 'nothingFollows'; readonly search: Search }
  | { readonly kind: 'refused'; readonly search: Search }
  | { readonly kind: 'searchFailed'; readonly search: Search; readonly error: unknown }
  | { readonly kind: 'foundAhead'; readonly after: string; readonly episode: PreparedEpisode }
  | { readonly kind: 'chosen'; readonly episodeId: string }
  | { readonly kind: 'askedAgain' | 'subscribed' | 'retried' | 'toggled' }
  | { readonly kind: 'entered' | 'left' | 'rested' | 'returned' }
  /** The locked episode, after all. */
  | { readonly kind: 'mayBeOpen' }
  /** What came of that. */
  | {
      readonly kind: 'lookedIfOpen'
      readonly episodeId: string
      readonly playback: EpisodePlayback
    }
  | { readonly kind: 'videoPlays' | 'videoEnded' | 'videoFailed' }
  /** Some time after the search, the absence or the start that it names. */
  | { readonly kind: 'timeToRetry'; readonly search: Search }
  | { readonly kind: 'timeToForget'; readonly hiddenSince: Date }
  | { readonly kind: 'timeToLookAhead'; readonly episodeId: string }

/** What happens to the playback, and how things stand at that moment. */
export type PlaybackEvent = Happening & {
  readonly now: Date
  readonly video: VideoState
  /** Another app is shown. */
  readonly isAway: boolean
}

export type PlaybackOrder =
  | { readonly do: 'search'; readonly search: Search }
  | { readonly do: 'load' | 'preload'; readonly source: VideoSource }
  | { readonly do: 'play' | 'pause' | 'unload' | 'savePosition' }
  | { readonly do: 'seek'; readonly second: number }
  | { readonly do: 'lookAhead' | 'lookIfOpen'; readonly episodeId: string }
  | { readonly do: 'wait'; readonly milliseconds: number; readonly what: Happening }
  | { readonly do: 'tellOpened'; readonly start: WorkStart }
  | { readonly do: 'tellLoaded'; readonly episode: PreparedEpisode; readonly isContinued: boolean }
  | { readonly do: 'tellLocked'; readonly episode: PreparedEpisode }
  | { readonly do: 'tellFinished' | 'tellEndReached' }

export const asleep = (now: Date): PlaybackState => ({
  phase: { kind: 'preparing' },
  search: { for: 'start' },
  isPlaceKnown: false,
  hiddenSince: now,
  isHeldBack: false,
})
