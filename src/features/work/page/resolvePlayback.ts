import type { App } from '../../../core/app'
import { activeSubscriptionAtom, entitlementIdAtom } from '../../../core/subscriber'
import type { EpisodePlayback } from '../../../models/episodes'
import type { PlaybackWork } from '../../../models/works'
import { EpisodeV2RemoteDataSource } from '../../../net/sources/episode'
import { syncSubscription } from '../../subscription/syncSubscription'
import { episodesAfter, firstEpisodeOfFollowingSeason } from '../../watching/episodeOrder'

/** The episode that a viewer gets who asks for one, and whether it plays. */
export interface ResolvedPlayback {
  readonly episodeId: string
  readonly playback: EpisodePlayback
}

/** Of a season that runs for months most episodes may be still to come: one by one they'd take seconds. */
const AT_ONCE = 10

/** Passes over episodes that are still to come. Where only such ones follow, it stays with the wanted one. */
export async function resolvePlayback(
  app: App,
  { seasons }: PlaybackWork,
  wantedId: string,
): Promise<ResolvedPlayback> {
  const ask = async (episodeId: string) => ({
    episodeId,
    playback: await askForPlayback(app, episodeId),
  })
  const isOut = ({ playback }: ResolvedPlayback) => playback.result.kind !== 'notReleased'
  const wanted = await ask(wantedId)
  if (isOut(wanted)) return wanted
  const following = episodesAfter(seasons, wantedId)
  while (following.length > 0) {
    const answers = await Promise.all(following.splice(0, AT_ONCE).map(({ id }) => ask(id)))
    const first = answers.find(isOut)
    if (first) return first
  }
  return wanted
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
  const isOver = () => app.store.get(activeSubscriptionAtom) === null
  if (playback.playabilityReason !== 'subscribed' || !isOver()) return playback
  // The plan was begun on another phone, or has ended and the back end has not heard of it.
  await syncSubscription(app)
  return isOver() ? { ...playback, result: { kind: 'locked' } } : playback
}
