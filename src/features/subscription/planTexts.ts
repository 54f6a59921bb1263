import type { Texts } from '../../i18n/texts'
import { readInstant } from '../../models/instant'
import type {
  ActiveSubscriptionData,
  SubscriptionPackageType,
  UserSubscription,
} from '../../models/subscription'
import { formatDate } from '../../ui/texts/formatDate'

/** Stores write prices in wide characters now and then: "￥４８０" becomes "¥480". */
export function normalizePriceText(text: string): string {
  return text
    .replace(/[\uFF01-\uFF5E]/g, (wide) => String.fromCharCode(wide.charCodeAt(0) - 0xfee0))
    .replaceAll('￥', '¥')
}

/** "Week" or "Month"; empty for a plan of another length. */
export function planPeriodUnitText(
  { subscription }: Texts,
  packageType: SubscriptionPackageType,
): string {
  return packageType === 'custom' ? '' : subscription[packageType]
}

/** When the viewer's own plan is renewed. */
export function currentPlanNote(
  { subscription, my_subscription }: Texts,
  { paidSubscription, promotionalAccess }: ActiveSubscriptionData,
): string | undefined {
  const date = promotionalAccess
    ? subscription.display_after_entitlement_expires
    : renewalDate(paidSubscription!)
  return date === '' ? undefined : my_subscription.renewal_date({ date })
}

const day = 24 * 60 * 60 * 1000

/** The day on which the plan is paid again; empty when the store doesn't tell it. */
function renewalDate({ expirationDate, store }: UserSubscription): string {
  const end = readInstant(expirationDate ?? '')
  if (!end) return ''
  // This store charges a day before the end.
  const isEarly = store === 'appStore' || store === 'macAppStore'
  return formatDate(new Date(end.getTime() + (isEarly ? day : 0)))
}
