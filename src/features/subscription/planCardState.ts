import type { ActiveSubscriptionData } from '../../models/subscription'
import { normalizePriceText } from '../store/normalizePriceText'
import { firstPhase, type SubscriptionPlan } from './plans'

export type PlanCardState =
  /** The plan that the viewer has. */
  | { readonly kind: 'current' }
  | {
      readonly kind: 'available'
      /** Of the first period, when that is another than the regular one. */
      readonly firstPrice?: string
      readonly discountPercent?: number
      /** It would take the place of the plan that the viewer has. */
      readonly isChange: boolean
    }

/** What a plan is to a viewer who holds this, if anything. */
export function planCardState(
  { packageType, priceText, discountPercent, offerOption }: SubscriptionPlan,
  held: ActiveSubscriptionData | null | undefined,
): PlanCardState {
  const paid = held?.paidSubscription
  if (paid?.packageType === packageType) return { kind: 'current' }
  const phase = firstPhase(offerOption)
  // A first price, and a saving beside it, is for newcomers.
  if (paid)
    return {
      kind: 'available',
      discountPercent: phase ? undefined : discountPercent,
      isChange: true,
    }
  const firstPrice = phase && normalizePriceText(phase.priceText)
  return {
    kind: 'available',
    firstPrice: firstPrice === priceText ? undefined : firstPrice,
    discountPercent,
    isChange: false,
  }
}
