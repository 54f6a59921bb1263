import type { App } from '../../../core/app'
import { imagePath } from '../../../i18n/images'
import { textsOf } from '../../../i18n/locale'
import { purchaseCoinLocation } from '../../../navigation/routes'
import { push } from '../../../navigation/stack'
import { showToast } from '../../../ui/layers/toasts'
import type { WorkPage } from '../page/workPage'
import type { CoinPlan } from '../../coins/coinPlans'
import type { LockedEpisode } from './lockedEpisode'
import { sellCoins } from '../../coins/sellCoins'
import { unlockWithCoins } from './unlockWithCoins'

/** Buys coins for this episode and then, if they suffice, the episode. Whatever fails is told. */
export async function topUp(
  app: App,
  page: WorkPage,
  episode: LockedEpisode,
  plan: CoinPlan,
): Promise<void> {
  async function whenCredited() {
    if (!page.life.signal.aborted) return unlockWithCoins(app, page, episode)
    // Whoever has left keeps the coins.
    const { coin_bought } = textsOf(app.store).purchase_coin
    return showToast(app, coin_bought, { iconPath: imagePath('success') })
  }
  await sellCoins(app, { source: 'episodeUnlockSheet', plan, whenCredited })
}

/** The same on the page that sells all packs. */
export async function topUpElsewhere(
  app: App,
  page: WorkPage,
  episode: LockedEpisode,
): Promise<void> {
  const result = await push(app, purchaseCoinLocation({ targetCoin: episode.price }))
  if (result === 'targetCoinReached') await unlockWithCoins(app, page, episode)
}
