/*
 * Takes the playback state and one event, and returns the new state with the orders that follow
 * from it; it does nothing to the player itself. The caller, createPlayback, stores the state
 * first, then obeys the orders, and what comes of a search or a timer returns here as another
 * event. Phase says what the page shows, while player remembers whose video was loaded, so the two
 * can differ while a next episode is sought. Timers are not called off here: their events carry
 * what is needed to see that they came too late.
 */
import { isConnectionLost } from '../../../core/lostAnswer'
import { isVideoConnectionLost } from '../../../platform/video'
import { episodeAfter, seasonOfEpisode, videoLengthOf } from '../../watching/episodeOrder'
import { isWatchedThrough } from '../../watching/startEpisode'
import type { LoadedEpisode } from './pageContext'
import type {
  Happening,
  PlaybackEvent,
  PlaybackOrder,
  PlaybackPhase,
  PlaybackState,
  Search,
} from './playbackState'
import { isExpired, type PreparedEpisode } from './preparedEpisode'
import { isNearEnd } from './transport'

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

/** Decides which episode plays: the first, a chosen one, and each that follows. */
export function next(state: PlaybackState, event: PlaybackEvent): PlaybackStep {
  const { player, phase, search } = state
  // Compared by identity, not by content. An answer, a failure or a retry timer of a search that
  // has since been replaced changes nothing; events without a search pass.
  const isLate = 'search' in event && event.search !== search
  if (isLate) return step(state)

  switch (event.kind) {
    case 'workFound': {
      const { start } = event
      const opened = { ...state, start, episodeId: start.episode.id }
      return step(opened, { do: 'tellOpened', start }, wait(PLACE_MS, { kind: 'placeKnown' }))
    }

    case 'placeKnown': {
      // Both the timer and learnPlaces send this, so the second to arrive finds nothing left to
      // do.
      if (state.isPlaceKnown) return step(state)
      const known = { ...state, isPlaceKnown: true }
      return event.video.isPlaying ? step(known, { do: 'savePosition' }) : step(known)
    }

    case 'placeChanged': {
      // Too late: by now the viewer has chosen, finished an episode or watched for long enough.
      if (state.isPlaceKnown) return step(state)
      const { start, second, video } = event
      const { id } = start.episode
      const moved = { ...state, start, isPlaceKnown: true }
      const isThere = phase.kind === 'loaded' && player?.facts.id === id && !player.isEmptied
      if (isThere) return step(moved, { do: 'seek', second })
      // A video that was paused by the viewer stays paused at the new place; one that was merely
      // held back does not count as paused.
      const isStill = phase.kind === 'loaded' && !video.isPlaying && !state.isHeldBack
      const emptied = player && { ...player, isEmptied: true }
      const left = { ...moved, player: emptied, episodeId: id, phase: preparing }
      const { state: after, orders } = find(left, { for: 'start', isStill })
      // To pause it would save where it stands, over what the other phone knows of it.
      return step(after, { do: 'unload' }, ...orders)
    }

    case 'episodeFound':
      return show(state, event.episode, event, { isStill: search.isStill, second: event.second })

    case 'nothingFollows': {
      // The poster of a following episode may already be up, so the page goes back to the one that
      // is still in the player.
      const back = { ...state, episodeId: player!.facts.id, phase: loaded }
      return step(back, { do: 'tellEndReached' })
    }

    case 'refused':
      return step({ ...state, phase: { kind: 'refused' } })

    case 'searchFailed': {
      const failed = { ...state, phase: { kind: 'failed', error: event.error } } as const
      if (!isConnectionLost(event.error)) return step(failed)
      // The timer carries this very search, so a newer one makes it void.
      return step(failed, wait(TRY_AGAIN_MS, { kind: 'timeToRetry', search }))
    }

    case 'timeToRetry':
      // Hidden pages let the retry lapse; 'entered' searches again from the failed phase.
      return isSeen(state) ? find(state, search) : step(state)

    case 'retried':
      return find(state, { ...search, isStill: false })

    case 'chosen': {
      const { episodeId: id, now } = event
      // The viewer's own choice settles the place, so a late 'placeChanged' can't move it.
      const left = announce({ ...state, isPlaceKnown: true }, id, now)
      const { state: after, orders } = find(left, {
        for: 'episode',
        id,
        ready: aheadOf(state, id, now),
      })
      // Orders are started in this sequence: the position is saved for the episode being left,
      // before the search can bring in another.
      return step(after, { do: 'savePosition' }, { do: 'pause' }, ...orders)
    }

    case 'askedAgain': {
      // Without a player there is no position worth taking, so second stays undefined.
      const second = player && event.video.position
      return find(state, { for: 'episode', id: state.episodeId!, second })
    }

    case 'subscribed': {
      if (phase.kind !== 'locked') return step(state)
      const opening = { ...state, phase: { ...phase, isOpening: true } }
      return find(opening, { for: 'episode', id: state.episodeId! })
    }

    case 'toggled':
      return event.video.isPlaying ? step(state, { do: 'pause' }) : goOn(state, event)

    case 'entered': {
      const seen = { ...state, hiddenSince: undefined }
      // The viewer may have passed the identity check meanwhile.
      if (phase.kind === 'failed' || phase.kind === 'refused') return find(seen, search)
      // 'left' has noted in isHeldBack whether the video was playing. Who had paused gets a still
      // picture, and needs nothing at all unless the buffer was dropped.
      const isStill = !state.isHeldBack
      return isStill && !player?.isEmptied ? step(seen) : goOn(seen, event, isStill)
    }

    case 'left': {
      // Marks this one absence. Leaving at 0 s, returning at 10 s and leaving again at 20 s makes
      // the first timer, at 30 s, find another mark and do nothing; the second unloads at 50 s.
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
      // Only the buffer goes: the player keeps its episode and facts, from which goOn can load it
      // again.
      const emptied = player && { ...player, isEmptied: true }
      return step({ ...state, player: emptied }, { do: 'unload' })
    }

    case 'rested':
      return event.video.isPlaying
        ? step({ ...state, isHeldBack: true }, { do: 'pause' })
        : step(state)

    case 'returned': {
      // Another phone may have been used meanwhile, so for PLACE_MS its place can be taken over
      // again.
      const back = { ...state, isPlaceKnown: false }
      const { state: after, orders } = comeBack(back, event)
      return step(after, ...orders, ...lookIfOpen(state), wait(PLACE_MS, { kind: 'placeKnown' }))
    }

    case 'mayBeOpen':
      return step(state, ...lookIfOpen(state))

    case 'lookedIfOpen': {
      const { episodeId: id, playback } = event
      const isAwaited = phase.kind === 'locked' && state.episodeId === id
      if (!isAwaited) return step(state)
      if (playback.result.kind === 'playable') return find(state, { for: 'episode', id })
      // Still locked, but the tickets shown are brought up to date.
      return step({ ...state, phase: { ...phase, tickets: playback.userState } })
    }

    case 'videoPlays': {
      if (!player) return step(state)
      // Playing again means that a new end counts, and that a later refusal may be recovered from
      // once more.
      const playing = { ...player, hasFinished: false, hasRecovered: false }
      const episodeId = player.facts.id
      return step(
        { ...state, player: playing },
        wait(LOOK_AHEAD_MS, { kind: 'timeToLookAhead', episodeId }),
      )
    }

    case 'timeToLookAhead': {
      const { episodeId } = event
      // The timer isn't stopped when the episode changes, so it may speak of one that has left the
      // player.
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
      // Decides only whether a poster goes up now; what really follows is left to the search.
      const nextId = episodeAfter(state.start!.outline.seasons, id)?.id
      const finished = { ...state, player: { ...player, hasFinished: true }, isPlaceKnown: true }
      const left = nextId === undefined ? finished : announce(finished, nextId, event.now)
      const { state: after, orders } = find(left, { for: 'following', id })
      return step(after, { do: 'savePosition' }, { do: 'tellFinished' }, ...orders)
    }

    case 'videoFailed': {
      const { error, position: second } = event.video
      if (!error || !player || isVideoConnectionLost(error)) return step(state)
      // Kept as the current search in both outcomes, so that a retry goes on at the second where
      // the video broke off.
      const again: Search = { for: 'episode', id: player.facts.id, second }
      const recovering = { ...state, player: { ...player, hasRecovered: true } }
      const isRefused = error.httpStatus === 401 || error.httpStatus === 403
      // One new search for each refusal: the flag survives loading the same episode and falls only
      // when the video plays, so a second refusal in a row ends as failed instead of looping.
      if (isRefused && !player.hasRecovered) return find(recovering, again)
      return step({ ...recovering, search: again, phase: { kind: 'failed', error } })
    }
  }
}

