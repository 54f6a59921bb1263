import type { App } from '../../../core/app'
import { activeSubscriptionAtom, entitlementIdAtom } from '../../../core/subscriber'
import type { EpisodePlayback } from '../../../models/episodes'
import type { PlaybackWork } from '../../../models/works'
import { EpisodeV2RemoteDataSource } from '../../../net/sources/episode'
import { firstEpisodeOfFollowingSeason } from '../../watching/episodeOrder'

/** The episode that a viewer gets who asks for one, and whether it plays. */
export interface ResolvedPlayback {
  readonly episodeId: string
  readonly playback: EpisodePlayback
}

/** Passes over episodes that are still to come. Where only such ones follow, it stays with the wanted one. */
export async function resolvePlayback(
  app: App,
  { seasons }: PlaybackWork,
  wantedId: string,
): Promise<ResolvedPlayback> {
  const passed = new Map<string, EpisodePlayback>()
  let episodeId: string | undefined = wantedId
  while (episodeId !== undefined && !passed.has(episodeId)) {
    const playback = await askForPlayback(app, episodeId)
    if (playback.result.kind !== 'notReleased') return { episodeId, playback }
    passed.set(episodeId, playback)
    episodeId = await findNextEpisode(app, seasons, episodeId)
  }
  return { episodeId: wantedId, playback: passed.get(wantedId)! }
}

/** What follows an episode, over the end of its season; undefined after the last one. */
export async function findNextEpisode(
  app: App,
  seasons: PlaybackWork['seasons'],
  episodeId: string,
): Promise<string | undefined> {
  const next = await EpisodeV2RemoteDataSource.getNext(app, { episodeId })
  return next.kind === 'found' ? next.id : firstEpisodeOfFollowingSeason(seasons, episodeId)?.id
}

/** Whether the episode plays for this viewer at this moment. */
export async function askForPlayback(app: App, episodeId: string): Promise<EpisodePlayback> {
  const entitlementIds = app.store.get(entitlementIdAtom)
  const playback = await EpisodeV2RemoteDataSource.getPlayback(app, { episodeId, entitlementIds })
  const isOver = app.store.get(activeSubscriptionAtom) === null
  // The back end may still believe in a subscription that has ended.
  return isOver && playback.playabilityReason === 'subscribed'
    ? { ...playback, result: { kind: 'locked' } }
    : playback
}
