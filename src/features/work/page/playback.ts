import { atom, type Atom, type PrimitiveAtom } from 'jotai'

import { appRunStateAtom } from '../../../core/runState'
import { isPremiumAtom } from '../../../core/subscriber'
import { track } from '../../../net/track'
import { isConnectionLost } from '../../../core/lostAnswer'
import { isVideoConnectionLost } from '../../video/connectionLost'
import { episodeAfter, seasonOfEpisode } from '../../watching/episodeOrder'
import { createFollowingEpisode } from './followingEpisode'
import type { Gate } from './gate'
import type { WorkStart } from './workStart'
import type { Positions } from './positions'
import { prepareEpisode, type PreparedEpisode } from './preparedEpisode'
import type { LoadedEpisode, PageContext } from './pageContext'
import { isWatchedThrough, startSecond } from '../../watching/startEpisode'
import { isNearEnd } from './transport'

export type PlaybackState =
  /** The poster stands there. */
  | { readonly kind: 'preparing' }
  /** The video is in the player, whether it moves or not. */
  | { readonly kind: 'loaded' }
  | { readonly kind: 'locked' }
  /** The episode is still to come, or gone. */
  | { readonly kind: 'unavailable' }
  | { readonly kind: 'failed'; readonly error: unknown }

export interface Playback {
  /** Undefined until the work has been found. */
  readonly startAtom: Atom<WorkStart | undefined>
  readonly atom: Atom<PlaybackState>
  /** For an episode that the viewer picked from a list. False when nothing changed. */
  choose(episodeId: string): Promise<boolean>
  /** Asks for the current episode again, such as after it was unlocked, and goes on at its second. */
  reload(): Promise<void>
  /** Tries again what failed last. */
  retry(): Promise<void>
  togglePlay(): void
  /** Nobody sees it any more; it goes on when the viewer is back in the app. */
  rest(): void
  /** The page has come into view: it begins, or goes on where it was left. */
  enter(): void
  /** Another page covers this one, or it closes. */
  leave(): void
}

export interface PlaybackListener {
  /** The work has been found. */
  opened(start: WorkStart): void
  /** Its video was put into the player; not for the first time when `isContinued`. */
  loaded(episode: PreparedEpisode, isContinued: boolean): void
  locked(episode: PreparedEpisode): void
  finished(): void
  /** Nothing more can be watched. */
  endReached(): void
}

/** Long enough for the shown episode to fill its own buffer first. */
const LOOK_AHEAD_MS = 2_000
const TRY_AGAIN_MS = 2_000
/** Who comes back sooner finds the picture as it was left. */
const KEEP_BUFFER_MS = 30_000

