import { atom, type Atom, type PrimitiveAtom } from 'jotai'

import { isOutcomeOpen } from '../../../core/lostAnswer'
import { appRunStateAtom, isAwayAtom } from '../../../core/runState'
import { isPremiumAtom } from '../../../core/subscriber'
import { tryAgain } from '../../../core/tryAgain'
import { whenAtom } from '../../../core/whenAtom'
import type { EpisodeRestartPoint } from '../../../models/episodes'
import type { WorkDetailRoute } from '../../../navigation/routes'
import { seasonOfEpisode } from '../../watching/episodeOrder'
import { learnRestartPoints } from '../../watching/restartPoints'
import { createEpisodeFinder } from './episodeFinder'
import type { Gate } from './gate'
import { next } from './nextPlaybackState'
import type { PageContext } from './pageContext'
import type {
  Happening,
  PlaybackOrder,
  PlaybackPhase,
  PlaybackState,
  Search,
} from './playbackState'
import type { Positions } from './positions'
import type { PreparedEpisode } from './preparedEpisode'
import { askForPlayback } from './resolvePlayback'
import { findWorkStart, loadWorkStart, type WorkStart } from './workStart'

export interface Playback {
  /** Undefined until the work has been found. */
  readonly startAtom: Atom<WorkStart | undefined>
  readonly atom: Atom<PlaybackPhase>
  /** For an episode that the viewer picked from a list. False when nothing changed. */
  choose(episodeId: string): Promise<boolean>
  /** Asks for the current episode again, such as after it was unlocked, and goes on at its second. */
  reload(): Promise<void>
  /** Plays the locked episode if it turns out to be open, however long the connection is gone. */
  lookIfOpen(): void
  /** Tries again what failed last. */
  retry(): Promise<void>
  togglePlay(): void
  /** Nobody sees the video any more: it rests until the viewer is back in the app. */
  rest(): void
  /** The page has come into view: it begins, or goes on where it was left. */
  enter(): void
  /** Another page covers this one, or it closes. */
  leave(): void
  /**
   * The back end has told where the viewer is in the episodes of the work, or can't be asked. Who has gone
   * on with it on another phone goes on there.
   */
  learnPlaces(points?: ReadonlyMap<string, EpisodeRestartPoint>): Promise<void>
}

export interface PlaybackListener {
  /** The work has been found. */
  opened(start: WorkStart): void
  /** The viewer has picked it from a list, whether or not it may start. */
  picked(episodeId: string): void
  /** Its video was put into the player; not for the first time when `isContinued`. */
  loaded(episode: PreparedEpisode, isContinued: boolean): void
  locked(episode: PreparedEpisode): void
  finished(): void
  /** Nothing more can be watched. */
  endReached(): void
}

