import type { App } from '../../../core/app'
import type { PlaybackWork } from '../../../models/works'
import type { VideoPlayer } from '../../../platform/video'
import type { PreparedEpisode } from './preparedEpisode'
import { findNextEpisode } from './resolvePlayback'

export interface FollowingEpisode {
  /** Finds what follows an episode and has its video begin to load. */
  lookAhead(seasons: Seasons, episodeId: string): void
  /** The episode of this id, if it was found ahead and can be played at once. */
  ready(episodeId: string): PreparedEpisode | undefined
  /** What follows an episode that has ended; undefined after the last one. */
  take(seasons: Seasons, episodeId: string): Promise<PreparedEpisode | undefined>
}

type Seasons = PlaybackWork['seasons']
type Prepare = (episodeId: string) => Promise<PreparedEpisode>

/** The next episode is got ready while the current one plays: its picture follows without a gap. */
export function createFollowingEpisode(
  app: App,
  video: VideoPlayer,
  prepare: Prepare,
): FollowingEpisode {
  let ahead: { after: string; search: Promise<PreparedEpisode | undefined> } | undefined
  let found: PreparedEpisode | undefined

  async function find(seasons: Seasons, episodeId: string) {
    const nextId = await findNextEpisode(app, seasons, episodeId)
    return nextId === undefined ? undefined : prepare(nextId)
  }

  return {
    lookAhead(seasons, episodeId) {
      if (ahead?.after === episodeId) return
      const search = find(seasons, episodeId)
      const mine = (ahead = { after: episodeId, search })
      found = undefined
      search.then(
        (next) => {
          if (ahead !== mine) return
          found = next
          if (next?.source) video.preload(next.source)
        },
        // It is asked for again at its turn.
        () => {
          if (ahead === mine) ahead = undefined
        },
      )
    },
    ready: (episodeId) =>
      found?.episodeId === episodeId && found.source && !found.isExpired() ? found : undefined,
    async take(seasons, episodeId) {
      const search = ahead?.after === episodeId ? ahead.search : find(seasons, episodeId)
      const next = await search.catch(() => find(seasons, episodeId))
      // What was locked may have been opened meanwhile.
      const holds = !next || (next.source && !next.isExpired())
      return holds ? next : prepare(next.episodeId)
    },
  }
}
