import type { App } from '../../../core/app'
import type { PlaybackWork } from '../../../models/works'
import { isExpired, type PreparedEpisode } from './preparedEpisode'
import { findNextEpisode } from './resolvePlayback'

export interface FollowingEpisode {
  /** Finds what follows an episode while that plays; undefined when it is known, or can't be had yet. */
  lookAhead(seasons: Seasons, episodeId: string): Promise<PreparedEpisode | undefined>
  /** What follows an episode that has ended; undefined after the last one. */
  take(seasons: Seasons, episodeId: string): Promise<PreparedEpisode | undefined>
}

type Seasons = PlaybackWork['seasons']
type Prepare = (episodeId: string) => Promise<PreparedEpisode>

/** The next episode is got ready while the current one plays: its picture follows without a gap. */
export function createFollowingEpisode(app: App, prepare: Prepare): FollowingEpisode {
  let ahead: { after: string; search: Promise<PreparedEpisode | undefined> } | undefined

  async function find(seasons: Seasons, episodeId: string) {
    const nextId = await findNextEpisode(app, seasons, episodeId)
    return nextId === undefined ? undefined : prepare(nextId)
  }

  return {
    async lookAhead(seasons, episodeId) {
      if (ahead?.after === episodeId) return undefined
      const mine = (ahead = { after: episodeId, search: find(seasons, episodeId) })
      try {
        return await mine.search
      } catch {
        // It is asked for again at its turn.
        if (ahead === mine) ahead = undefined
        return undefined
      }
    },
    async take(seasons, episodeId) {
      const search = ahead?.after === episodeId ? ahead.search : find(seasons, episodeId)
      const next = await search.catch(() => find(seasons, episodeId))
      // What was locked may have been opened meanwhile.
      const holds = !next || (next.source && !isExpired(next, app.clock.now()))
      return holds ? next : prepare(next.episodeId)
    },
  }
}
