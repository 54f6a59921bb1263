import { isConnectionLost } from '../../../core/lostAnswer'
import { isVideoConnectionLost, type VideoSource, type VideoState } from '../../../platform/video'
import { episodeAfter, seasonOfEpisode } from '../../watching/episodeOrder'
import { isWatchedThrough } from '../../watching/startEpisode'
import type { LoadedEpisode } from './pageContext'
import { isExpired, type PreparedEpisode } from './preparedEpisode'
import { isNearEnd } from './transport'
import type { WorkStart } from './workStart'

/** What stands in the player's place. */
export type PlaybackPhase =
  /** The poster. */
  | { readonly kind: 'preparing' }
  /** The video, whether it moves or not. */
  | { readonly kind: 'loaded' }
  | { readonly kind: 'locked' }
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
  /** With a `start` where the viewer has gone on with the work on another phone. */
  | { readonly kind: 'placeKnown'; readonly start?: WorkStart }
  | { readonly kind: 'nothingFollows'; readonly search: Search }
  | { readonly kind: 'refused'; readonly search: Search }
  | { readonly kind: 'searchFailed'; readonly search: Search; readonly error: unknown }
  | { readonly kind: 'foundAhead'; readonly after: string; readonly episode: PreparedEpisode }
  | { readonly kind: 'chosen'; readonly episodeId: string }
  | { readonly kind: 'askedAgain' | 'retried' | 'toggled' }
  | { readonly kind: 'entered' | 'left' | 'rested' | 'returned' | 'reconnected' }
  /** It turned out to be open by now. */
  | { readonly kind: 'unlocked'; readonly episodeId: string }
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

export interface PlaybackStep {
  readonly state: PlaybackState
  /** In their order, once the state holds. */
  readonly orders: readonly PlaybackOrder[]
}

/** Long enough for the shown episode to fill its own buffer first. */
const LOOK_AHEAD_MS = 2_000
const TRY_AGAIN_MS = 2_000
/** Who has watched for longer isn't taken away any more to where another phone has left them. */
const PLACE_MS = 5_000
/** Who comes back sooner finds the picture as it was left. */
const KEEP_BUFFER_MS = 30_000

export const asleep = (now: Date): PlaybackState => ({
  phase: { kind: 'preparing' },
  search: { for: 'start' },
  isPlaceKnown: false,
  hiddenSince: now,
  isHeldBack: false,
})

