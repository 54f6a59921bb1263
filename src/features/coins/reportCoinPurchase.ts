import type { App } from '../../core/app'
import { askPatiently } from '../../core/lostAnswer'
import { track } from '../../net/track'
import { loadCoinPlans, type CoinPlan } from './coinPlans'

export type CoinPurchaseSource =
  | 'coinPurchasePage'
  | 'discountSaleConfirmDialog'
  | 'episodeUnlockSheet'
  | 'reproCoinSale'

export interface CoinOrder {
  readonly source: CoinPurchaseSource
  readonly plan: CoinPlan
}

/** Where the order is unknown, such as for coins that were paid later in a shop, the price list tells the revenue. */
export async function reportCoinPurchase(
  app: App,
  productId: string,
  order?: CoinOrder,
): Promise<void> {
  const readPrices = () => loadCoinPlans(app, { withHidden: true })
  const plan =
    order?.plan ?? (await askPatiently(app, readPrices)).find((one) => one.productId === productId)
  if (!plan) return
  const { price, currencyCode: currency } = plan.storePackage.product
  track.event(app, 'purchase', { revenue: `${price}`, currency, contentType: order?.source })
  track.videoCampaign(app, 'PURCHASE', { revenue: price, currency })
  track.marketing(app, 'purchaseCoins', { coin: plan.coin, amount: price, currency })
}
