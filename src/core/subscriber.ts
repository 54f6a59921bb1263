import { atom } from 'jotai'

import type { ActiveSubscriptionData } from '../models/subscription'
import { viewerAtom } from './viewer'

export interface SubscriptionStatus {
  /** How the last look at the store ended; undefined before the first one has. */
  readonly lastSync?: 'synced' | 'notSubscribed' | 'error'
  /** Why that look failed. */
  readonly error?: unknown
  /**
   * What the viewer holds as far as is known: null without a subscription, undefined before that is
   * known. A look that fails changes nothing here.
   */
  readonly known?: ActiveSubscriptionData | null
}

/** Written by `syncSubscription` and by whatever was bought or restored since. */
export const subscriptionStatusAtom = viewerAtom<SubscriptionStatus>({})

export const activeSubscriptionAtom = atom((get) => get(subscriptionStatusAtom).known)

export const isPremiumAtom = atom((get) => Boolean(get(activeSubscriptionAtom)))

/** By which the back end finds the subscription. */
export const entitlementIdAtom = atom((get) => {
  const { paidSubscription, promotionalAccess } = get(activeSubscriptionAtom) ?? {}
  return (paidSubscription ?? promotionalAccess)?.entitlementId
})
