import type { App } from '../../../core/app'
import { AppError } from '../../../core/appError'
import { textsOf } from '../../../i18n/locale'
import { CoinRemoteDataSource } from '../../../net/sources/coin'
import { track } from '../../../net/track'
import { showToast } from '../../../ui/layers/toasts'
import { hasCoins, recountCoins } from '../../coins/coinBalance'
import { marketingParameters } from '../page/marketingParameters'
import type { WorkPage } from '../page/workPage'
import type { LockedEpisode } from './lockedEpisode'
import { isOpen, openAtBackEnd, openBy } from './openEpisode'

export type EpisodePurchase = 'bought' | 'openAlready' | 'notEnoughCoins' | 'failed'

interface Options {
  /** Something that has to end before anything is paid. The balance is read meanwhile. */
  readonly after?: Promise<void>
  /** Asked before anything is paid. */
  readonly isStillThere?: () => boolean
  /** The caller has just read the balance. */
  readonly isAutomatic?: boolean
}

/**
 * Buys the episode for its price, once, and plays it. A failure is told to the viewer; what to do about
 * too few coins is for the caller. Undefined when nothing was done: the episode is being opened already, or
 * the viewer has thought better of it.
 */
export function unlockWithCoins(
  app: App,
  page: WorkPage,
  episode: LockedEpisode,
  { after, isStillThere, isAutomatic = false }: Options = {},
): Promise<EpisodePurchase | undefined> {
  const { id: episodeId, number: episodeNumber, name: episodeTitle, price: coin } = episode
  const texts = textsOf(app.store)

  return openBy(app, page, 'coinPurchase', episodeId, async (attempt) => {
    try {
      if (!isAutomatic && !(await hasCoins(app, coin))) {
        if (!(await isOpen(app, episodeId).catch(() => false))) return 'notEnoughCoins'
        await attempt.play()
        return 'openAlready'
      }
      await after
      if (!(await attempt.begin(isStillThere))) return undefined
      await openAtBackEnd(app, page, episodeId, () =>
        CoinRemoteDataSource.purchaseEpisode(app, { body: { episodeId, coin } }),
      ).finally(() => recountCoins(app))
    } catch (error) {
      if (!(error instanceof AppError)) throw error
      const { purchase_failure } = texts.purchase_episode_dialog
      showToast(app, purchase_failure({ episodeNumber, episodeTitle }))
      return 'failed'
    }
    track.marketing(app, 'purchaseEpisode', { ...marketingParameters(episode), coin })
    const { purchase_episode_message } = texts.coin_purchase_sheet
    if (!isAutomatic) showToast(app, purchase_episode_message({ episodeNumber }))
    await attempt.play()
    return 'bought'
  })
}
