import type { Episode, Offer, PricingGroup } from '../catalogue/types'

export const pricingGroups: readonly PricingGroup[] = ['A', 'B']

/** The group that a request names as its variant. */
export const pricingGroupOf = (variant: string | undefined): PricingGroup =>
  variant === 'B' ? 'B' : 'A'

/** Whether this is what the episode costs in any group: a purchase doesn't say its own. */
export const isPriceOf = ({ offers }: Episode, coins: number): boolean =>
  Object.values<Offer>(offers).some(({ isFree, price }) => !isFree && price === coins)
