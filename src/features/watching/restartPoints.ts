import type { App } from '../../core/app'
import { recordError } from '../../core/detach'
import type { PreferenceStore } from '../../core/preferences'
import type { EpisodeRestartPoint } from '../../models/episodes'
import { readInstant } from '../../models/instant'
import { inTime } from '../../core/inTime'
import { RestartPointRemoteDataSource } from '../../net/sources/restartPoint'

const positionPrefix = 'episode_playback_position_'
const syncedPrefix = 'restart_point_sync_completed_'

/** What this phone remembers of an episode; undefined for one that was not watched here. */
export async function readRestartPoint(
  app: App,
  episodeId: string,
): Promise<EpisodeRestartPoint | undefined> {
  return read(await app.preferences(), positionPrefix + episodeId)
}

/** What this phone remembers of all episodes. */
export async function readRestartPoints(
  app: App,
): Promise<ReadonlyMap<string, EpisodeRestartPoint>> {
  const preferences = await app.preferences()
  const keys = preferences.keys().filter((key) => key.startsWith(positionPrefix))
  return new Map(
    keys.flatMap((key) => {
      const point = read(preferences, key)
      return point ? [[key.slice(positionPrefix.length), point]] : []
    }),
  )
}

export async function writeRestartPoint(
  app: App,
  episodeId: string,
  { restartPoint, lastViewingAt = null }: { restartPoint: number; lastViewingAt?: Date | null },
): Promise<void> {
  const preferences = await app.preferences()
  await preferences.set(positionPrefix + episodeId, JSON.stringify({ restartPoint, lastViewingAt }))
}

/** Nobody waits longer for what they watched on other phones. */
const PATIENCE_MS = 5_000

/**
 * Once for each viewer, what they watched on other phones comes to this one. What this phone knows
 * itself stays, unless it is another viewer's. Never fails: it is tried again at the next start.
 */
export async function syncRestartPoints(app: App, userId: string): Promise<void> {
  await inTime(app.clock, PATIENCE_MS, sync(app, userId)).catch(() => {})
}

async function sync(app: App, userId: string) {
  const preferences = await app.preferences()
  if (preferences.flag(syncedPrefix + userId)) return
  if (preferences.keys().some((key) => key.startsWith(syncedPrefix))) await forgetRestartPoints(app)
  try {
    for (const [episodeId, point] of await RestartPointRemoteDataSource.fetchViewingHistories(app))
      if (!read(preferences, positionPrefix + episodeId))
        await writeRestartPoint(app, episodeId, point)
    await preferences.set(syncedPrefix + userId, true)
  } catch (error) {
    recordError(app, error, { reason: 'Fetching the positions', fatal: false })
  }
}

/** For another viewer on this phone. */
export async function forgetRestartPoints(app: App): Promise<void> {
  const preferences = await app.preferences()
  const keys = preferences
    .keys()
    .filter((key) => key.startsWith(positionPrefix) || key.startsWith(syncedPrefix))
  await Promise.all(keys.map((key) => preferences.remove(key)))
}

/** What can't be read counts as absent. */
function read(preferences: PreferenceStore, key: string): EpisodeRestartPoint | undefined {
  const stored = decode(() => preferences.text(key))
  if (!stored || !Number.isInteger(stored.restartPoint)) return undefined
  const { restartPoint, lastViewingAt } = stored
  return {
    restartPoint: restartPoint as number,
    lastViewingAt: typeof lastViewingAt === 'string' ? readInstant(lastViewingAt) : undefined,
  }
}

function decode(readText: () => string | undefined): { [key: string]: unknown } | undefined {
  try {
    const value: unknown = JSON.parse(readText() ?? 'null')
    return typeof value === 'object' && value !== null ? { ...value } : undefined
  } catch {
    return undefined
  }
}
