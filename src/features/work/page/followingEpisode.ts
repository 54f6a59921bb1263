import type { App } from '../../../core/app'
import { isExpired, type PreparedEpisode } from './preparedEpisode'
import { findNextEpisode } from './resolvePlayback'
import type { WorkStart } from './workStart'

export interface FollowingEpisode {
  /** Finds what follows an episode while that plays; undefined when it is known, or can't be had yet. */
  lookAhead(start: WorkStart, episodeId: string): Promise<PreparedEpisode | undefined>
  /** What follows an episode that has ended; undefined after the last one. */
  take(start: WorkStart, episodeId: string): Promise<PreparedEpisode | undefined>
}

type Prepare = (start: WorkStart, episodeId: string) => Promise<PreparedEpisode>

/** What was still to come so shortly before is not asked for again. */
const NEW_MS = 10 * 60_000

/** The next episode is got ready while the current one plays: its picture follows without a gap. */
export function createFollowingEpisode(app: App, prepare: Prepare): FollowingEpisode {
  let ahead:
    | { after: string; askedAt: Date; search: Promise<PreparedEpisode | undefined> }
    | undefined

  async function find(start: WorkStart, episodeId: string) {
    const nextId = await findNextEpisode(app, start.outline.seasons, episodeId)
    return nextId === undefined ? undefined : prepare(start, nextId)
  }

  return {
    async lookAhead(start, episodeId) {
      if (ahead?.after === episodeId) return undefined
      const mine = (ahead = {
        after: episodeId,
        askedAt: app.clock.now(),
        search: find(start, episodeId),
      })
      try {
        return await mine.search
      } catch {
        // The episode is asked for again at its turn.
        if (ahead === mine) ahead = undefined
        return undefined
      }
    },
    async take(start, episodeId) {
      const now = app.clock.now()
      const { search, askedAt } =
        ahead?.after === episodeId ? ahead : { search: find(start, episodeId), askedAt: now }
      const next = await search.catch(() => find(start, episodeId))
      const isToCome = next?.playback.result.kind === 'notReleased'
      const isNew = now.getTime() - askedAt.getTime() < NEW_MS
      // What was locked may have been opened meanwhile.
      const holds = !next || (next.source ? !isExpired(next, now) : isToCome && isNew)
      return holds ? next : prepare(start, next.episodeId)
    },
  }
}
