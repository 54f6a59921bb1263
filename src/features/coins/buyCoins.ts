import type { App } from '../../core/app'
import { askPatiently, evenIfAnswerLost } from '../../core/lostAnswer'
import { purchasing } from '../../core/purchasing'
import { UserRemoteDataSource } from '../../net/sources/user'
import { StoreError } from '../../platform/store'
import { purchaseError, storeFailure, type PurchaseError } from '../store/purchaseError'
import { inStoreQueue } from '../store/storeQueue'
import type { CoinPlan } from './coinPlans'
import type { Payment } from './paymentsInDoubt'
import type { CoinOrder, CoinPurchaseSource } from './reportCoinPurchase'
import { credit, creditedPayments, uncreditedPayments } from './uncreditedPayments'

export type CoinPurchaseResult =
  /** The viewer has the coins, and knows it. */
  | { readonly kind: 'succeeded' }
  /** Also for a purchase that was begun while another one runs. */
  | { readonly kind: 'cancelled' }
  /** Ordered: the coins come once the viewer has paid. */
  | { readonly kind: 'pending' }
  /** Coins of an earlier purchase are still to be credited; nothing was bought. */
  | { readonly kind: 'unusedCoins' }
  | { readonly kind: 'failed'; readonly error: PurchaseError }

export interface CoinPurchaseOptions {
  /** Only tells of coins that were paid before, in place of crediting them first. */
  readonly asksFirst?: boolean
  /** Whether the viewer has by now what they need the coins for: then they pay nothing. */
  readonly isNeedless?: () => Promise<boolean>
  /** What the coins are for: it is a part of the purchase. */
  readonly whenCredited?: () => Promise<unknown>
}

/**
 * Has the viewer pay for coins at the store, credits them, and says so. Never rejects, and runs on when the
 * page that began it is closed:
 *
 *     const result = await buyCoins(app, 'coinPurchasePage', plan)
 *     if (result.kind === 'failed') showNotice(app, result.error.userMessage)
 */
export function buyCoins(
  app: App,
  source: CoinPurchaseSource,
  plan: CoinPlan,
  { asksFirst = false, isNeedless, whenCredited }: CoinPurchaseOptions = {},
): Promise<CoinPurchaseResult> {
  return atStore(app, whenCredited, async () => {
    const [open, isDeleted] = await Promise.all([
      uncreditedPayments(app),
      // Perhaps on another phone. The store would take the money all the same.
      UserRemoteDataSource.isDeleted(app).catch(() => false),
    ])
    if (isDeleted) return { kind: 'failed', error: purchaseError(app, 'coins', 'userNotLoggedIn') }
    // Only now: coins that are credited meanwhile count.
    if (await isNeedless?.()) return { kind: 'succeeded' }
    if (asksFirst && open.length > 0) return { kind: 'unusedCoins' }
    const isCredited =
      (await credit(app, open)) && (await credit(app, [await pay(app, { source, plan })]))
    return isCredited ? { kind: 'succeeded' } : uncredited(app)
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

async function pay(app: App, order: CoinOrder): Promise<Payment> {
  const { product } = order.plan.storePackage
  const { id: productId } = product
  const before = creditedPayments(app)
  const { transactionId } = await evenIfAnswerLost<Pick<Payment, 'transactionId'>>(
    () => app.platform.store.buy({ product }),
    async () => {
      const open = await askPatiently(app, () => uncreditedPayments(app))
      // Whoever comes back to the app has them credited.
      const credited = creditedPayments(app).filter((payment) => !before.includes(payment))
      return [...open, ...credited].find((payment) => payment.productId === productId) ?? false
    },
  )
  return { transactionId, productId, order }
}
