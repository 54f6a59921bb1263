import type { App } from '../../../core/app'
import type { PlaybackWork } from '../../../models/works'
import type { WorkDetailRoute } from '../../../navigation/routes'
import { WorkRemoteDataSource } from '../../../net/sources/work'
import { readRestartPoints } from '../../watching/restartPoints'
import { chooseStartEpisode, type StartEpisode } from '../../watching/startEpisode'
import type { Positions } from './positions'

/** The little that has to be known before a work can play, and where it begins. */
export interface WorkStart extends StartEpisode {
  /** The seasons of the work with the order and length of their episodes. */
  readonly outline: PlaybackWork
  /** Where the link to the work has it begin, if it says so. */
  readonly second?: number
}

export async function loadWorkStart(
  app: App,
  route: WorkDetailRoute,
  positions: Positions,
): Promise<WorkStart> {
  const outline = await WorkRemoteDataSource.getWorkForPlayback(app, route.workId)
  const second = route.start === 'episodeRecommend' ? route.restartPoint : undefined
  return { ...(await findWorkStart(app, outline, route, positions)), second }
}

/** Where the viewer begins or goes on, by what this phone knows now. */
export async function findWorkStart(
  app: App,
  outline: PlaybackWork,
  route: WorkDetailRoute,
  positions: Positions,
): Promise<WorkStart> {
  const episodes = outline.seasons.flatMap((season) => season.episodes)
  const points = await readRestartPoints(
    app,
    episodes.map(({ id }) => id),
  )
  positions.recall(points)
  return { outline, ...chooseStartEpisode(outline, points, route) }
}
