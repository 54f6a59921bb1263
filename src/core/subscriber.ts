import { atom } from 'jotai'

import { viewerAtom } from './viewer'

export interface Subscriber {
  readonly isSubscribed: boolean
  /** By which the back end finds the subscription. */
  readonly entitlementId?: string
  /** Absent for somebody who subscribes without paying. */
  readonly paid?: { readonly plan: 'weekly' | 'monthly'; readonly store: string }
}

/**
 * What the last successful look at the viewer's subscription found; null while nobody knows, which is
 * not the same as somebody without one. The subscription feature sets it.
 */
export const subscriberAtom = viewerAtom<Subscriber | null>(null)

export const isPremiumAtom = atom((get) => get(subscriberAtom)?.isSubscribed === true)