/** Decides which episode plays: the first, a chosen one, and each that follows. */
export function next(state: PlaybackState, event: PlaybackEvent): PlaybackStep {
  const { player, phase, search } = state
  const isLate = 'search' in event && event.search !== search
  if (isLate) return step(state)

  switch (event.kind) {
    case 'workFound': {
      const { start } = event
      const opened = { ...state, start, episodeId: start.episode.id }
      return step(opened, { do: 'tellOpened', start }, wait(PLACE_MS, { kind: 'placeKnown' }))
    }

    case 'placeKnown': {
      if (state.isPlaceKnown) return step(state)
      const { start, video } = event
      const known = { ...state, isPlaceKnown: true }
      const isResting = phase.kind === 'loaded' && !video.isPlaying && !state.isHeldBack
      if (start)
        return find(announce({ ...known, start }, start.episode.id, event.now), {
          for: 'start',
          isStill: isResting,
        })
      return video.isPlaying ? step(known, { do: 'savePosition' }) : step(known)
    }

    case 'episodeFound':
      return show(state, event.episode, event, { isStill: search.isStill, second: event.second })

    case 'nothingFollows': {
      const back = { ...state, episodeId: player!.facts.id, phase: loaded }
      return step(back, { do: 'tellEndReached' })
    }

    case 'refused':
      return step({ ...state, phase: { kind: 'refused' } })

    case 'searchFailed': {
      const failed = { ...state, phase: { kind: 'failed', error: event.error } } as const
      if (!isConnectionLost(event.error)) return step(failed)
      return step(failed, wait(TRY_AGAIN_MS, { kind: 'timeToRetry', search }))
    }

    case 'timeToRetry':
      return isSeen(state) ? find(state, search) : step(state)

    case 'retried':
      return find(state, { ...search, isStill: false })

    case 'chosen': {
      const { episodeId: id, now } = event
      const left = announce({ ...state, isPlaceKnown: true }, id, now)
      const { state: after, orders } = find(left, {
        for: 'episode',
        id,
        ready: aheadOf(state, id, now),
      })
      return step(after, { do: 'savePosition' }, { do: 'pause' }, ...orders)
    }

    case 'askedAgain': {
      const second = player && event.video.position
      return find(state, { for: 'episode', id: state.episodeId!, second })
    }

    case 'toggled':
      return event.video.isPlaying ? step(state, { do: 'pause' }) : goOn(state, event)

    case 'entered': {
      const seen = { ...state, hiddenSince: undefined }
      // The viewer may have passed the identity check meanwhile.
      if (phase.kind === 'failed' || phase.kind === 'refused') return find(seen, search)
      const isStill = !state.isHeldBack
      return isStill && !player?.isEmptied ? step(seen) : goOn(seen, event, isStill)
    }

    case 'left': {
      const hiddenSince = event.now
      return step(
        { ...state, hiddenSince, isHeldBack: event.video.isPlaying },
        { do: 'savePosition' },
        { do: 'pause' },
        wait(KEEP_BUFFER_MS, { kind: 'timeToForget', hiddenSince }),
      )
    }

    case 'timeToForget': {
      if (state.hiddenSince !== event.hiddenSince) return step(state)
      const emptied = player && { ...player, isEmptied: true }
      return step({ ...state, player: emptied }, { do: 'unload' })
    }

    case 'rested':
      return event.video.isPlaying
        ? step({ ...state, isHeldBack: true }, { do: 'pause' })
        : step(state)

    case 'returned': {
      const back = { ...state, isPlaceKnown: false }
      const { state: after, orders } = comeBack(back, event)
      return step(after, ...orders, ...lookIfOpen(state), wait(PLACE_MS, { kind: 'placeKnown' }))
    }

    case 'reconnected':
      return step(state, ...lookIfOpen(state))

    case 'unlocked': {
      const { episodeId: id } = event
      const isAwaited = phase.kind === 'locked' && state.episodeId === id
      return isAwaited ? find(state, { for: 'episode', id }) : step(state)
    }

    case 'videoPlays': {
      if (!player) return step(state)
      const playing = { ...player, hasFinished: false, hasRecovered: false }
      const episodeId = player.facts.id
      return step(
        { ...state, player: playing },
        wait(LOOK_AHEAD_MS, { kind: 'timeToLookAhead', episodeId }),
      )
    }

    case 'timeToLookAhead': {
      const { episodeId } = event
      return player?.facts.id === episodeId
        ? step(state, { do: 'lookAhead', episodeId })
        : step(state)
    }

    case 'foundAhead': {
      const { after, episode } = event
      if (player?.facts.id !== after) return step(state)
      const known = { ...state, player: { ...player, ahead: episode } }
      return episode.source ? step(known, { do: 'preload', source: episode.source }) : step(known)
    }

    case 'videoEnded': {
      // At the end of the work each step forward ends it again.
      if (!player || player.hasFinished) return step(state)
      const { id } = player.facts
      const nextId = episodeAfter(state.start!.outline.seasons, id)?.id
      const finished = { ...state, player: { ...player, hasFinished: true }, isPlaceKnown: true }
      const left = nextId === undefined ? finished : announce(finished, nextId, event.now)
      const { state: after, orders } = find(left, { for: 'following', id })
      return step(after, { do: 'savePosition' }, { do: 'tellFinished' }, ...orders)
    }

    case 'videoFailed': {
      const { error, position: second } = event.video
      if (!error || !player || isVideoConnectionLost(error)) return step(state)
      const again: Search = { for: 'episode', id: player.facts.id, second }
      const recovering = { ...state, player: { ...player, hasRecovered: true } }
      const isRefused = error.httpStatus === 401 || error.httpStatus === 403
      if (isRefused && !player.hasRecovered) return find(recovering, again)
      return step({ ...recovering, search: again, phase: { kind: 'failed', error } })
    }
  }
}

const loaded: PlaybackPhase = { kind: 'loaded' }

const step = (state: PlaybackState, ...orders: readonly PlaybackOrder[]) => ({ state, orders })

const wait = (milliseconds: number, what: Happening): PlaybackOrder => ({
  do: 'wait',
  milliseconds,
  what,
})

const isSeen = ({ hiddenSince }: PlaybackState) => hiddenSince === undefined

