/*
 * Opens a locked episode with the season's waiting ticket. The back end has to accept the ticket
 * before its use is tracked and the episode plays; a failure is told and ends the attempt. The
 * toast with the time left and the planning of the reminder then run on their own, so neither
 * holds up the result.
 */
import type { App } from '../../../core/app'
import { detach } from '../../../core/detach'
import { whenAtom } from '../../../core/whenAtom'
import { textsOf } from '../../../i18n/locale'
import { markPlace } from '../../../navigation/stack'
import { EpisodeFreeTicketRemoteDataSource } from '../../../net/sources/freeTicket'
import { track } from '../../../net/track'
import { showToast } from '../../../ui/layers/toasts'
import { secondsUntil, timeLeft } from '../../../ui/texts/timeLeft'
import { appealForNotifications } from '../../notifications/appealForNotifications'
import { remindAfterWaiting } from '../../notifications/remindAfterWaiting'
import { marketingParameters } from '../page/marketingParameters'
import type { WorkPage } from '../page/workPage'
import type { LockedEpisode } from './lockedEpisode'
import { openAtBackEnd, openBy, showTicketFailure } from './openEpisode'

/** Spends the season's waiting ticket, plays the episode, and tells how long it stays open. */
export async function unlockByWaiting(
  app: App,
  page: WorkPage,
  episode: LockedEpisode,
): Promise<void> {
  const { id: episodeId } = episode
  const isStillThere = markPlace(app)
  await openBy(app, page, 'waitFree', episodeId, async (attempt) => {
    // The place was marked before openBy, so whoever leaves between the tap and this point keeps
    // the ticket.
    if (!(await attempt.begin(isStillThere))) return
    try {
      await openAtBackEnd(app, page, episodeId, () =>
        EpisodeFreeTicketRemoteDataSource.useWaitFreeTicket(app, { episodeId }),
      )
    } catch (error) {
      return showTicketFailure(app, episode, error)
    }
    track.event(app, 'usedFreeAfterWait')
    track.marketing(app, 'usedWaitFreeTicket', marketingParameters(episode))
    await attempt.play()
    // Not awaited, because it may have to wait for the work to load.
    void showTimeLeft(app, page, episodeId)
    detach(app, 'Planning the reminder of a ticket', async () => {
      // Whoever allows notifications now counts on this one already.
      await appealForNotifications(app, page)
      await remindAfterWaiting(app, episode)
    })
  })
}

/** The page reads its episodes anew when one begins. */
async function showTimeLeft(app: App, { life, details }: WorkPage, episodeId: string) {
  // The expiry is read from the page's own data, so a load in progress has to end first. If it
  // brings no data, or the episode has no expiry, no toast appears.
  const { data } = await whenAtom(app, details.work.atom, ({ state }) => state !== 'loading')
  const end = data?.seasons
    .flatMap(({ episodes }) => episodes)
    .find(({ id }) => id === episodeId)?.seasonWaitFreeTicketExpiresAt
  if (!end) return
  const texts = textsOf(app.store).episode_player
  const { hours, minutes } = timeLeft(secondsUntil(app, end))
  showToast(app, texts.play_with_wait_free_ticket, {
    secondLine: texts.play_with_wait_free_ticket_period({ hours, minutes }),
    pageId: life.id,
  })
}
