import type { App } from '../../core/app'
import { loadable } from '../../core/loadable'
import { activeSubscriptionAtom, subscriptionStatusAtom } from '../../core/subscriber'
import type { SubscriptionPackageType } from '../../models/subscription'
import type {
  PricePhase,
  StoreCustomer,
  StoreOffering,
  StorePackage,
  StoreProduct,
  SubscriptionOption,
} from '../../platform/store'
import { normalizePriceText } from '../store/normalizePriceText'
import { storeOfferings } from '../store/offerings'
import { isSubscription, isSubscriptionOffering, packageTypeOf } from './activeSubscription'
import { recentSubscription, syncAnew } from './syncSubscription'

/** A way to subscribe, as the viewer is offered it. */
export interface SubscriptionPlan {
  readonly packageType: SubscriptionPackageType
  readonly priceText: string
  readonly product: StoreProduct
  /** What a monthly plan saves against four weekly ones; undefined when it saves nothing. */
  readonly discountPercent?: number
  /** What a newcomer buys: the plan, with a cheaper beginning if the store grants one. */
  readonly offerOption?: SubscriptionOption
}

/**
 * The plans on sale, and with them news of the viewer's own. Refresh them when they come into view: the
 * last ones stay there meanwhile.
 */
export const subscriptionPlans = loadable(loadPlans, { ofViewer: true })

/** Empty when the store sells no plans. */
async function loadPlans(app: App): Promise<readonly SubscriptionPlan[]> {
  // A question on its way may have been asked while the store was silent.
  const wasSilent = app.store.get(subscriptionStatusAtom).lastSync === 'error'
  const [status, { all, current }] = await Promise.all([
    wasSilent ? syncAnew(app) : recentSubscription(app),
    storeOfferings(app),
  ])
  // A subscriber could be taken for a newcomer.
  if (status.kind === 'error' && app.store.get(activeSubscriptionAtom) === undefined)
    throw status.error
  const held = status.kind === 'synced' ? offeringHeldBy(status.customer, all) : undefined
  const offering = held ?? current
  return offering ? plansOf(offering) : []
}

/** Subscribers are shown the plans that were offered beside their own. */
function offeringHeldBy(
  { activeSubscriptions }: StoreCustomer,
  offerings: readonly StoreOffering[],
) {
  const isHeld = ({ product }: StorePackage) => activeSubscriptions.includes(product.id)
  return offerings.find((one) => isSubscriptionOffering(one) && one.packages.some(isHeld))
}

export function plansOf({ packages }: StoreOffering): readonly SubscriptionPlan[] {
  const sold = packages.filter(({ product }) => isSubscription(product))
  const weekly = sold.find((one) => packageTypeOf(one) === 'weekly')
  return sold.map((one) => {
    const { product } = one
    const packageType = packageTypeOf(one)
    return {
      packageType,
      priceText: normalizePriceText(product.priceText),
      product,
      discountPercent:
        packageType === 'monthly' && weekly
          ? savedPercent(product.price, weekly.product.price * 4)
          : undefined,
      offerOption: offerOf(product),
    }
  })
}

function savedPercent(price: number, regular: number): number | undefined {
  const percent = Math.round(((regular - price) / regular) * 100)
  return percent > 0 ? percent : undefined
}

function offerOf({ options = [], defaultOption }: StoreProduct): SubscriptionOption | undefined {
  const firstPrice = (option: SubscriptionOption) => firstPhase(option)?.priceMicros ?? 0
  const [offer] = options
    .filter((option) => !option.isBasePlan && firstPhase(option))
    .toSorted((a, b) => firstPrice(b) - firstPrice(a))
  return offer ?? defaultOption ?? options[0]
}

/** What the offer asks before the regular price. */
export function firstPhase(option: SubscriptionOption | undefined): PricePhase | undefined {
  return option?.freePhase ?? option?.introPhase
}