function find(state: PlaybackState, wanted: Search): PlaybackStep {
  const search = { ...wanted }
  return step({ ...state, search }, { do: 'search', search })
}

/** The episode, if it was found ahead and can be played at once. */
function aheadOf({ player }: PlaybackState, episodeId: string, now: Date) {
  const ahead = player?.ahead
  const isReady = ahead?.episodeId === episodeId && ahead.source && !isExpired(ahead, now)
  return isReady ? ahead : undefined
}

/** Its poster takes the place of the episode that is left, unless its picture can follow at once. */
function announce(state: PlaybackState, episodeId: string, now: Date): PlaybackState {
  if (aheadOf(state, episodeId, now)) return state
  return { ...state, episodeId, phase: { kind: 'preparing' } }
}

/** It plays, or its picture stands still for a viewer who had paused it. */
function show(
  state: PlaybackState,
  episode: PreparedEpisode,
  event: PlaybackEvent,
  /** `second`: where the viewer left it. */
  { isStill = false, second = 0 },
): PlaybackStep {
  const { episodeId: id, playback, source } = episode
  const about = { ...state, episodeId: id }
  if (!source) {
    const isLocked = playback.result.kind === 'locked'
    const phase = { kind: isLocked ? 'locked' : 'unavailable' } as const
    const empty = { ...about, player: undefined, phase }
    return isLocked
      ? step(empty, { do: 'unload' }, { do: 'tellLocked', episode })
      : step(empty, { do: 'unload' })
  }
  const before = state.player?.facts.id === id ? state.player : undefined
  const player = before ?? {
    facts: factsOf(state, id, second),
    hasFinished: false,
    hasRecovered: false,
  }
  const shown = { ...about, player: { ...player, episode, isEmptied: false }, phase: loaded }
  const { state: after, orders } = isStill ? step(shown) : play(shown, event)
  return step(after, { do: 'load', source }, ...orders, {
    do: 'tellLoaded',
    episode,
    isContinued: before !== undefined,
  })
}

function play(state: PlaybackState, { isAway, video }: PlaybackEvent): PlaybackStep {
  const isHeldBack = !isSeen(state) || (isAway && !video.isInPictureInPicture)
  return isHeldBack
    ? step({ ...state, isHeldBack })
    : step({ ...state, isHeldBack }, { do: 'play' })
}

/** The viewer may have opened the episode on another phone, or just before an answer was lost. */
const lookIfOpen = ({ phase, episodeId }: PlaybackState): PlaybackOrder[] =>
  phase.kind === 'locked' && episodeId !== undefined ? [{ do: 'lookIfOpen', episodeId }] : []

function comeBack(state: PlaybackState, event: PlaybackEvent): PlaybackStep {
  if (!state.isHeldBack || !isSeen(state)) return step(state)
  const { position, duration } = event.video
  if (!isNearEnd(position, duration)) return goOn(state, event)
  // Nobody comes back for its last moment: the next episode begins.
  return step({ ...state, isHeldBack: false }, { do: 'seek', second: duration! })
}

/** Goes on with what is in the player, by a new answer where the old one no longer holds. */
function goOn(state: PlaybackState, event: PlaybackEvent, isStill = false): PlaybackStep {
  const { player, phase } = state
  if (!player || phase.kind !== 'loaded') return step(state)
  const { episode, facts, isEmptied } = player
  const { position } = event.video
  const second = position >= (facts.videoLength || Infinity) ? 0 : position
  if (isExpired(episode, event.now))
    return find(state, { for: 'episode', id: facts.id, second, isStill })
  if (!isEmptied) return play(state, event)
  const source = { ...episode.source!, start: second }
  return show(state, { ...episode, source }, event, { isStill })
}

function factsOf(state: PlaybackState, id: string, watchedSecond: number): LoadedEpisode {
  const videoLength = videoLengthOf(state, id)
  const wasWatchedThrough = isWatchedThrough(watchedSecond, videoLength)
  const seasonId = seasonOfEpisode(state.start!.outline.seasons, id)?.id ?? ''
  return { id, seasonId, videoLength, wasWatchedThrough }
}

/** In seconds; 0 where nobody knows. */
export function videoLengthOf({ start }: PlaybackState, episodeId: string): number {
  const season = seasonOfEpisode(start?.outline.seasons ?? [], episodeId)
  return season?.episodes.find(({ id }) => id === episodeId)?.videoLength ?? 0
}
