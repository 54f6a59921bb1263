import type { App } from '../../core/app'
import { sleep } from '../../core/clock'
import { decodeJson } from '../../core/decodeJson'
import { recordError } from '../../core/detach'
import { inTime } from '../../core/inTime'
import { keptEach } from '../../core/kept'
import { viewerAtom, viewerIdAtom } from '../../core/viewer'
import type { EpisodeRestartPoint } from '../../models/episodes'
import { readInstant } from '../../models/instant'
import { RestartPointRemoteDataSource } from '../../net/sources/restartPoint'

/** As JSON, by episode. */
const positions = keptEach('episode_playback_position_', 'text', { ofViewer: true })
/** By viewer. */
const isSynced = keptEach('restart_point_sync_completed_', 'flag', { ofViewer: true })

/** What this phone remembers of an episode; undefined for one that was not watched here. */
export async function readRestartPoint(
  app: App,
  episodeId: string,
): Promise<EpisodeRestartPoint | undefined> {
  return read(await positions.of(episodeId).read(app))
}

/** The same for several episodes, without those that were not watched here. */
export async function readRestartPoints(
  app: App,
  episodeIds: readonly string[],
): Promise<ReadonlyMap<string, EpisodeRestartPoint>> {
  const points = await Promise.all(episodeIds.map((id) => readRestartPoint(app, id)))
  return new Map(points.flatMap((point, index) => (point ? [[episodeIds[index]!, point]] : [])))
}

export async function writeRestartPoint(
  app: App,
  episodeId: string,
  { restartPoint, lastViewingAt = null }: { restartPoint: number; lastViewingAt?: Date | null },
): Promise<void> {
  await positions.of(episodeId).write(app, JSON.stringify({ restartPoint, lastViewingAt }))
}

/**
 * Of what this phone remembers and what the back end says of an episode the later one counts: the viewer
 * may have gone on with it on another phone. This one remembers it from then on.
 */
async function latestRestartPoint(
  app: App,
  episodeId: string,
  told: EpisodeRestartPoint,
): Promise<EpisodeRestartPoint> {
  const own = await readRestartPoint(app, episodeId)
  if (own && !isNews(told, own)) return own
  await writeRestartPoint(app, episodeId, told)
  return told
}

/** The same for several episodes. Gives those in which the viewer is not where this phone had left them. */
export async function learnRestartPoints(
  app: App,
  told: ReadonlyMap<string, EpisodeRestartPoint>,
): Promise<ReadonlySet<string>> {
  const moved = new Set<string>()
  const learn = async ([id, point]: readonly [string, EpisodeRestartPoint]) => {
    const own = await readRestartPoint(app, id)
    const latest = await latestRestartPoint(app, id, point)
    if (latest.restartPoint !== own?.restartPoint) moved.add(id)
  }
  await Promise.all([...told].map(learn))
  return moved
}

/** An episode of a history, with the second at which it goes on. */
export async function withLatestRestartPoint<
  Episode extends { readonly id: string; readonly restartPoint: number; lastViewingAt: string },
>(app: App, episode: Episode): Promise<Episode> {
  const { id, restartPoint, lastViewingAt } = episode
  const told = { restartPoint, lastViewingAt: readInstant(lastViewingAt) }
  return { ...episode, restartPoint: (await latestRestartPoint(app, id, told)).restartPoint }
}

/** So far the clocks of phone and back end may differ, and the places that both know of one viewing. */
const CLOCKS_APART_MS = 10_000
const PLACES_APART = 5

function isNews(told: EpisodeRestartPoint, own: EpisodeRestartPoint): boolean {
  if (!told.lastViewingAt || !own.lastViewingAt) return false
  const later = told.lastViewingAt.getTime() - own.lastViewingAt.getTime()
  const isSamePlace = Math.abs(told.restartPoint - own.restartPoint) <= PLACES_APART
  return later > (isSamePlace ? CLOCKS_APART_MS : 0)
}

/** Nobody waits longer for what they watched on other phones. */
const PATIENCE_MS = 5_000

/**
 * For a viewer who is new on this phone: what they watched on others comes to it. Never fails: it is tried
 * again at the next start.
 */
export async function syncRestartPoints(app: App, userId: string): Promise<void> {
  if (await isSynced.of(userId).read(app)) return
  await inTime(app.clock, PATIENCE_MS, refreshRestartPoints(app, userId)).catch(() => {})
}

/** Whether the back end was asked since the app has started. */
const areReadAtom = viewerAtom(false)

/** Once for each start: the viewer may have gone on with something on another phone. Never fails. */
export async function catchUpRestartPoints(app: App, userId: string): Promise<void> {
  if (!app.store.get(areReadAtom)) await refreshRestartPoints(app, userId)
}

/** The viewer may have thousands, and a finger may be moving: so many at once. */
const AT_ONCE = 200

/** Reads again what the viewer watched, on whichever phone. Never fails. */
export async function refreshRestartPoints(app: App, userId: string): Promise<void> {
  const viewerId = app.store.get(viewerIdAtom)
  app.store.set(areReadAtom, true)
  try {
    const told = [...(await RestartPointRemoteDataSource.fetchViewingHistories(app))]
    while (told.length > 0) {
      if (app.store.get(viewerIdAtom) !== viewerId) return
      const some = told.splice(0, AT_ONCE)
      await learnRestartPoints(app, new Map(some))
      if (told.length > 0) await sleep(app.clock, 0)
    }
    if (!(await isSynced.of(userId).read(app))) await isSynced.of(userId).write(app, true)
  } catch (error) {
    if (app.store.get(viewerIdAtom) === viewerId) app.store.set(areReadAtom, false)
    recordError(app, error, { reason: 'Fetching the positions', fatal: false })
  }
}

/** What can't be read counts as absent. */
function read(text = ''): EpisodeRestartPoint | undefined {
  const { restartPoint, lastViewingAt }: Record<string, unknown> = Object(decodeJson(text))
  if (!Number.isInteger(restartPoint)) return undefined
  return {
    restartPoint: restartPoint as number,
    lastViewingAt: typeof lastViewingAt === 'string' ? readInstant(lastViewingAt) : undefined,
  }
}
