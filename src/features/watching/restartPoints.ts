import type { App } from '../../core/app'
import { recordError } from '../../core/detach'
import { keptEach } from '../../core/kept'
import type { EpisodeRestartPoint } from '../../models/episodes'
import { readInstant } from '../../models/instant'
import { inTime } from '../../core/inTime'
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

/** What this phone remembers of all episodes. */
export async function readRestartPoints(
  app: App,
): Promise<ReadonlyMap<string, EpisodeRestartPoint>> {
  const stored = await positions.readAll(app)
  return new Map(
    [...stored].flatMap(([episodeId, text]) => {
      const point = read(text)
      return point ? [[episodeId, point]] : []
    }),
  )
}

export async function writeRestartPoint(
  app: App,
  episodeId: string,
  { restartPoint, lastViewingAt = null }: { restartPoint: number; lastViewingAt?: Date | null },
): Promise<void> {
  await positions.of(episodeId).write(app, JSON.stringify({ restartPoint, lastViewingAt }))
}

/** Nobody waits longer for what they watched on other phones. */
const PATIENCE_MS = 5_000

/**
 * Once for each viewer, what they watched on other phones comes to this one. What this phone knows
 * itself stays. Never fails: it is tried again at the next start.
 */
export async function syncRestartPoints(app: App, userId: string): Promise<void> {
  await inTime(app.clock, PATIENCE_MS, sync(app, userId)).catch(() => {})
}

async function sync(app: App, userId: string) {
  if (await isSynced.of(userId).read(app)) return
  try {
    for (const [episodeId, point] of await RestartPointRemoteDataSource.fetchViewingHistories(app))
      if (!(await readRestartPoint(app, episodeId))) await writeRestartPoint(app, episodeId, point)
    await isSynced.of(userId).write(app, true)
  } catch (error) {
    recordError(app, error, { reason: 'Fetching the positions', fatal: false })
  }
}

/** What can't be read counts as absent. */
function read(text: string | undefined): EpisodeRestartPoint | undefined {
  const stored = decode(text)
  if (!stored || !Number.isInteger(stored.restartPoint)) return undefined
  const { restartPoint, lastViewingAt } = stored
  return {
    restartPoint: restartPoint as number,
    lastViewingAt: typeof lastViewingAt === 'string' ? readInstant(lastViewingAt) : undefined,
  }
}

function decode(text = 'null'): { [key: string]: unknown } | undefined {
  try {
    const value: unknown = JSON.parse(text)
    return typeof value === 'object' && value !== null ? { ...value } : undefined
  } catch {
    return undefined
  }
}
