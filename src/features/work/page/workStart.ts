import type { App } from '../../../core/app'
import type { PlaybackEpisode, PlaybackWork } from '../../../models/works'
import type { WorkDetailRoute } from '../../../navigation/routes'
import { WorkRemoteDataSource } from '../../../net/sources/work'
import type { Positions } from './positions'
import { readRestartPoints } from '../../watching/restartPoints'
import { chooseStartEpisode } from '../../watching/startEpisode'

/** The little that has to be known before a work can play. */
export interface WorkStart {
  readonly work: PlaybackWork
  /** With which it begins. */
  readonly episode: PlaybackEpisode
}

export async function loadWorkStart(
  app: App,
  route: WorkDetailRoute,
  positions: Positions,
): Promise<WorkStart> {
  const [work, points] = await Promise.all([
    WorkRemoteDataSource.getWorkForPlayback(app, route.workId),
    readRestartPoints(app),
  ])
  positions.recall(points)
  return { work, episode: chooseStartEpisode(work, points, route) }
}
