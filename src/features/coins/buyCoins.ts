import type { App } from '../../core/app'
import { purchasing } from '../../core/purchasing'
import { payAtStore, requireAccount } from '../store/payAtStore'
import { notBought, purchaseError, type NotBought } from '../store/purchaseError'
import { inStoreQueue } from '../store/storeQueue'
import type { CoinPlan } from './coinPlans'
import {
  creditedCountAtom,
  hasUnusedCoinsAtom,
  knownPaymentsAtom,
  type Payment,
} from './knownPayments'
import type { CoinOrder, CoinPurchaseSource } from './reportCoinPurchase'
import {
  credit,
  forThisViewer,
  keepLookingForPayments,
  uncreditedPayments,
} from './uncreditedPayments'

export type CoinPurchaseResult =
  /** The viewer has the coins, and knows it. */
  | { readonly kind: 'succeeded' }
  /** Coins of an earlier purchase are still to be credited; nothing was bought. */
  | { readonly kind: 'unusedCoins' }
  | NotBought

export interface CoinPurchaseOptions {
  /** Whether the viewer has by now what they need the coins for: then they pay nothing. */
  readonly isNeedless?: () => Promise<boolean>
  /** What the coins are for: it is a part of the purchase. */
  readonly whenCredited?: () => Promise<unknown>
}

/**
 * Has the viewer pay for coins at the store, credits them, and says so. Never rejects, and runs on when the
 * page that began it is closed. Views sell by `sellCoins`, which tells what came of it.
 */
export function buyCoins(
  app: App,
  source: CoinPurchaseSource,
  plan: CoinPlan,
  { isNeedless, whenCredited }: CoinPurchaseOptions = {},
): Promise<CoinPurchaseResult> {
  return atStore(app, whenCredited, async () => {
    const [open] = await Promise.all([uncreditedPayments(app), requireAccount(app)])
    // Only now: coins that are credited meanwhile count.
    if (await isNeedless?.()) return { kind: 'succeeded' }
    if (open.length > 0) return { kind: 'unusedCoins' }
    return creditAll(app, [await forThisViewer(app, () => pay(app, { source, plan }))])
  })
}

/** Credits what `hasUnusedCoinsAtom` tells of, unless it has come by itself. Never rejects. */
export function creditUnusedCoins(
  app: App,
  whenCredited?: () => Promise<unknown>,
): Promise<CoinPurchaseResult> {
  return atStore(app, whenCredited, async () => {
    if (!app.store.get(hasUnusedCoinsAtom)) return { kind: 'succeeded' }
    return creditAll(app, await uncreditedPayments(app))
  })
}

async function atStore(
  app: App,
  whenCredited: (() => Promise<unknown>) | undefined,
  work: () => Promise<CoinPurchaseResult>,
): Promise<CoinPurchaseResult> {
  const result = await purchasing.run(app, async () => {
    const paid = await inStoreQueue(app, () =>
      work().catch((error: unknown) => notBought(app, 'coins', error)),
    )
    if (paid.kind === 'succeeded') await whenCredited?.()
    return paid
  })
  return result ?? { kind: 'cancelled' }
}

async function creditAll(app: App, payments: readonly Payment[]): Promise<CoinPurchaseResult> {
  if (await credit(app, payments)) return { kind: 'succeeded' }
  // The viewer has paid, and the coins are still to come.
  return { kind: 'failed', error: purchaseError(app, 'coins', 'purchaseConfirmationFailed') }
}

async function pay(app: App, order: CoinOrder): Promise<Payment> {
  const { product } = order.plan.storePackage
  const { id: productId } = product
  const known = () => app.store.get(knownPaymentsAtom)
  const before = known()
  const { transactionId } = await payAtStore<Payment>(
    app,
    { product },
    {
      newsAtom: creditedCountAtom,
      async find() {
        await uncreditedPayments(app)
        const isIt = (payment: Payment) =>
          payment.productId === productId && !before.has(payment.transactionId)
        return [...known().values()].find(isIt) ?? false
      },
      keepLooking: () => keepLookingForPayments(app),
    },
  )
  return { transactionId, productId, order }
}
