import { atom, type Atom } from 'jotai'

import { detach } from '../../../core/detach'
import { watchedEpisodesChangedAtom } from '../../../core/homeRefresh'
import { appRunStateAtom, isAwayAtom } from '../../../core/runState'
import type { EpisodeRestartPoint } from '../../../models/episodes'
import { backEndNow } from '../../../net/backEndClock'
import { reportPosition } from '../../watching/positionReports'
import { writeRestartPoint } from '../../watching/restartPoints'
import type { PageContext } from './pageContext'
import { onViewingTick } from './viewingTick'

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

/** How far a video may run on after the viewer has left the app, in seconds. */
const UNSEEN = 2

/** Remembers where the viewer is, so that each episode goes on there, on this phone and any other. */
export function createPositions(context: PageContext): Positions {
  const { app, life, video, loadedAtom, isPlaceKnownAtom } = context
  const { store } = app
  const secondsAtom = atom<ReadonlyMap<string, number>>(new Map())
  let last: { id: string; restartPoint: number; isAway: boolean } | undefined

  /** A video that ends also pauses, and so does one that the viewer leaves: each place is kept once. */
  function isKept(id: string, restartPoint: number, isAway: boolean) {
    const unseen = isAway && last?.isAway ? UNSEEN : 0
    return last?.id === id && Math.abs(last.restartPoint - restartPoint) <= unseen
  }

  function save() {
    const episode = store.get(loadedAtom)
    const position = video.position()
    // Before its first picture the video doesn't stand where it will begin.
    if (!episode || !video.state().hasFrame || !Number.isFinite(position)) return
    // To keep a place now would hide how far the viewer got on another phone.
    if (!store.get(isPlaceKnownAtom)) return
    const restartPoint = Math.floor(position)
    const { id, seasonId } = episode
    const isAway = store.get(isAwayAtom)
    if (last && isKept(id, restartPoint, isAway)) {
      last.isAway = isAway
      return
    }
    last = { id, restartPoint, isAway }
    store.set(secondsAtom, (before) => new Map(before).set(id, restartPoint))
    store.set(watchedEpisodesChangedAtom, true)
    const point = { restartPoint, lastViewingAt: backEndNow(app) }
    detach(app, 'Keeping a position', writeRestartPoint(app, id, point))
    detach(app, 'Reporting a position', reportPosition(app, id, { seasonId, restartPoint }))
  }

  onViewingTick(context, save)
  video.listen((event) => {
    if (event === 'playing' || event === 'paused' || event === 'ended') save()
  })
  // A phone may end an app that it doesn't show without another word.
  life.atEnd(
    store.sub(appRunStateAtom, () => {
      if (store.get(appRunStateAtom).lifecycle !== 'resumed' && video.state().isPlaying) save()
    }),
  )

  return {
    atom: secondsAtom,
    of: (episodeId) => store.get(secondsAtom).get(episodeId) ?? 0,
    recall(points) {
      const stored = [...points].map(([id, { restartPoint }]) => [id, restartPoint] as const)
      store.set(secondsAtom, (before) => new Map([...before, ...stored]))
    },
    save,
  }
}
