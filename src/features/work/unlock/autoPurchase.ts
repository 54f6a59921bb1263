import type { App } from '../../../core/app'
import { sleep } from '../../../core/clock'
import { detach } from '../../../core/detach'
import { activeSubscriptionAtom, isPremiumAtom } from '../../../core/subscriber'
import { coinBalance } from '../../coins/coinBalance'
import { isAutoPurchaseOn, switchOffAutoPurchase } from '../../watching/autoPurchaseSetting'
import type { WorkPage } from '../page/workPage'
import type { LockedEpisode } from './lockedEpisode'
import { showAutoPurchaseWarning } from './showAutoPurchaseWarning'
import { autoPurchaseOutcome, type AutoPurchaseOutcome } from './unlockOptions'
import { unlockWithCoins } from './unlockWithCoins'

/** Whoever has a bad connection sees the ways to unlock after this time, and nothing is bought. */
const PATIENCE_MS = 5_000

export interface AutoPurchase {
  /**
   * What it makes of the locked episode to which the viewer has come; with 'buys' it is bought by then.
   * Only if it is on does it read the coins and wait for `refresh`, which reads all else that decides.
   */
  meet(episode: LockedEpisode, refresh: Promise<LockedEpisode | null>): Promise<AutoPurchaseOutcome>
}

/**
 * Buys the episodes of seasons for which the viewer has switched that on. Nothing is bought before
 * something on the page has cost coins, or could have: by then the viewer was reminded of it.
 */
export function createAutoPurchase(app: App, page: WorkPage): AutoPurchase {
  const { store } = app
  const { video, episodeAtom, life } = page
  let isArmed = false

  function follow() {
    const episode = store.get(episodeAtom)
    const isPaid = episode && !episode.isFree && !store.get(isPremiumAtom)
    if (isArmed || !isPaid || !video.state().isPlaying) return
    isArmed = true
    detach(app, 'Reminding of the automatic purchase', async () => {
      if (await isAutoPurchaseOn(app, episode.seasonId))
        await showAutoPurchaseWarning(app, page, episode.seasonId)
    })
  }
  video.listen((event) => {
    if (event === 'playing') follow()
  })
  life.atEnd(store.sub(episodeAtom, follow))

  return {
    async meet({ id, seasonId }, refresh) {
      const wasArmed = isArmed
      isArmed = true
      if (!(await isAutoPurchaseOn(app, seasonId))) return 'off'
      const tooLate = sleep(app.clock, PATIENCE_MS).then(() => null)
      const facts = Promise.all([refresh, coinBalance.read(app)]).catch(() => null)
      const [episode, coins] = (await Promise.race([facts, tooLate])) ?? []
      // Somebody who may be a subscriber pays for nothing.
      const isSubscriber = store.get(activeSubscriptionAtom) !== null
      if (episode?.id !== id || !coins || isSubscriber) return 'off'
      const outcome = autoPurchaseOutcome(episode, coins.totalCoin, wasArmed)
      if (outcome === 'buys') {
        const result = await unlockWithCoins(app, page, episode, { isAutomatic: true })
        return result === 'bought' ? outcome : 'off'
      }
      if (outcome !== 'commercial') await switchOffAutoPurchase(app, seasonId)
      return outcome
    },
  }
}
