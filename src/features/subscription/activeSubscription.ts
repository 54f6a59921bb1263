/*
 * Turns what the store knows of a customer into the subscription data of the app.
 * premiumEntitlement tells whether there is anything to describe; its entitlement then goes to
 * activeSubscriptionData, which looks for a paid plan among the offerings and for a promotional
 * pass in the entitlement itself. Plans are matched by product id, taken from the package and from
 * the offering's metadata, which is read key by key because its shape isn't certain. Nothing is
 * kept between calls.
 */
import { readInstant } from '../../models/instant'
import type {
  ActiveSubscriptionData,
  PromotionalSubscriptionAccess,
  SubscriptionPackageType,
  UserSubscription,
} from '../../models/subscription'
import type {
  StoreCustomer,
  StoreEntitlement,
  StoreOffering,
  StorePackage,
  StoreProduct,
} from '../../platform/store'
import { normalizePriceText } from '../store/normalizePriceText'

/** What makes a customer of the store a subscriber, if anything does. */
export function premiumEntitlement({ entitlements }: StoreCustomer): StoreEntitlement | undefined {
  const { premium } = entitlements
  return premium?.isActive ? premium : undefined
}

/** Fails for a paid plan that is not among the offerings. */
export function activeSubscriptionData(
  customer: StoreCustomer,
  entitlement: StoreEntitlement,
  offerings: readonly StoreOffering[],
): ActiveSubscriptionData {
  const paidSubscription = latestPaidPlan(customer, entitlement, offerings)
  const promotionalAccess =
    entitlement.store === 'promotional' ? promotionalAccessOf(entitlement) : undefined
  // A promotional entitlement gets past this without a plan; for another one a product has to be
  // found in the offerings.
  if (!paidSubscription && !promotionalAccess)
    throw new Error(`No plan has the product ${entitlement.productId}`)
  return { paidSubscription, promotionalAccess }
}

/** In milliseconds; 0 when the store doesn't tell it. */
export const boughtAt = ({ purchasedAt }: StoreCustomer, productId: string): number =>
  readInstant(purchasedAt[productId])?.getTime() ?? 0

function latestPaidPlan(
  customer: StoreCustomer,
  { id: entitlementId }: StoreEntitlement,
  offerings: readonly StoreOffering[],
): UserSubscription | undefined {
  const { activeSubscriptions, expiresAt, willRenew, billingIssueAt } = customer
  // The newest purchase comes first: times 1000 and 2000 give the order 2000, 1000, and an unknown
  // time counts as 0 and goes last. Equal times keep the order of productsOf, so an id that is
  // both the listed Apple product and the package's own one resolves to 'appStore'.
  const [latest] = offerings
    .filter(isSubscriptionOffering)
    .flatMap((offering) => offering.packages.flatMap((one) => productsOf(offering, one)))
    .filter(({ id }) => activeSubscriptions.includes(id))
    .toSorted((a, b) => boughtAt(customer, b.id) - boughtAt(customer, a.id))
  // Undefined when no active product was found. A plan is ending when it is known not to renew or
  // has a billing issue; a missing willRenew entry alone doesn't make it so.
  return (
    latest && {
      packageType: packageTypeOf(latest.storePackage),
      price: normalizePriceText(latest.storePackage.product.priceText),
      entitlementId,
      expirationDate: expiresAt[latest.id] ?? undefined,
      isEnding: willRenew[latest.id] === false || Boolean(billingIssueAt[latest.id]),
      store: latest.store,
    }
  )
}

function promotionalAccessOf(entitlement: StoreEntitlement): PromotionalSubscriptionAccess {
  // The first purchase is preferred as the start, and passLengthDays counts the length of the pass
  // from there.
  const { firstPurchasedAt, purchasedAt, expiresAt } = entitlement
  return {
    entitlementId: entitlement.id,
    productIdentifier: entitlement.productId,
    startedAt: readInstant(firstPurchasedAt) ?? readInstant(purchasedAt),
    expirationDate: readInstant(expiresAt),
  }
}

/** The ids under which the stores sell a package. */
function productsOf(offering: StoreOffering, storePackage: StorePackage) {
  const { apple, google } = listedProducts(offering).get(storePackage.id) ?? {}
  return [
    { id: apple, store: 'appStore', storePackage },
    { id: google, store: 'playStore', storePackage },
    { id: storePackage.product.id, store: 'playStore', storePackage },
  ].filter((one): one is typeof one & { id: string } => one.id !== undefined)
}

/** What is noted beside the offering, by package; whatever is incomplete counts as absent. */
function listedProducts({ metadata }: StoreOffering) {
  const products = new Map<string, { apple: string; google: string }>()
  for (const entry of valuesOf(valueAt(metadata, 'packages'))) {
    const [id, apple, google] = ['package_id', 'apple_product_id', 'google_product_id'].map((key) =>
      String(valueAt(entry, key) ?? '').trim(),
    ) as [string, string, string]
    // One missing id drops the whole entry, and the first complete entry for a package wins over
    // later ones. A package with no complete entry is still found by its own product id.
    if (id && apple && google && !products.has(id)) products.set(id, { apple, google })
  }
  return products
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
const valueAt = (value: unknown, key: string) => (isObject(value) ? value[key] : undefined)
/**
 * An array yields nothing here, since isObject turns it down.
 */
const valuesOf = (value: unknown) => (isObject(value) ? Object.values(value) : [])

/**
 * One subscription among the packages is enough; an offering without packages doesn't count.
 */
export const isSubscriptionOffering = ({ packages }: StoreOffering): boolean =>
  packages.some(({ product }) => isSubscription(product))

/**
 * A given category decides alone; the period is asked where the category is missing.
 */
export const isSubscription = ({ category, period }: StoreProduct): boolean =>
  category ? category === 'subscription' : Boolean(period)

export function packageTypeOf({ type }: StorePackage): SubscriptionPackageType {
  return type === 'WEEKLY' ? 'weekly' : type === 'MONTHLY' ? 'monthly' : 'custom'
}
