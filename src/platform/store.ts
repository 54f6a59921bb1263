import { PlatformError } from './platformError'

export interface PricePhase {
  readonly priceText: string
  /** Millionths of the currency's unit. */
  readonly priceMicros: number
  readonly currencyCode: string
}

/** One way to subscribe to the same plan. */
export interface SubscriptionOption {
  readonly id: string
  /** The plan at its regular price, from the first day. */
  readonly isBasePlan: boolean
  /** What precedes the regular price, if anything does. */
  readonly freePhase?: PricePhase
  readonly introPhase?: PricePhase
}

export interface StoreProduct {
  readonly id: string
  /** As the store calls it, in the phone's language. */
  readonly name: string
  readonly price: number
  /** As the store writes it, such as '￥480'. */
  readonly priceText: string
  readonly currencyCode: string
  readonly category?: 'subscription' | 'nonSubscription'
  /** Of a subscription, such as 'P1W'. */
  readonly period?: string
  readonly options?: readonly SubscriptionOption[]
  readonly defaultOption?: SubscriptionOption
}

export interface StorePackage {
  readonly id: string
  /** 'WEEKLY', 'MONTHLY' or another period; 'CUSTOM' for what is no subscription. */
  readonly type: string
  readonly product: StoreProduct
}

/** Packages that are offered together. */
export interface StoreOffering {
  readonly id: string
  /** What was noted for the app beside the offering: any JSON. */
  readonly metadata: unknown
  readonly packages: readonly StorePackage[]
}

export interface StoreEntitlement {
  readonly id: string
  readonly isActive: boolean
  readonly productId: string
  /** Which store granted it; 'promotional' when nobody paid. */
  readonly store: string
  /** Times are ISO-8601 texts. */
  readonly firstPurchasedAt: string
  readonly purchasedAt: string
  readonly expiresAt: string | null
}

export interface StoreCustomer {
  /** By id, those that ran out included. */
  readonly entitlements: Readonly<Record<string, StoreEntitlement>>
  /** The products of the subscriptions that run now. */
  readonly activeSubscriptions: readonly string[]
  /** The latest purchase and the end, by product. */
  readonly purchasedAt: Readonly<Record<string, string | null>>
  readonly expiresAt: Readonly<Record<string, string | null>>
  /** By product too: false once the viewer has ended the plan, which then runs out. */
  readonly willRenew: Readonly<Record<string, boolean>>
  /** By product too: since when the store fails to collect the money for the next period. */
  readonly billingIssueAt: Readonly<Record<string, string | null>>
}

export interface StoreOrder {
  readonly product: StoreProduct
  /** One of the product's own; the base plan when left out. */
  readonly option?: SubscriptionOption
  /** The id of the running plan that this one takes the place of. */
  readonly replaces?: string
}

export interface StorePurchase {
  /** A secret: whoever confirms it to the back end gets the coins. */
  readonly transactionId: string
  readonly customer: StoreCustomer
}

export interface StorePayment {
  /** A secret, as in `StorePurchase`. */
  readonly transactionId: string
  readonly productId: string
  /** False while the viewer still has to pay, such as cash in a shop. */
  readonly isPaid: boolean
}

export type StoreFailure =
  | 'cancelled'
  /** Ordered, but not yet paid. */
  | 'paymentPending'
  | 'alreadyOwned'
  | 'storeProblem'
  | 'network'
  /** Nobody is signed in for whom the store could act. */
  | 'notSignedIn'
  | 'unknown'

export class StoreError extends PlatformError {
  declare readonly code: StoreFailure

  constructor(code: StoreFailure, message: string, options?: ErrorOptions) {
    super(code, message, options)
    this.name = 'StoreError'
  }
}

/**
 * The phone's store. It acts for whoever is signed in to the app, and fails with a StoreError only.
 *
 * What was paid is never lost: a payment for coins stays among the open ones, over every restart and on
 * every phone of the viewer, until the back end has confirmed it.
 */
export interface Store {
  /** All that is on sale, in the store's order; `current` is the one to show first. */
  offerings(): Promise<{
    readonly current: StoreOffering | null
    readonly all: readonly StoreOffering[]
  }>
  /** For whom the store acts: the signed-in viewer, or null. */
  customerId(): Promise<string | null>
  /** By which other services know the customer. */
  setAttributes(attributes: Readonly<Record<string, string>>): Promise<void>
  /** What the viewer holds by now; never a remembered answer. */
  customer(): Promise<StoreCustomer>
  /** Asks the viewer to confirm and pays. One at a time. */
  buy(order: StoreOrder): Promise<StorePurchase>
  /** Passes what this phone's store account subscribed to on to the signed-in viewer. */
  restore(): Promise<StoreCustomer>
  /** The viewer's payments that the back end has not confirmed, oldest first. */
  openPayments(): Promise<readonly StorePayment[]>
  /** Called when something that was still to be paid has been paid, or was given up. */
  onPendingSettled(listener: () => void): () => void
  /** Opens the page on which plans are ended and payment methods are put right. */
  openSubscriptions(): Promise<void>
}
