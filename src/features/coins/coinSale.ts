import { atom } from 'jotai'

import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { imagePath } from '../../i18n/images'
import { textsOf } from '../../i18n/locale'
import { coinSaleRequests, type CoinSaleRequest } from '../../navigation/links'
import { track } from '../../net/track'
import { dimWhile } from '../../ui/layers/dimming'
import { showToast } from '../../ui/layers/toasts'
import { formatCoinCount } from '../../i18n/formatCoinCount'
import { buyCoins, type CoinPurchaseSource } from './buyCoins'
import { loadCoinPlans, type CoinPlan } from './coinPlans'
import { tellOfFailure } from './sellCoins'
import { showDiscountCoinDialog } from './showDiscountCoinDialog'

/** How many sales the viewer has taken since the start: a page may wait for the coins. */
export const coinSalesAtom = atom(0)

/** Offers the sales to which links lead, from now until the returned function is called. */
export function watchCoinSales(app: App): () => void {
  const offerAll = () => {
    for (const request of app.store.get(coinSaleRequests.atom))
      if (coinSaleRequests.take(app, request))
        detach(app, 'Offering coins on sale', offer(app, request.value))
  }
  offerAll()
  return app.store.sub(coinSaleRequests.atom, offerAll)
}

/** A sale that is over, or not meant for the viewer, is passed over in silence. */
async function offer(app: App, { billingItemId, closeTap }: CoinSaleRequest) {
  const plans = await dimWhile(app, () => loadCoinPlans(app, { withHidden: true }))
  const plan = plans.find(({ productId }) => productId === billingItemId)
  if (!plan) return
  if (!closeTap) return buy(app, 'reproCoinSale', plan)
  track.event(app, 'viewDiscountSaleConfirmDialog')
  void showDiscountCoinDialog(app, {
    coins: formatCoinCount(plan.coin),
    price: plan.storePackage.product.priceText,
    onBuy() {
      track.event(app, 'tapPurchaseDiscountSaleConfirmDialog')
      return buy(app, 'discountSaleConfirmDialog', plan)
    },
  })
}

async function buy(app: App, source: CoinPurchaseSource, plan: CoinPlan) {
  const result = await dimWhile(app, () => buyCoins(app, source, plan))
  if (result.kind === 'succeeded') {
    const { coin_bought } = textsOf(app.store).purchase_coin
    showToast(app, coin_bought, { iconPath: imagePath('success') })
    app.store.set(coinSalesAtom, (count) => count + 1)
  }
  tellOfFailure(app, result)
}
