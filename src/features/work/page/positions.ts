import { atom, type Atom } from 'jotai'

import type { App } from '../../../core/app'
import { AppError } from '../../../core/appError'
import { detach } from '../../../core/detach'
import { watchedEpisodesChangedAtom } from '../../../core/homeRefresh'
import { appRunStateAtom } from '../../../core/runState'
import { viewerAtom } from '../../../core/viewer'
import type { EpisodeRestartPoint } from '../../../models/episodes'
import { RestartPointRemoteDataSource } from '../../../net/sources/restartPoint'
import { writeRestartPoint } from '../../watching/restartPoints'
import type { PageContext } from './pageContext'

const SAVE_EVERY_MS = 5_000

export interface Positions {
  /** How far each episode was watched, in whole seconds. */
  readonly atom: Atom<ReadonlyMap<string, number>>
  /** 0 for an episode that was not watched. */
  of(episodeId: string): number
  /** Takes over what this phone remembers. */
  recall(points: ReadonlyMap<string, EpisodeRestartPoint>): void
  /** Keeps where the video stands now. */
  save(): void
}

/** Remembers where the viewer is, so that each episode goes on there, on this phone and any other. */
export function createPositions({ app, life, video, loadedAtom }: PageContext): Positions {
  const { store, clock } = app
  const secondsAtom = atom<ReadonlyMap<string, number>>(new Map())

  function save() {
    const episode = store.get(loadedAtom)
    const { position, hasFrame } = video.state()
    // Before its first picture the video doesn't stand where it will begin.
    if (!episode || !hasFrame || !Number.isFinite(position)) return
    const restartPoint = Math.floor(position)
    store.set(secondsAtom, (before) => new Map(before).set(episode.id, restartPoint))
    store.set(watchedEpisodesChangedAtom, true)
    const point = { restartPoint, lastViewingAt: clock.now() }
    detach(app, 'Keeping a position', writeRestartPoint(app, episode.id, point))
    detach(app, 'Reporting a position', reportPosition(app, episode.id, restartPoint))
  }

  let stopTicking = () => {}
  function tick() {
    stopTicking = clock.after(SAVE_EVERY_MS, () => {
      save()
      tick()
    })
  }
  video.listen((event) => {
    if (event !== 'playing' && event !== 'paused' && event !== 'ended') return
    save()
    stopTicking()
    if (event === 'playing') tick()
  })
  // A phone may end an app that it doesn't show without another word.
  const stopFollowing = store.sub(appRunStateAtom, () => {
    if (store.get(appRunStateAtom).lifecycle !== 'resumed' && video.state().isPlaying) save()
  })
  life.signal.addEventListener('abort', () => {
    stopTicking()
    stopFollowing()
  })

  return {
    atom: secondsAtom,
    of: (episodeId) => store.get(secondsAtom).get(episodeId) ?? 0,
    recall(points) {
      const stored = [...points].map(([id, { restartPoint }]) => [id, restartPoint] as const)
      store.set(secondsAtom, new Map(stored))
    },
    save,
  }
}

const isRefused = (error: unknown) => error instanceof AppError && error.kind === 'ClientError'

/** By episode, what the back end has not heard yet. */
const unsentAtom = viewerAtom<ReadonlyMap<string, number>>(new Map())
const isSendingAtom = atom(false)

/**
 * One report at a time, of the newest position. What can't be sent goes out with the next one; only what
 * the back end itself refuses is given up.
 */
async function reportPosition(app: App, episodeId: string, restartPoint: number): Promise<void> {
  const { store } = app
  store.set(unsentAtom, (before) => new Map(before).set(episodeId, restartPoint))
  if (store.get(isSendingAtom)) return
  store.set(isSendingAtom, true)
  try {
    for (;;) {
      const [first] = store.get(unsentAtom)
      if (!first) return
      const [id, seconds] = first
      try {
        await RestartPointRemoteDataSource.saveViewingHistory(app, {
          episodeId: id,
          body: { restartPoint: seconds },
        })
      } catch (error) {
        if (!isRefused(error)) {
          // The others go first then, should only this one fail.
          const isFailed = (episode: string) => Number(episode === id)
          store.set(
            unsentAtom,
            (before) => new Map([...before].toSorted(([a], [b]) => isFailed(a) - isFailed(b))),
          )
          return
        }
      }
      store.set(unsentAtom, (before) => {
        const after = new Map(before)
        if (after.get(id) === seconds) after.delete(id)
        return after
      })
    }
  } finally {
    store.set(isSendingAtom, false)
  }
}
