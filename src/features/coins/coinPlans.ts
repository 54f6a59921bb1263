import type { App } from '../../core/app'
import { loadable } from '../../core/loadable'
import type { BillingItem } from '../../models/coins'
import { BillingItemRemoteDataSource } from '../../net/sources/billingItem'
import type { StorePackage } from '../../platform/store'
import { normalizePriceText } from '../store/normalizePriceText'
import { storeOfferings } from '../store/offerings'

/** Coins that can be bought: what the back end gives, and what the store asks for it. */
export interface CoinPlan extends BillingItem {
  readonly storePackage: StorePackage
  readonly priceText: string
}

/** All that the viewer can choose from. A bonus may end while the app is open. */
export const coinPlans = loadable((app) => loadCoinPlans(app), {
  ofViewer: true,
  // Views that follow each other share one answer.
  freshFor: 5_000,
})

/** The cheapest first. Sales are hidden: only a link leads to one. */
export async function loadCoinPlans(
  app: App,
  { withHidden = false }: { withHidden?: boolean } = {},
): Promise<readonly CoinPlan[]> {
  const [items, { all }] = await Promise.all([
    BillingItemRemoteDataSource.getBillingItems(app, { isShowHideItem: withHidden }),
    storeOfferings(app),
  ])
  return all
    .flatMap(({ packages }) => packages)
    .flatMap((storePackage) => {
      const item = items.find(({ productId }) => productId === storePackage.product.id)
      const priceText = normalizePriceText(storePackage.product.priceText)
      return item ? { ...item, storePackage, priceText } : []
    })
    .toSorted((a, b) => a.storePackage.product.price - b.storePackage.product.price)
}
