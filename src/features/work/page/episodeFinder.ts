import type { App } from '../../../core/app'
import { videoLengthOf } from '../../watching/episodeOrder'
import { startSecond } from '../../watching/startEpisode'
import { createFollowingEpisode, type FollowingEpisode } from './followingEpisode'
import type { Search } from './playbackState'
import type { Positions } from './positions'
import { prepareEpisode, type PreparedEpisode } from './preparedEpisode'
import type { WorkStart } from './workStart'

export interface EpisodeFinder extends Pick<FollowingEpisode, 'lookAhead'> {
  /** Undefined where nothing follows. */
  find(search: Search, start: WorkStart): Promise<PreparedEpisode | undefined>
  /** At which an episode goes on. */
  secondOf(start: WorkStart, episodeId: string): number
}

/** Finds the episodes of one open work, ready to be put into its player at their second. */
export function createEpisodeFinder(app: App, positions: Positions): EpisodeFinder {
  const following = createFollowingEpisode(app, prepare)

  const secondOf = ({ outline }: WorkStart, id: string) =>
    startSecond(positions.of(id), videoLengthOf(outline.seasons, id))

  /** `second` is for this episode only, not for another one that the viewer gets in its place. */
  function prepare(start: WorkStart, episodeId: string, second?: number) {
    const startOf = (id: string) =>
      id === episodeId && second !== undefined ? second : secondOf(start, id)
    return prepareEpisode(app, start.outline, episodeId, startOf)
  }

  async function findFirst(start: WorkStart) {
    const { episode, finished, second } = start
    const last = finished && prepare(start, finished.id, 0)
    last?.catch(() => {})
    const first = await prepare(start, episode.id, second)
    return last && first.playback.result.kind === 'notReleased' ? last : first
  }

  return {
    secondOf,
    lookAhead: following.lookAhead,
    async find(search, start) {
      if (search.for === 'start') return findFirst(start)
      if (search.for === 'episode') return search.ready ?? prepare(start, search.id, search.second)
      const next = await following.take(start, search.id)
      return next?.playback.result.kind === 'notReleased' ? undefined : next
    },
  }
}
