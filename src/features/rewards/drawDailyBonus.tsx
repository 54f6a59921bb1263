import type { App } from '../../core/app'
import { AppError } from '../../core/appError'
import { busy } from '../../core/busy'
import { whenThere } from '../../core/runState'
import { textsOf } from '../../i18n/locale'
import { track } from '../../net/track'
import { NO_AD } from '../../platform/rewardedAds'
import { showAppDialog } from '../../ui/layers/showAppDialog'
import { showToast, showToastView } from '../../ui/layers/toasts'
import { showRewardedAd } from '../ads/rewardedAds'
import { claimDraw, isDrawnBefore, isRefusal, type ClaimedDraw } from './claimDraw'
import { CoinRewardToast } from './CoinRewardToast'
import { dailyBonus } from './dailyBonus'
import { hasGachaMovie, openGachaStage } from './gachaStage'

/** Up from the tap until the coins are there, or are not. */
export const drawing = busy()

/**
 * An ad, and for whoever watched it a draw with its little celebration. `isWanted` tells whether the viewer
 * still waits for it: somebody who has left gets the coins and their notice, but neither ad nor film.
 */
export async function drawDailyBonus(app: App, isWanted: () => boolean): Promise<void> {
  await drawing.run(app, async () => {
    track.marketing(app, 'tapDailyBonusWatchCommercialButton')
    const isLast = app.store.get(dailyBonus.atom).data?.count === 1
    const stage = isLast ? openGachaStage(app) : undefined
    try {
      const draw = await claimDraw(app, () => watchAd(app, isWanted))
      if (!draw) return
      // The film of a draw from another day would pass for that of today.
      const hasMovie = hasGachaMovie(draw) && (isLast || !draw.isLate)
      if (hasMovie) await (stage ?? openGachaStage(app)).play(draw.coin, isWanted)
      await showCoins(app, draw)
    } catch (error) {
      tellFailure(app, error)
    } finally {
      stage?.close()
    }
  })
}

/** Only tells of coins that were drawn before. Fails without a word where that is still unknown. */
export async function tellOfLateDraw(app: App): Promise<void> {
  await drawing.run(app, async () => {
    const draw = await claimDraw(app, async () => false)
    if (draw) await showCoins(app, draw)
  })
}

/** Whether it was watched to its end; why there was none is told. */
async function watchAd(app: App, isWanted: () => boolean): Promise<boolean> {
  const result = await showRewardedAd(app, 'dailyBonus', { isWanted })
  if (result.outcome === 'failed') {
    const { no_ads_to_watch, daily_bonus_dialog } = textsOf(app.store)
    if (result.code === NO_AD) showToast(app, no_ads_to_watch)
    tell(app, daily_bonus_dialog.ad_load_failure_dialog.title)
  }
  return result.outcome === 'earned'
}

function tellFailure(app: App, error: unknown): void {
  if (!(error instanceof AppError)) throw error
  // The dialog shows by itself that the day is over.
  if (isDrawnBefore(error)) return
  const { daily_bonus_dialog, error_dialog } = textsOf(app.store)
  tell(app, isRefusal(error) ? error_dialog.message : daily_bonus_dialog.claim_failed)
}

/** A draw that was the last of its day can leave others, when midnight has passed meanwhile. */
async function showCoins(app: App, draw: ClaimedDraw): Promise<void> {
  await whenThere(app)
  const { coin, availableCount: count } = draw
  const { message } = textsOf(app.store).daily_bonus_dialog.coin_reward_toast
  const label = count > 0 ? message.available_count({ count }) : message.unavailable
  showToastView(app, <CoinRewardToast label={label} coins={coin} />, {
    position: 'middle',
    duration: 3000,
  })
  await draw.forget()
}

function tell(app: App, title: string): void {
  const { ok } = textsOf(app.store).daily_bonus_dialog
  void showAppDialog(app, { title, primaryLabel: ok })
}
