import type { App } from '../../core/app'
import { recordError } from '../../core/detach'
import { isConnectionLost } from '../../core/lostAnswer'
import { textsOf } from '../../i18n/locale'
import { enumeration, optional, record, text, type RecordOf } from '../../models/record'
import { StoreError, type StoreFailure } from '../../platform/store'

/** By these numbers the viewer can tell the support what went wrong. */
const codes = {
  unknown: 1,
  userNotLoggedIn: 2,
  storeUnavailable: 3,
  networkError: 5,
  itemAlreadyOwned: 6,
  pendingTransaction: 7,
  purchaseConfirmationFailed: 8,
  noActiveSubscription: 9,
} as const

const kinds = Object.keys(codes) as (keyof typeof codes)[]
export const PurchaseErrorKind = enumeration('PurchaseErrorKind', kinds)
export type PurchaseErrorKind = RecordOf<typeof PurchaseErrorKind>

/** Why coins or a plan could not be bought. */
export const PurchaseError = record('PurchaseError', {
  code: PurchaseErrorKind,
  /** For the viewer. */
  userMessage: text,
  debugInfo: optional(text),
})
export type PurchaseError = RecordOf<typeof PurchaseError>

export function purchaseError(
  { store }: App,
  of: 'coins' | 'subscription',
  code: PurchaseErrorKind,
  cause?: unknown,
): PurchaseError {
  const { purchase_coin, subscription, in_app_purchase } = textsOf(store)
  if (code === 'userNotLoggedIn') return { code, userMessage: in_app_purchase.error.user_not_exist }
  const message =
    of === 'coins'
      ? purchase_coin.processing_failed
      : subscription.subscription_purchase_failure_message
  const debugInfo = cause === undefined ? undefined : String(cause)
  return { code, userMessage: `${message} code: ${codes[code]}`, debugInfo }
}

const kindOfFailure: Partial<Record<StoreFailure, PurchaseErrorKind>> = {
  paymentPending: 'pendingTransaction',
  alreadyOwned: 'itemAlreadyOwned',
  storeProblem: 'storeUnavailable',
  network: 'networkError',
  notSignedIn: 'userNotLoggedIn',
}

/** Turns whatever the store threw into what the viewer is told, and reports it. */
export function storeFailure(
  app: App,
  of: 'coins' | 'subscription',
  error: unknown,
): PurchaseError {
  const code =
    (error instanceof StoreError && kindOfFailure[error.code]) ||
    (isConnectionLost(error) ? 'networkError' : 'unknown')
  if (code !== 'userNotLoggedIn') recordError(app, error, { reason: `Buying ${of}`, fatal: false })
  return purchaseError(app, of, code, error)
}

/** How a purchase ends by which nothing was bought. */
export type NotBought =
  /** Also for one that was begun while another runs. */
  | { readonly kind: 'cancelled' }
  /** Ordered: what was bought comes once the viewer has paid. */
  | { readonly kind: 'pending' }
  | { readonly kind: 'failed'; readonly error: PurchaseError }

export function notBought(app: App, of: 'coins' | 'subscription', error: unknown): NotBought {
  const code = error instanceof StoreError && error.code
  if (code === 'cancelled') return { kind: 'cancelled' }
  if (code === 'paymentPending') return { kind: 'pending' }
  return { kind: 'failed', error: storeFailure(app, of, error) }
}
