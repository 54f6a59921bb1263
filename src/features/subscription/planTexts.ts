import { DAY_MS } from '../../core/clock'
import type { Texts } from '../../i18n/texts'
import { readInstant } from '../../models/instant'
import type {
  ActiveSubscriptionData,
  SubscriptionPackageType,
  UserSubscription,
} from '../../models/subscription'
import { formatDate } from '../../ui/texts/formatDate'

/** "Week" or "Month"; empty for a plan of another length. */
export function planPeriodUnitText(
  { subscription }: Texts,
  packageType: SubscriptionPackageType,
): string {
  return packageType === 'custom' ? '' : subscription[packageType]
}

/** When the viewer's own plan ends, or is renewed: what lies behind the end of a gift is told afterwards. */
export function currentPlanNote(
  { subscription, my_subscription }: Texts,
  { paidSubscription, promotionalAccess }: ActiveSubscriptionData,
): string | undefined {
  const { expirationDate, isEnding } = paidSubscription!
  const end = readInstant(expirationDate)
  const giftEnd = promotionalAccess?.expirationDate
  const isBeforeGiftEnds = end && (!giftEnd || end < giftEnd)
  if (promotionalAccess && !isEnding && !isBeforeGiftEnds)
    return my_subscription.renewal_date({ date: subscription.display_after_entitlement_expires })
  const date = periodEnd(paidSubscription!)
  if (date === '') return undefined
  return isEnding
    ? subscription.promotional_access_expiration_date({ date })
    : my_subscription.renewal_date({ date })
}

/** The day up to which the plan is paid; empty when the store doesn't tell it. */
function periodEnd({ expirationDate, store }: UserSubscription): string {
  const end = readInstant(expirationDate)
  if (!end) return ''
  // This store charges a day before the end.
  const isEarly = store === 'appStore' || store === 'macAppStore'
  return formatDate(new Date(end.getTime() + (isEarly ? DAY_MS : 0)))
}
