import type { App } from '../../../core/app'
import { purchaseCoinLocation } from '../../../navigation/routes'
import { push } from '../../../navigation/stack'
import { dimWhile } from '../../../ui/layers/dimming'
import { hasCoins } from '../../coins/coinBalance'
import type { CoinPlan } from '../../coins/coinPlans'
import { sellCoins } from '../../coins/sellCoins'
import type { WorkPage } from '../page/workPage'
import type { LockedEpisode } from './lockedEpisode'
import { isOpen, opensAnyway } from './openEpisode'
import { unlockWithCoins } from './unlockWithCoins'

/**
 * Buys coins for this episode, unless it is open or the viewer has enough by now, and then the episode.
 * Whatever fails is told, and whoever has left keeps the coins.
 */
export function topUp(
  app: App,
  page: WorkPage,
  episode: LockedEpisode,
  plan: CoinPlan,
): Promise<void> {
  return sellCoins(app, {
    source: 'episodeUnlockSheet',
    plan,
    isNeedless: async () =>
      (await opensAnyway(app, page)) ||
      (await Promise.all([isOpen(app, episode.id), hasCoins(app, episode.price)])).includes(true),
    whenCredited: () => unlockWithCoins(app, page, episode),
  })
}

/** The same, with a pack that the viewer chooses on the page that sells all of them. */
export async function topUpElsewhere(
  app: App,
  page: WorkPage,
  episode: LockedEpisode,
): Promise<void> {
  if (await dimWhile(app, () => opensAnyway(app, page))) return
  const result = await push(app, purchaseCoinLocation({ targetCoin: episode.price }))
  if (result === 'targetCoinReached') await unlockWithCoins(app, page, episode)
}