const preparing: PlaybackPhase = { kind: 'preparing' }
const loaded: PlaybackPhase = { kind: 'loaded' }

const step = (state: PlaybackState, ...orders: readonly PlaybackOrder[]) => ({ state, orders })

const wait = (milliseconds: number, what: Happening): PlaybackOrder => ({
  do: 'wait',
  milliseconds,
  what,
})

const isSeen = ({ hiddenSince }: PlaybackState) => hiddenSince === undefined

function find(state: PlaybackState, wanted: Search): PlaybackStep {
  // A fresh object each time, even for the same wish, since identity is what tells an old answer
  // from the current one.
  const search = { ...wanted }
  return step({ ...state, search }, { do: 'search', search })
}

/** The episode, if it was found ahead and can be played at once. */
function aheadOf({ player }: PlaybackState, episodeId: string, now: Date) {
  const ahead = player?.ahead
  const isReady = ahead?.episodeId === episodeId && ahead.source && !isExpired(ahead, now)
  return isReady ? ahead : undefined
}

/** The poster of a new episode takes the place of the one that is left, unless its picture is ready. */
function announce(state: PlaybackState, episodeId: string, now: Date): PlaybackState {
  if (aheadOf(state, episodeId, now)) return state
  return { ...state, episodeId, phase: preparing }
}

