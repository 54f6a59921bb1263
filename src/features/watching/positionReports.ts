import { atom } from 'jotai'

import { perApp, type App } from '../../core/app'
import { isConnectionLost, isOutcomeOpen } from '../../core/lostAnswer'
import { tryAgain } from '../../core/tryAgain'
import { viewerAtom } from '../../core/viewer'
import { RestartPointRemoteDataSource } from '../../net/sources/restartPoint'

interface Position {
  readonly seasonId: string
  /** In whole seconds. */
  readonly restartPoint: number
}

interface Unsent extends Position {
  /** When it is given up, in milliseconds. */
  readonly until: number
}

/** By episode, what the back end has not heard yet. */
const unsentAtom = viewerAtom<ReadonlyMap<string, Unsent>>(new Map())
const isSendingAtom = atom(false)

const sending = perApp((app) => tryAgain(app.clock, () => sendUnsent(app)))
/** Later, the viewer may have gone on with the episode on another phone. */
const HOLDS_MS = 10 * 60_000

/**
 * Tells the back end where the viewer is in an episode. One report at a time, of the newest position; what
 * doesn't arrive goes out with the next one, or by itself, and only what the back end refuses is given up.
 */
export async function reportPosition(
  app: App,
  episodeId: string,
  position: Position,
): Promise<void> {
  const until = app.clock.now().getTime() + HOLDS_MS
  app.store.set(unsentAtom, (before) => new Map(before).set(episodeId, { ...position, until }))
  await sendUnsent(app)
}

async function sendUnsent(app: App) {
  const { store, clock } = app
  if (store.get(isSendingAtom)) return
  store.set(isSendingAtom, true)
  const now = clock.now().getTime()
  store.set(unsentAtom, (before) => without(before, ([, { until }]) => until < now))
  try {
    await sendAll(app)
  } finally {
    store.set(isSendingAtom, false)
  }
  if (store.get(unsentAtom).size > 0) sending(app).later()
  else sending(app).stop()
}

async function sendAll(app: App) {
  const { store } = app
  const failed = new Set<string>()
  for (;;) {
    const first = [...store.get(unsentAtom)].find(([id]) => !failed.has(id))
    if (!first) return
    const [episodeId, position] = first
    const { restartPoint } = position
    try {
      await RestartPointRemoteDataSource.saveViewingHistory(app, {
        episodeId,
        body: { restartPoint },
      })
    } catch (error) {
      if (isConnectionLost(error)) return
      if (isOutcomeOpen(error)) {
        failed.add(episodeId)
        continue
      }
    }
    store.set(unsentAtom, (before) => {
      const isNewest = before.get(episodeId)?.restartPoint === restartPoint
      return isNewest ? without(before, ([id]) => id === episodeId) : before
    })
  }
}

/** For seasons that leave the history: a late report would bring them back. */
export function dropPositionReports({ store }: App, seasonIds: readonly string[]): void {
  store.set(unsentAtom, (before) => without(before, ([, one]) => seasonIds.includes(one.seasonId)))
}

function without(
  positions: ReadonlyMap<string, Unsent>,
  isGone: (entry: readonly [episodeId: string, position: Unsent]) => boolean,
): ReadonlyMap<string, Unsent> {
  return new Map([...positions].filter((entry) => !isGone(entry)))
}
