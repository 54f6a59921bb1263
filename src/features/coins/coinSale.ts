import { atom } from 'jotai'

import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { queue } from '../../core/queue'
import { handleRequests } from '../../core/requests'
import { formatCoinCount } from '../../i18n/formatCoinCount'
import { coinSaleRequests, type CoinSaleRequest } from '../../navigation/links'
import { track } from '../../net/track'
import { dimWhile } from '../../ui/layers/dimming'
import { loadCoinPlans } from './coinPlans'
import type { CoinOrder } from './reportCoinPurchase'
import { sellCoins } from './sellCoins'
import { showDiscountCoinDialog } from './showDiscountCoinDialog'

/** How many sales the viewer has taken since the start: a page may wait for the coins. */
export const coinSalesAtom = atom(0)

/**
 * Offers the sales to which links lead, from now until the returned function is called: one at a time, and
 * none again while it waits or is shown.
 */
export function watchCoinSales(app: App): () => void {
  const inTurn = queue()
  const offered = new Set<string>()
  return handleRequests(app, coinSaleRequests, (sale) => {
    const { billingItemId } = sale
    if (offered.has(billingItemId)) return
    offered.add(billingItemId)
    const offering = inTurn(() => offer(app, sale)).finally(() => offered.delete(billingItemId))
    detach(app, 'Offering coins on sale', offering)
  })
}

/** A sale that is over, or not meant for the viewer, is passed over in silence. */
async function offer(app: App, { billingItemId, closeTap }: CoinSaleRequest): Promise<void> {
  const plans = await dimWhile(app, () => loadCoinPlans(app, { withHidden: true }))
  const plan = plans.find(({ productId }) => productId === billingItemId)
  if (!plan) return
  if (!closeTap) return buy(app, { source: 'reproCoinSale', plan })
  track.event(app, 'viewDiscountSaleConfirmDialog')
  await showDiscountCoinDialog(app, {
    coins: formatCoinCount(plan.coin),
    price: plan.priceText,
    onBuy() {
      track.event(app, 'tapPurchaseDiscountSaleConfirmDialog')
      return buy(app, { source: 'discountSaleConfirmDialog', plan })
    },
  })
}

function buy(app: App, order: CoinOrder): Promise<void> {
  const whenCredited = async () => app.store.set(coinSalesAtom, (count) => count + 1)
  return sellCoins(app, { ...order, whenCredited, dims: true })
}
