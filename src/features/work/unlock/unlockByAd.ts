/*
 * Opens a locked episode in return for a watched advertisement, in two steps that can fail apart:
 * earning, then spending the ticket at the back end. An earned episode's id goes into shared state
 * before the back end is asked, so a later attempt can skip the ad. The id leaves that state once
 * the back end has opened the episode. While the ad is on screen the film is held, and it may
 * resume afterwards.
 */
import type { App } from '../../../core/app'
import { detach } from '../../../core/detach'
import { viewerAtom } from '../../../core/viewer'
import { textsOf } from '../../../i18n/locale'
import { markPlace } from '../../../navigation/stack'
import { EpisodeFreeTicketRemoteDataSource } from '../../../net/sources/freeTicket'
import { track } from '../../../net/track'
import { NO_AD } from '../../../platform/rewardedAds'
import { showToast } from '../../../ui/layers/toasts'
import { showRewardedAd } from '../../ads/rewardedAds'
import { remindAfterAdUnlock } from '../../notifications/remindAfterUse'
import { appealForPremium } from '../../subscription/appealForPremium'
import { holdVideo } from '../../video/holdVideo'
import { marketingParameters } from '../page/marketingParameters'
import type { WorkPage } from '../page/workPage'
import type { LockedEpisode } from './lockedEpisode'
import { openAtBackEnd, openBy, opensAnyway, showTicketFailure, type Attempt } from './openEpisode'

/** Episodes for which an ad was watched to its end and which are still closed. */
const earnedAtom = viewerAtom<readonly string[]>([])

/** Shows an advertisement, and plays the episode for whoever watched it. */
export async function unlockByAd(app: App, page: WorkPage, episode: LockedEpisode): Promise<void> {
  const { id: episodeId, seasonId } = episode
  const isStillThere = markPlace(app)
  await openBy(app, page, 'rewardedAd', episodeId, async (attempt) => {
    const hasEarned = app.store.get(earnedAtom).includes(episodeId)
    if (!hasEarned) {
      track.selectItem(app, 'rewardAd', 'episode')
      // Both questions come before the ad, so that nobody watches one for an episode that opens
      // anyway or after leaving.
      if ((await opensAnyway(app, page, isStillThere)) || !isStillThere()) return
      if (!(await watchAd(app, page, episodeId, attempt))) return
    }
    // Ending here spends no ticket, and an id just earned stays in the list for the next try.
    if (!(await attempt.begin())) return
    try {
      await openAtBackEnd(app, page, episodeId, () =>
        EpisodeFreeTicketRemoteDataSource.useSeasonCommercialFreeTicket(app, {
          episodeId,
          seasonId,
        }),
      )
    } catch (error) {
      return showTicketFailure(app, episode, error)
    }
    // Not reached after a failed call, since the catch returns: the id then stays, and a retry
    // needs no second ad.
    app.store.set(earnedAtom, (earned) => earned.filter((id) => id !== episodeId))
    detach(app, 'Planning the reminders of ad tickets', remindAfterAdUnlock(app, seasonId))
    track.marketing(app, 'usedCommercialFreeTicket', marketingParameters(episode))
    await attempt.play()
    const place = { page: page.life.id, video: page.video }
    // The count dates from before this ad, so 1 means that the last one has just been used.
    if (episode.adTickets <= 1)
      detach(app, 'An appeal', appealForPremium(app, 'cmFreeExhausted', place))
  })
}

/** False when nothing was earned; that there is no ad is told. */
async function watchAd(
  app: App,
  { playback, video }: WorkPage,
  episodeId: string,
  { isWanted }: Attempt,
): Promise<boolean> {
  // Until the ad is shown there is nothing to let go of, and false keeps the film from being
  // toggled.
  let release = () => false
  let isWaitedFor = true
  const result = await showRewardedAd(app, 'episode', {
    isWanted,
    onShown() {
      // A promotion may open the episode below the ad.
      if (isWaitedFor) release = holdVideo(video)
      // The ad begins too late: nobody would let go of the film when the ad has gone.
      else video.pause()
    },
  })
  isWaitedFor = false
  if (release()) playback.togglePlay()
  if (result.outcome === 'earned') app.store.set(earnedAtom, (earned) => [...earned, episodeId])
  if (result.outcome === 'failed' && isWanted()) {
    const { no_ads_to_watch, episode_launcher } = textsOf(app.store)
    const isNoneLeft = result.code === NO_AD
    showToast(app, isNoneLeft ? no_ads_to_watch : episode_launcher.error.failed_to_load_ad)
  }
  return result.outcome === 'earned'
}
