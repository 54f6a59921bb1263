import type { App } from '../../core/app'
import { subscriberAtom } from '../../core/subscriber'
import type { EpisodePlayback } from '../../models/episodes'
import type { PlaybackWork } from '../../models/works'
import { EpisodeV2RemoteDataSource } from '../../net/sources/episode'
import { firstEpisodeOfFollowingSeason } from './episodeOrder'

/** The episode that a viewer gets who asks for one, and whether it plays. */
export interface ResolvedPlayback {
  readonly episodeId: string
  readonly playback: EpisodePlayback
}

/** Passes over episodes that are still to come, unless nothing follows them. */
export async function resolvePlayback(
  app: App,
  { seasons }: PlaybackWork,
  wantedId: string,
): Promise<ResolvedPlayback> {
  const tried = new Set<string>()
  let episodeId = wantedId
  for (;;) {
    const playback = await askForPlayback(app, episodeId)
    if (playback.result.kind !== 'notReleased' || tried.has(episodeId))
      return { episodeId, playback }
    tried.add(episodeId)
    const nextId = await findNextEpisode(app, seasons, episodeId)
    if (nextId === undefined) return { episodeId, playback }
    episodeId = nextId
  }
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

async function askForPlayback(app: App, episodeId: string): Promise<EpisodePlayback> {
  const { entitlementId: entitlementIds } = app.store.get(subscriberAtom) ?? {}
  const playback = await EpisodeV2RemoteDataSource.getPlayback(app, { episodeId, entitlementIds })
  const isOver = app.store.get(subscriberAtom)?.isSubscribed === false
  // The back end may still believe in a subscription that has ended.
  return isOver && playback.playabilityReason === 'subscribed'
    ? { ...playback, result: { kind: 'locked' } }
    : playback
}