/** Decides which episode plays: the first, a chosen one, and each that follows. */
export function createPlayback(
  {
    app,
    life,
    video,
    currentIdAtom,
    loadedAtom,
  }: PageContext & {
    readonly currentIdAtom: PrimitiveAtom<string | undefined>
    readonly loadedAtom: PrimitiveAtom<LoadedEpisode | null>
  },
  load: () => Promise<WorkStart>,
  gate: Gate,
  positions: Positions,
  listener: PlaybackListener,
  /** Where the first episode begins, if the link to the work says so. */
  firstSecond?: number,
): Playback {
  const { store, clock } = app
  const stateAtom = atom<PlaybackState>({ kind: 'preparing' })
  const startAtom = atom<WorkStart | undefined>(undefined)
  const work = () => store.get(startAtom)!.work

  function lengthOf(episodeId: string): number {
    const episodes = seasonOfEpisode(work().seasons, episodeId)?.episodes
    return episodes?.find(({ id }) => id === episodeId)?.videoLength ?? 0
  }

  /** `second` is for this episode only, not for another one that the viewer gets in its place. */
  function prepare(episodeId: string, second?: number): Promise<PreparedEpisode> {
    const startOf = (id: string) =>
      id === episodeId && second !== undefined
        ? second
        : startSecond(positions.of(id), lengthOf(id))
    return prepareEpisode(app, work(), episodeId, startOf)
  }

  const following = createFollowingEpisode(app, video, prepare)
  /** What is in the player. */
  let shown: PreparedEpisode | undefined
  let isUnloaded = false
  let keepBuffer = () => {}
  let isOnTop = false
  /** It plays as soon as somebody is there to see it. */
  let isHeldBack = false
  let hasRecovered = false

  type Find = () => Promise<PreparedEpisode | undefined>
  /** Of several episodes that were asked for, only the last one begins. */
  let latest: Find | undefined

  async function begin(find: Find, isStill = false): Promise<void> {
    latest = find
    const isWanted = () => latest === find && !life.signal.aborted
    try {
      const episode = await find()
      if (!episode || !isWanted()) return
      if ((await gate.mayStart(work(), episode.episodeId, false)) && isWanted())
        show(episode, isStill)
    } catch (error) {
      if (!isWanted()) return
      store.set(stateAtom, { kind: 'failed', error })
      if (!isConnectionLost(error)) return
      clock.after(TRY_AGAIN_MS, () => {
        if (isWanted() && isOnTop) void begin(find, isStill)
      })
    }
  }

  /** It plays, or its picture stands still for a viewer who had paused it. */
  function show(episode: PreparedEpisode, isStill: boolean) {
    const { episodeId: id, playback, source } = episode
    const isContinued = shown?.episodeId === id
    shown = source && episode
    isUnloaded = false
    store.set(currentIdAtom, id)
    if (!source) {
      store.set(loadedAtom, null)
      video.unload()
      const isLocked = playback.result.kind === 'locked'
      store.set(stateAtom, { kind: isLocked ? 'locked' : 'unavailable' })
      if (isLocked) listener.locked(episode)
      return
    }
    const videoLength = lengthOf(id)
    const wasWatchedThrough = isWatchedThrough(positions.of(id), videoLength)
    if (!isContinued) store.set(loadedAtom, { id, videoLength, wasWatchedThrough })
    video.load(source)
    store.set(stateAtom, { kind: 'loaded' })
    if (!isStill) play()
    listener.loaded(episode, isContinued)
  }

  function play() {
    if (store.get(stateAtom).kind !== 'loaded') return
    const isAway = store.get(appRunStateAtom).lifecycle === 'paused'
    const isSeen = isOnTop && (!isAway || video.state().isInPictureInPicture)
    isHeldBack = !isSeen
    if (isSeen) video.play()
  }

  /** Goes on with what is in the player, by a new answer where the old one no longer holds. */
  function goOn(isStill = false) {
    if (!shown) return
    const { episodeId, source } = shown
    const { position } = video.state()
    const hasEnded = position >= (lengthOf(episodeId) || Infinity)
    const start = hasEnded ? 0 : position
    if (shown.isExpired()) void begin(() => prepare(episodeId, start), isStill)
    else if (isUnloaded) show({ ...shown, source: { ...source!, start } }, isStill)
    else play()
  }

  /** Its poster takes the place of the episode that is left. */
  function announce(episodeId: string) {
    store.set(currentIdAtom, episodeId)
    store.set(stateAtom, { kind: 'preparing' })
  }

  async function askForFirst(): Promise<PreparedEpisode> {
    const start = store.get(startAtom) ?? (await load())
    const { id } = start.episode
    if (!store.get(startAtom)) {
      store.set(startAtom, start)
      store.set(currentIdAtom, id)
      listener.opened(start)
    }
    return prepare(id, firstSecond)
  }

  /** On its way before the page stands. */
  let first: Promise<PreparedEpisode> | undefined = askForFirst()
  first.catch(() => {})
  function findFirst() {
    const asked = first ?? askForFirst()
    first = undefined
    return asked
  }

  function advance() {
    const { id } = store.get(loadedAtom)!
    const nextId = episodeAfter(work().seasons, id)?.id
    listener.finished()
    if (nextId !== undefined && !following.ready(nextId)) announce(nextId)
    return begin(async () => {
      const next = await following.take(work().seasons, id)
      if (next && next.playback.result.kind !== 'notReleased') return next
      store.set(currentIdAtom, id)
      store.set(stateAtom, { kind: 'loaded' })
      listener.endReached()
      return undefined
    })
  }

  function recover() {
    const { error, position } = video.state()
    if (!error || !shown || isVideoConnectionLost(error)) return
    const { episodeId } = shown
    const find = () => prepare(episodeId, position)
    const isRefused = error.httpStatus === 401 || error.httpStatus === 403
    if (isRefused && !hasRecovered) void begin(find)
    else {
      latest = find
      store.set(stateAtom, { kind: 'failed', error })
    }
    hasRecovered = true
  }

  video.listen((event) => {
    if (event === 'ended') void advance()
    if (event === 'error') recover()
    if (event !== 'playing' || !shown) return
    const { episodeId } = shown
    hasRecovered = false
    clock.after(LOOK_AHEAD_MS, () => {
      if (shown?.episodeId === episodeId) following.lookAhead(work().seasons, episodeId)
    })
  })

  const stops = [
    store.sub(isPremiumAtom, () => {
      if (store.get(isPremiumAtom) && store.get(stateAtom).kind === 'locked') void reload()
    }),
    store.sub(appRunStateAtom, () => {
      const isBack = store.get(appRunStateAtom).lifecycle === 'resumed'
      if (!isHeldBack || !isOnTop || !isBack) return
      const { position, duration } = video.state()
      if (!isNearEnd(position, duration)) return goOn()
      // Nobody comes back for its last moment: the next episode begins.
      isHeldBack = false
      video.seek(duration!)
    }),
  ]
  life.signal.addEventListener('abort', () => stops.forEach((stop) => stop()))

  function reload() {
    const episodeId = store.get(currentIdAtom)
    if (episodeId === undefined) return Promise.resolve()
    return begin(() => prepare(episodeId, shown && video.state().position))
  }

  return {
    startAtom,
    atom: stateAtom,
    async choose(episodeId) {
      const season = seasonOfEpisode(work().seasons, episodeId)
      const { kind } = store.get(stateAtom)
      const isThere = kind === 'loaded' || kind === 'preparing'
      if (!season || (isThere && episodeId === store.get(currentIdAtom))) return false
      const mayStart = await gate.mayStart(work(), episodeId, true)
      const isMaking = season.type === 'making'
      const list = isMaking ? 'workDetailMakingEpisodes' : 'workDetailMainStoryEpisodes'
      const place = season.episodes.findIndex(({ id }) => id === episodeId) + 1
      track.selectItem(app, list, episodeId, `${place}`)
      if (!mayStart) return false
      positions.save()
      video.pause()
      const ready = following.ready(episodeId)
      if (!ready) announce(episodeId)
      void begin(async () => ready ?? prepare(episodeId))
      return true
    },
    reload,
    retry: () => (latest ? begin(latest) : Promise.resolve()),
    togglePlay() {
      if (video.state().isPlaying) video.pause()
      else goOn()
    },
    rest() {
      if (!video.state().isPlaying) return
      isHeldBack = true
      video.pause()
    },
    enter() {
      isOnTop = true
      keepBuffer()
      // The viewer may have passed the identity check meanwhile.
      const isRefused = store.get(gate.ageAtom) === 'verificationRequired'
      const hasFailed = store.get(stateAtom).kind === 'failed'
      if (!latest || isRefused || hasFailed) void begin(latest ?? findFirst)
      else if (isHeldBack || isUnloaded) goOn(!isHeldBack)
    },
    leave() {
      isOnTop = false
      isHeldBack = video.state().isPlaying
      positions.save()
      video.pause()
      keepBuffer = clock.after(KEEP_BUFFER_MS, () => {
        if (life.signal.aborted) return
        video.unload()
        isUnloaded = true
      })
    },
  }
}
