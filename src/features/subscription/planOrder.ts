import { perApp, type App } from '../../core/app'
import { detach } from '../../core/detach'
import { keptEach } from '../../core/kept'
import { purchasing } from '../../core/purchasing'
import { queue } from '../../core/queue'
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

/** As JSON, by viewer. */
const notes = keptEach('ordered_plan_', 'text', { ofViewer: true })
const noteOfViewer = ({ store }: App) => notes.of(`${store.get(viewerIdAtom)}`)

/** Where the phone can't write it, it holds until the app ends. */
export function noteOrder(app: App, order: PlanOrder): void {
  detach(app, 'Noting an order', noteOfViewer(app).write(app, JSON.stringify(order)))
}

/** It is clear what came of it. */
export function forgetOrder(app: App): void {
  detach(app, 'Forgetting an order', noteOfViewer(app).remove(app))
}

/** Two looks at the store may end at the same time. */
const inTurn = perApp(() => queue())

/** Reports the order as revenue if its plan is among those that run: once, whenever it was paid. */
export function reportOrder(app: App, running: readonly string[]): Promise<PlanOrder | undefined> {
  return inTurn(app)(async () => {
    const noted = await noteOfViewer(app).read(app)
    const order = noted && (JSON.parse(noted) as PlanOrder)
    if (!order || !running.includes(order.productId)) return undefined
    forgetOrder(app)
    report(app, order)
    return order
  })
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
