import { bool, enumeration, instant, optional, record, text, type RecordOf } from './record'

/** How long a plan runs until it is renewed. */
export const SubscriptionPackageType = enumeration('SubscriptionPackageType', [
  'weekly',
  'monthly',
  'custom',
])
export type SubscriptionPackageType = RecordOf<typeof SubscriptionPackageType>

/** The plan that the viewer pays for. */
export const UserSubscription = record('UserSubscription', {
  packageType: SubscriptionPackageType,
  /** As the store writes it. */
  price: text,
  entitlementId: text,
  expirationDate: optional(text),
  /** It is not renewed then: the viewer has ended it, or the next payment has failed. */
  isEnding: optional(bool),
  /** Where it was bought: 'playStore', 'appStore', 'macAppStore' or another. */
  store: text,
})
export type UserSubscription = RecordOf<typeof UserSubscription>

/** The same as a gift, for a time. */
export const PromotionalSubscriptionAccess = record('PromotionalSubscriptionAccess', {
  entitlementId: text,
  productIdentifier: text,
  startedAt: optional(instant),
  expirationDate: optional(instant),
})
export type PromotionalSubscriptionAccess = RecordOf<typeof PromotionalSubscriptionAccess>

/** What makes a viewer a subscriber; both at once when they subscribed during the gift. */
export const ActiveSubscriptionData = record('ActiveSubscriptionData', {
  paidSubscription: optional(UserSubscription),
  promotionalAccess: optional(PromotionalSubscriptionAccess),
})
export type ActiveSubscriptionData = RecordOf<typeof ActiveSubscriptionData>
