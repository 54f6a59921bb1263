import type { App } from '../../core/app'
import { purchasing } from '../../core/purchasing'
import { track } from '../../net/track'
import { StoreError, type StoreFailure } from '../../platform/store'
import { purchaseError, storeFailure, type PurchaseError } from '../store/purchaseError'
import { inStoreQueue } from '../store/storeQueue'
import type { CoinPlan } from './coinPlans'
import { credit, uncreditedPayments, type Payment } from './uncreditedPayments'

export type CoinPurchaseSource =
  | 'coinPurchasePage'
  | 'discountSaleConfirmDialog'
  | 'episodeUnlockSheet'
  | 'reproCoinSale'

export type CoinPurchaseResult =
  | { readonly kind: 'succeeded' }
  /** Also for a purchase that was begun while another one runs. */
  | { readonly kind: 'cancelled' }
  /** Ordered: the coins come once the viewer has paid. */
  | { readonly kind: 'pending' }
  /** Coins of an earlier purchase are still to be credited; nothing was bought. */
  | { readonly kind: 'unusedCoins' }
  | { readonly kind: 'failed'; readonly error: PurchaseError }

/**
 * Has the viewer pay for coins at the store, and credits them. Never rejects, and runs on when the page
 * that began it is closed:
 *
 *     const result = await buyCoins(app, 'coinPurchasePage', plan)
 *     if (result.kind === 'succeeded') showToast(app, texts.purchase_coin.coin_bought)
 *
 * What was paid before is credited first; with `asksFirst` the result only tells of it.
 */
export function buyCoins(
  app: App,
  source: CoinPurchaseSource,
  plan: CoinPlan,
  {
    asksFirst = false,
    whenCredited,
  }: {
    asksFirst?: boolean
    /** What the coins are for: it is a part of the purchase. */
    whenCredited?: () => Promise<unknown>
  } = {},
): Promise<CoinPurchaseResult> {
  return atStore(app, whenCredited, async () => {
    const open = await uncreditedPayments(app)
    if (asksFirst && open.length > 0) return { kind: 'unusedCoins' }
    const isCredited = (await credit(app, open)) && (await credit(app, [await pay(app, plan)]))
    if (!isCredited) return uncredited(app)
    report(app, source, plan)
    return { kind: 'succeeded' }
  })
}

/** Credits what `buyCoins` told of as 'unusedCoins'. Never rejects. */
export function creditUnusedCoins(
  app: App,
  whenCredited?: () => Promise<unknown>,
): Promise<CoinPurchaseResult> {
  return atStore(app, whenCredited, async () => {
    const isCredited = await credit(app, await uncreditedPayments(app))
    return isCredited ? { kind: 'succeeded' } : uncredited(app)
  })
}

async function atStore(
  app: App,
  whenCredited: (() => Promise<unknown>) | undefined,
  work: () => Promise<CoinPurchaseResult>,
): Promise<CoinPurchaseResult> {
  const result = await purchasing.run(app, async () => {
    const paid = await inStoreQueue(app, () =>
      work().catch((error: unknown) => resultOf(app, error)),
    )
    if (paid.kind === 'succeeded') await whenCredited?.()
    return paid
  })
  return result ?? { kind: 'cancelled' }
}

/** The viewer has paid, and the coins are still to come. */
const uncredited = (app: App): CoinPurchaseResult => ({
  kind: 'failed',
  error: purchaseError(app, 'coins', 'purchaseConfirmationFailed'),
})

function resultOf(app: App, error: unknown): CoinPurchaseResult {
  const code = error instanceof StoreError && error.code
  if (code === 'cancelled') return { kind: 'cancelled' }
  if (code === 'paymentPending') return { kind: 'pending' }
  return { kind: 'failed', error: storeFailure(app, 'coins', error) }
}

/** Of these it is certain that nothing was paid. */
const unpaid: readonly StoreFailure[] = ['cancelled', 'paymentPending', 'notSignedIn']

async function pay(app: App, { storePackage: { product } }: CoinPlan): Promise<Payment> {
  try {
    return await app.platform.store.buy({ product })
  } catch (error) {
    if (error instanceof StoreError && unpaid.includes(error.code)) throw error
    // The answer alone may have been lost.
    const open = await uncreditedPayments(app).catch(() => [])
    const payment = open.find(({ productId }) => productId === product.id)
    if (!payment) throw error
    return payment
  }
}

function report(app: App, source: CoinPurchaseSource, { coin, storePackage }: CoinPlan) {
  const { price, currencyCode: currency } = storePackage.product
  track.event(app, 'purchase', { revenue: `${price}`, currency, contentType: source })
  track.videoCampaign(app, 'PURCHASE', { revenue: price, currency })
  track.marketing(app, 'purchaseCoins', { coin, amount: price, currency })
}
