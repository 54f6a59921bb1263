import type { App } from '../../../core/app'
import { busy } from '../../../core/busy'
import { isPremiumAtom } from '../../../core/subscriber'
import { subscriptionDetailLocation } from '../../../navigation/routes'
import { push } from '../../../navigation/stack'
import { track } from '../../../net/track'
import { showToastView } from '../../../ui/layers/toasts'
import { closeSheets } from '../page/closeSheets'
import type { EarlyChoice } from '../page/gate'
import type { WorkPage } from '../page/workPage'
import { TransitionNotice } from './TransitionNotice'

const SHOWN_MS = 4_000

const noticing = busy()

/**
 * The viewer has jumped ahead: says that the episode before comes first, and leads to the plans. Who has
 * subscribed there sees the episode, and for all others the video goes on.
 */
export async function keepInOrder(
  app: App,
  page: WorkPage,
  { episodeId, wasPlaying }: EarlyChoice,
): Promise<void> {
  const { playback, video } = page
  await noticing.run(app, async () => {
    if (await showNotice(app))
      await push(app, subscriptionDetailLocation({ isAutoPopAfterPurchase: true }))
  })
  if (app.store.get(isPremiumAtom)) {
    closeSheets(app, page)
    await playback.choose(episodeId)
  } else if (wasPlaying && !video.state().isPlaying) playback.togglePlay()
}

/** True when the viewer wants to see the plans. */
function showNotice(app: App): Promise<boolean> {
  track.event(app, 'episodeTransitionBlockToastShown')
  return new Promise((resolve) => {
    function openPlans() {
      close()
      resolve(true)
    }
    const notice = <TransitionNotice onPlans={openPlans} />
    const close = showToastView(app, notice, { duration: SHOWN_MS })
    app.clock.after(SHOWN_MS, () => resolve(false))
  })
}