/** Does what `next` decides, and tells it what comes of that. */
export function createPlayback(
  { app, life, video, stateAtom }: PageContext & { stateAtom: PrimitiveAtom<PlaybackState> },
  route: WorkDetailRoute,
  gate: Gate,
  positions: Positions,
  listener: PlaybackListener,
): Playback {
  const { store, clock } = app
  const startAtom = atom((get) => get(stateAtom).start)
  const state = () => store.get(stateAtom)
  const outline = () => state().start!.outline
  const finder = createEpisodeFinder(app, positions)

  /** Done when all is done that this leads to at once, such as a search. */
  async function happen(happening: Happening): Promise<void> {
    const step = next(state(), {
      ...happening,
      now: clock.now(),
      video: video.state(),
      isAway: store.get(isAwayAtom),
    })
    store.set(stateAtom, step.state)
    await Promise.all(step.orders.map(obey))
  }

  /** For what comes by itself: a closed page hears of it no more. */
  async function happenLater(happening: Happening): Promise<void> {
    if (!life.signal.aborted) await happen(happening)
  }

  const waits = new Set<() => void>()
  // The timers would keep a closed page in memory.
  life.atEnd(() => waits.forEach((stop) => stop()))

  function wait(milliseconds: number, what: Happening) {
    if (life.signal.aborted) return
    const stop = clock.after(milliseconds, () => {
      waits.delete(stop)
      void happen(what)
    })
    waits.add(stop)
  }

  async function obey(order: PlaybackOrder): Promise<void> {
    switch (order.do) {
      case 'search':
        return search(order.search)
      case 'wait':
        return wait(order.milliseconds, order.what)
      case 'load':
        return video.load(order.source)
      case 'preload':
        return video.preload(order.source)
      case 'unload':
        return video.unload()
      case 'play':
        return video.play()
      case 'pause':
        return video.pause()
      case 'seek':
        return video.seek(order.second)
      case 'savePosition':
        return positions.save()
      case 'lookAhead':
        return void lookAhead(order.episodeId)
      case 'lookIfOpen':
        return void lookIfOpen(order.episodeId)
      case 'tellOpened':
        return listener.opened(order.start)
      case 'tellLoaded':
        return listener.loaded(order.episode, order.isContinued)
      case 'tellLocked':
        return listener.locked(order.episode)
      case 'tellFinished':
        return listener.finished()
      case 'tellEndReached':
        return listener.endReached()
    }
  }

  async function search(wanted: Search): Promise<void> {
    try {
      const start = state().start ?? (await loadWorkStart(app, route, positions))
      if (!state().start) void happen({ kind: 'workFound', start })
      const episode = await finder.find(wanted, start)
      if (!episode) return await happenLater({ kind: 'nothingFollows', search: wanted })
      if (life.signal.aborted || state().search !== wanted) return
      const { episodeId } = episode
      if (!(await gate.mayStart(outline(), episodeId, false)))
        return await happenLater({ kind: 'refused', search: wanted })
      const second = positions.of(episodeId)
      await happenLater({ kind: 'episodeFound', search: wanted, episode, second })
    } catch (error) {
      await happenLater({ kind: 'searchFailed', search: wanted, error })
    }
  }

  async function lookAhead(after: string) {
    const episode = await finder.lookAhead(state().start!, after)
    if (episode) await happenLater({ kind: 'foundAhead', after, episode })
  }

  const looking = tryAgain(clock, () => happenLater({ kind: 'mayBeOpen' }))
  async function lookIfOpen(episodeId: string) {
    try {
      const playback = await askForPlayback(app, episodeId)
      looking.stop()
      await happenLater({ kind: 'lookedIfOpen', episodeId, playback })
    } catch (error) {
      if (isOutcomeOpen(error) && !life.signal.aborted) looking.later()
    }
  }

  video.listen((event) => {
    if (event === 'playing') void happen({ kind: 'videoPlays' })
    if (event === 'ended') void happen({ kind: 'videoEnded' })
    if (event === 'error') void happen({ kind: 'videoFailed' })
  })
  life.atEnd(
    store.sub(isPremiumAtom, () => {
      if (store.get(isPremiumAtom)) void happen({ kind: 'subscribed' })
    }),
    store.sub(appRunStateAtom, () => {
      if (store.get(appRunStateAtom).lifecycle === 'resumed') void happen({ kind: 'returned' })
    }),
    app.platform.connection.onRestored(() => void happen({ kind: 'mayBeOpen' })),
    looking.stop,
  )

  // On its way before the page stands.
  void search(state().search)

  return {
    startAtom,
    atom: atom((get) => get(stateAtom).phase),
    async choose(episodeId) {
      const { phase, episodeId: currentId } = state()
      const isThere = phase.kind === 'loaded' || phase.kind === 'preparing'
      const isKnown = seasonOfEpisode(outline().seasons, episodeId) !== undefined
      if (!isKnown || (isThere && episodeId === currentId)) return false
      const mayStart = await gate.mayStart(outline(), episodeId, true)
      listener.picked(episodeId)
      if (mayStart) void happen({ kind: 'chosen', episodeId })
      return mayStart
    },
    async reload() {
      if (state().episodeId !== undefined) await happen({ kind: 'askedAgain' })
    },
    lookIfOpen: () => void happen({ kind: 'mayBeOpen' }),
    retry: () => happen({ kind: 'retried' }),
    togglePlay: () => void happen({ kind: 'toggled' }),
    rest: () => void happen({ kind: 'rested' }),
    enter: () => void happen({ kind: 'entered' }),
    leave: () => void happen({ kind: 'left' }),
    async learnPlaces(points = new Map()) {
      const { isPlaceKnown, player } = state()
      const others = [...points].filter(([id]) => !isPlaceKnown || id !== player?.facts.id)
      const moved = await learnRestartPoints(app, new Map(others))
      if (moved.size === 0) return happenLater({ kind: 'placeKnown' })
      const start = (await whenAtom(app, startAtom, (found) => found !== undefined))!
      const isOpening = state().search.for === 'start'
      const place = isOpening ? route : ({ workId: route.workId, start: 'work' } as const)
      const latest = await findWorkStart(app, start.outline, place, positions)
      const isElsewhere = moved.has((latest.finished ?? latest.episode).id)
      // What is still being looked for begins where it should, and so does what a link puts at a second.
      const isOnItsWay = !state().player && latest.episode.id === start.episode.id
      const isGiven = isOpening && start.second !== undefined
      if (!isElsewhere || isOnItsWay || isGiven) return happenLater({ kind: 'placeKnown' })
      const second = finder.secondOf(latest, latest.episode.id)
      await happenLater({ kind: 'placeChanged', start: latest, second })
    },
  }
}
