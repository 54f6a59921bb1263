/*
 * Tells or asks the viewer what they should know before plans change, in the texts of their
 * language. The notice about another store only informs. The two confirmations show a dialog and
 * resolve to true for its primary button alone, so any other way of closing it counts as a no.
 * They change no subscription themselves; acting on the answer is up to the caller.
 */
import type { App } from '../../core/app'
import { textsOf } from '../../i18n/locale'
import type {
  PromotionalSubscriptionAccess,
  SubscriptionPackageType,
} from '../../models/subscription'
import { showAppDialog } from '../../ui/layers/showAppDialog'
import { showNotice } from '../../ui/layers/showNotice'
import { accessPassDays } from './accessPass'

/** The current plan was bought in another store, where alone it can be ended. */
export function showOtherStoreDialog(app: App, store: string) {
  const { subscription } = textsOf(app.store)
  // Both of Apple's stores go by one name.
  const name = store === 'appStore' || store === 'macAppStore' ? subscription.apple_app_store : ''
  return showNotice(
    app,
    subscription.subscription_transfer_error,
    subscription.subscription_transfer_error_message({ store: name }),
  )
}

/**
 * Only the order of the numbers counts: from weekly to monthly is 2 > 1 and so longer, from
 * monthly to weekly is not.
 */
const ranks = { custom: 0, weekly: 1, monthly: 2 }

/** Asks before one plan takes the place of another. */
export async function confirmPlanChange(
  app: App,
  from: SubscriptionPackageType,
  to: SubscriptionPackageType,
): Promise<boolean> {
  const { subscription, custom_dialog } = textsOf(app.store)
  // Equal ranks are not longer, so they get the texts for a downgrade.
  const isLonger = ranks[to] > ranks[from]
  // A longer plan is offered with a single button; without a label there is no secondary one.
  const choice = await showAppDialog(app, {
    title: subscription.change_plan_title,
    message: isLonger
      ? subscription.android_upgrade_plan_description
      : subscription.android_downgrade_plan_description,
    primaryLabel: isLonger ? custom_dialog.ok : custom_dialog.change,
    secondaryLabel: isLonger ? undefined : custom_dialog.cancel,
  })
  return choice === 'primary'
}

/** Asks before the viewer pays while a gift still lasts: what is left of it is lost. */
export async function confirmDuringAccessPass(
  app: App,
  access: PromotionalSubscriptionAccess,
  packageType: SubscriptionPackageType,
): Promise<boolean> {
  const { subscription, custom_dialog } = textsOf(app.store)
  // Counted from the app's clock, not the system's, so the days follow a clock that a test moves.
  const days = accessPassDays(access, app.clock.now())
  // Each type but `monthly` gets the weekly description, `custom` included.
  const choice = await showAppDialog(app, {
    title: subscription.dorv_premium_active_dialog_title,
    subtitle: subscription.remaining_entitlement_days({ days }),
    message:
      packageType === 'monthly'
        ? subscription.dorv_premium_active_dialog_description_monthly
        : subscription.dorv_premium_active_dialog_description_weekly,
    primaryLabel: subscription.dorv_premium_active_dialog_button,
    secondaryLabel: custom_dialog.cancel,
  })
  return choice === 'primary'
}
