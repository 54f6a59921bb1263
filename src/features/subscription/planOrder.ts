import { perApp, type App } from '../../core/app'
import { detach } from '../../core/detach'
import { keptEach } from '../../core/kept'
import { purchasing } from '../../core/purchasing'
import { queue } from '../../core/queue'
import { whenThere } from '../../core/runState'
import { whenAtom } from '../../core/whenAtom'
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

/** As JSON, by plan: several can be ordered, until one is paid. */
const notes = keptEach('ordered_plan_', 'text', { ofViewer: true })

/**
 * Where the phone can't write it, it holds until the app ends. Call the returned function when nothing came
 * of the order: one that was made before may still be paid.
 */
export function noteOrder(app: App, order: PlanOrder): () => void {
  const note = notes.of(order.productId)
  const before = note.read(app)
  const written = before.then(() => note.write(app, JSON.stringify(order)))
  detach(app, 'Noting an order', written)
  return () => {
    const restored = before.then((text) => (text ? note.write(app, text) : note.remove(app)))
    detach(app, 'Forgetting an order', restored)
  }
}

/** Two looks at the store may end at the same time. */
const inTurn = perApp(() => queue())

/** Reports the order as revenue if its plan is among those that run: once, whenever it was paid. */
export function reportOrder(app: App, running: readonly string[]): Promise<PlanOrder | undefined> {
  return inTurn(app)(async () => {
    const noted = [...(await notes.readAll(app)).values()]
    const orders = noted.map((text) => JSON.parse(text) as PlanOrder)
    const order = orders.find(({ productId }) => running.includes(productId))
    if (!order) return undefined
    // The store gives up what else was ordered.
    detach(app, 'Forgetting the orders', notes.removeAll(app))
    report(app, order)
    return order
  })
}

/** A plan can be paid later in a shop, or every answer to its purchase was lost: then the viewer hears of it now. */
export async function tellOfLateOrder(app: App, running: readonly string[]): Promise<void> {
  // A purchase that still runs tells of itself.
  await whenAtom(app, purchasing.atom, (isPaying) => !isPaying)
  await whenThere(app)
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
