import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { purchasing } from '../../core/purchasing'
import { viewerIdAtom } from '../../core/viewer'
import { imagePath } from '../../i18n/images'
import { textsOf } from '../../i18n/locale'
import type { SubscriptionPackageType } from '../../models/subscription'
import type { PremiumAppealDialogType } from '../../navigation/routes'
import { snakeCase } from '../../net/eventNames'
import { track } from '../../net/track'
import { showToast } from '../../ui/layers/toasts'
import { planPeriodUnitText } from './planTexts'

/** What is noted of an order for a plan until it is clear what came of it. */
export interface PlanOrder {
  readonly productId: string
  readonly packageType: SubscriptionPackageType
  /** Of the first period. */
  readonly price: number
  readonly currency: string
  readonly source: string
  readonly appeal?: PremiumAppealDialogType
  readonly isChange?: boolean
}

const noteName = ({ store }: App) => `ordered_plan_${store.get(viewerIdAtom)}`

/** Where the phone can't write it, it holds until the app ends. */
export async function noteOrder(app: App, order: PlanOrder): Promise<void> {
  const preferences = await app.preferences()
  detach(app, 'Noting an order', preferences.set(noteName(app), JSON.stringify(order)))
}

/** It is certain that nothing was paid, nor will be. */
export async function forgetOrder(app: App): Promise<void> {
  const preferences = await app.preferences()
  detach(app, 'Forgetting an order', preferences.remove(noteName(app)))
}

/** Reports the order as revenue if its plan is among those that run: once, whenever it was paid. */
export async function reportOrder(
  app: App,
  running: readonly string[],
): Promise<PlanOrder | undefined> {
  const preferences = await app.preferences()
  const noted = preferences.text(noteName(app))
  const order = noted && (JSON.parse(noted) as PlanOrder)
  if (!order || !running.includes(order.productId)) return undefined
  // At once: another look may be on its way.
  detach(app, 'Forgetting an order', preferences.remove(noteName(app)))
  report(app, order)
  return order
}

/** A plan can be paid later in a shop, or every answer to its purchase was lost: then the viewer hears of it now. */
export async function tellOfLateOrder(app: App, running: readonly string[]): Promise<void> {
  // A purchase that still runs tells by itself.
  if (app.store.get(purchasing.atom)) return
  const order = await reportOrder(app, running)
  if (!order) return
  const texts = textsOf(app.store)
  const { plan_changed, subscribed_success_message } = texts.subscription
  const message = order.isChange ? plan_changed : subscribed_success_message
  const period = planPeriodUnitText(texts, order.packageType)
  showToast(app, message({ period }), { iconPath: imagePath('success') })
}

function report(app: App, { packageType, price, currency, source, appeal }: PlanOrder) {
  const isMonthly = packageType === 'monthly'
  track.event(app, 'subscriptionPurchase', {
    revenue: `${price}`,
    currency,
    contentType: source,
    plan: isMonthly ? 'dorv_premium_monthly' : 'dorv_premium_weekly',
  })
  track.attribution(app, isMonthly ? 'monthlySubscription' : 'weeklySubscription')
  track.attribution(app, isMonthly ? 'firstMonthlySubscription' : 'firstWeeklySubscription')
  track.marketing(app, 'purchaseSubscription', {
    subscriptionPlan: packageType === 'custom' ? '' : packageType,
  })
  if (appeal)
    track.event(app, 'premiumAppealDialogSubscriptionPurchase', {
      premiumAppealDialogType: snakeCase(appeal),
    })
  track.videoCampaign(app, 'SUBSCRIBE', { revenue: price, currency })
}