/** The episode plays, or its picture stands still for a viewer who had paused it. */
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
    const empty = { ...about, player: undefined }
    if (playback.result.kind !== 'locked')
      return step({ ...empty, phase: { kind: 'unavailable' } }, { do: 'unload' })
    const phase = { kind: 'locked', tickets: playback.userState } as const
    return step({ ...empty, phase }, { do: 'unload' }, { do: 'tellLocked', episode })
  }
  // Loading the same episode again keeps its facts and flags: whether it had been watched through
  // is judged once, at its first load.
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
  // What is found while the page is covered, or the app is away without picture in picture, is
  // loaded but not started; the flag lets the return start it.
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
  // From the very end it begins anew: 1500 of 1500 seconds gives 0, 1499 stays. A length of 0
  // counts as unknown and leaves the position alone.
  const second = position >= (facts.videoLength || Infinity) ? 0 : position
  if (isExpired(episode, event.now))
    return find(state, { for: 'episode', id: facts.id, second, isStill })
  // isStill needs no look here, because 'entered' passes it as true only for an emptied player.
  if (!isEmptied) return play(state, event)
  const source = { ...episode.source!, start: second }
  return show(state, { ...episode, source }, event, { isStill })
}

function factsOf(state: PlaybackState, id: string, watchedSecond: number): LoadedEpisode {
  // Set by now: 'workFound' is handled before an episode is looked for.
  const { outline } = state.start!
  const videoLength = videoLengthOf(outline.seasons, id)
  const wasWatchedThrough = isWatchedThrough(watchedSecond, videoLength)
  const seasonId = seasonOfEpisode(outline.seasons, id)?.id ?? ''
  return { id, seasonId, videoLength, wasWatchedThrough }
}
