import { atom } from 'jotai'

import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { activeSubscriptionAtom } from '../../core/subscriber'
import { imagePath } from '../../i18n/images'
import { textsOf } from '../../i18n/locale'
import { markPlace } from '../../navigation/stack'
import { dimWhile } from '../../ui/layers/dimming'
import { showNotice } from '../../ui/layers/showNotice'
import { showToast } from '../../ui/layers/toasts'
import { storeFailure } from '../store/purchaseError'
import { showPurchaseFailure } from '../store/showPurchaseFailure'
import { afterLastTap } from './afterLastTap'
import { subscriptionPlans } from './plans'
import { planPeriodUnitText } from './planTexts'
import {
  purchaseSubscription,
  type PlanChoice,
  type SubscriptionPurchase,
  type SubscriptionPurchaseResult,
} from './subscribe'
import {
  confirmDuringAccessPass,
  confirmPlanChange,
  showOtherStoreDialog,
} from './subscriptionDialogs'
import { syncSubscription } from './syncSubscription'

/** The product whose card shows that it is being bought. */
export const chosenProductAtom = atom<string | undefined>(undefined)

const heldPlanAtom = atom((get) => get(activeSubscriptionAtom)?.paidSubscription?.packageType)

export interface PlanWishes {
  /** The viewer had no plan and has one now. */
  readonly onSubscribed?: () => void
  /** Whether the viewer has by now what they want the plan for: then they are asked for nothing. */
  readonly isNeedless?: () => Promise<boolean>
}

/**
 * What a tap on a plan does, on every screen that offers one: asks what has to be asked, buys, and tells
 * what came of it.
 */
export function choosePlan(
  app: App,
  choice: PlanChoice,
  { onSubscribed = () => {}, isNeedless = async () => false }: PlanWishes = {},
): void {
  const { store } = app
  const { id } = choice.plan.product
  const isThere = markPlace(app)
  const isStillThere = () => isThere() && store.get(chosenProductAtom) === id
  store.set(chosenProductAtom, id)
  afterLastTap(app, 'purchaseSubscription', () =>
    detach(app, 'Choosing a plan', async () => {
      try {
        if (!isStillThere() || (await isNeedless())) return
        if (isStillThere()) await decide(app, choice, { isStillThere, onSubscribed })
      } finally {
        store.set(chosenProductAtom, (chosen) => (chosen === id ? undefined : chosen))
      }
    }),
  )
}

interface Chooser {
  /** Nobody pays on a page that they have left. */
  isStillThere: () => boolean
  onSubscribed: () => void
}

async function decide(app: App, choice: PlanChoice, viewer: Chooser): Promise<void> {
  const { packageType } = choice.plan
  const known = app.store.get(activeSubscriptionAtom)
  const pass = known?.promotionalAccess
  if (pass && !(await confirmDuringAccessPass(app, pass, packageType))) return

  // The plan that is known may have ended, or been changed on another phone.
  const status = known?.paidSubscription && (await syncSubscription(app))
  if (!viewer.isStillThere()) return
  if (status?.kind === 'error')
    return void showNotice(app, storeFailure(app, 'subscription', status.error).userMessage)
  const held = status?.kind === 'synced' ? status.data.paidSubscription : undefined
  if (!held) {
    if (await buy(app, choice)) viewer.onSubscribed()
  } else if (held.packageType === packageType) return
  else if (held.store !== 'playStore') await showOtherStoreDialog(app, held.store)
  else if (await confirmPlanChange(app, held.packageType, packageType))
    await buy(app, { ...choice, isChange: true })
}

/** True when the viewer has a plan now who had none before. */
async function buy(app: App, purchase: SubscriptionPurchase): Promise<boolean> {
  const pay = () => purchaseSubscription(app, purchase)
  const result = await dimWhile(app, pay, { isLight: true, isStill: true })
  if (result.kind !== 'cancelled') void subscriptionPlans.refresh(app)
  tell(app, purchase, result)
  return !purchase.isChange && (result.kind === 'succeeded' || result.kind === 'alreadySubscribed')
}

function tell(
  app: App,
  { plan, isChange }: SubscriptionPurchase,
  result: SubscriptionPurchaseResult,
): void {
  const { subscription, subscription_detail } = textsOf(app.store)
  const iconPath = imagePath('success')
  if (result.kind === 'succeeded' && !isChange) {
    const period = planPeriodUnitText(textsOf(app.store), plan.packageType)
    showToast(app, subscription.subscribed_success_message({ period }), { iconPath })
  }
  if (result.kind === 'alreadySubscribed')
    showToast(app, subscription_detail.restore_success, { iconPath })
  if (result.kind === 'pending') void showNotice(app, subscription.payment_pending)
  if (result.kind === 'failed') void showPurchaseFailure(app, result.error, heldPlanAtom)
}
