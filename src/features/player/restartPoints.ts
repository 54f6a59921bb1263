import type { App } from '../../core/app'
import { readInstant } from '../../models/instant'

/** Where an episode goes on, and when it was last watched. */
export interface EpisodeRestartPoint {
  /** In whole seconds. */
  readonly restartPoint: number
  readonly lastViewingAt?: Date
}

/** What this phone remembers of an episode; undefined for one that was not watched here. */
export async function readRestartPoint(
  app: App,
  episodeId: string,
): Promise<EpisodeRestartPoint | undefined> {
  const preferences = await app.preferences()
  const stored = decode(() => preferences.text(`episode_playback_position_${episodeId}`))
  if (!stored || !Number.isInteger(stored.restartPoint)) return undefined
  const { restartPoint, lastViewingAt } = stored
  return {
    restartPoint: restartPoint as number,
    lastViewingAt: typeof lastViewingAt === 'string' ? readInstant(lastViewingAt) : undefined,
  }
}

/** What can't be read counts as absent. */
function decode(read: () => string | undefined): { [key: string]: unknown } | undefined {
  try {
    const value: unknown = JSON.parse(read() ?? 'null')
    return typeof value === 'object' && value !== null ? { ...value } : undefined
  } catch {
    return undefined
  }
}
