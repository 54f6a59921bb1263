import type { App } from '../../../core/app'
import { AppError } from '../../../core/appError'
import { detach } from '../../../core/detach'
import { textsOf } from '../../../i18n/locale'
import { CoinRemoteDataSource } from '../../../net/sources/coin'
import { track } from '../../../net/track'
import { showToast } from '../../../ui/layers/toasts'
import type { WorkPage } from '../page/workPage'
import { marketingParameters, type LockedEpisode } from './lockedEpisode'
import { openAtBackEnd, openBy, play } from './openEpisode'

export type EpisodePurchase = 'bought' | 'notEnoughCoins' | 'failed'

/**
 * Buys the episode for its price, once, and plays it. A failure is told to the viewer; what to do about
 * too few coins is for the caller. Undefined while the episode is being opened already.
 */
export function unlockWithCoins(
  app: App,
  page: WorkPage,
  episode: LockedEpisode,
  {
    after,
    isAutomatic = false,
  }: {
    /** Something that has to end first. The balance is read meanwhile. */
    after?: Promise<void>
    /** The caller has just read the balance. */
    isAutomatic?: boolean
  } = {},
): Promise<EpisodePurchase | undefined> {
  const { id: episodeId, number: episodeNumber, name: episodeTitle, price: coin } = episode
  const texts = textsOf(app.store)

  return openBy(app, 'coinPurchase', episodeId, async () => {
    try {
      if (!isAutomatic) {
        const [balance] = await Promise.all([CoinRemoteDataSource.getCoinBalance(app), after])
        if (balance.totalCoin < coin) return 'notEnoughCoins'
      }
      await openAtBackEnd(app, page, episodeId, () =>
        CoinRemoteDataSource.purchaseEpisode(app, { body: { episodeId, coin } }),
      )
    } catch (error) {
      if (!(error instanceof AppError)) throw error
      const { purchase_failure } = texts.purchase_episode_dialog
      showToast(app, purchase_failure({ episodeNumber, episodeTitle }))
      return 'failed'
    }
    detach(app, 'Reading the new balance', CoinRemoteDataSource.getCoinBalance(app))
    track.marketing(app, 'purchaseEpisode', { ...marketingParameters(episode), coin })
    const { purchase_episode_message } = texts.coin_purchase_sheet
    if (!isAutomatic) showToast(app, purchase_episode_message({ episodeNumber }))
    await play(app, page, episodeId)
    return 'bought'
  })
}
