import type { App } from '../../core/app'
import { textsOf } from '../../i18n/locale'
import { showAppDialog } from '../../ui/layers/showAppDialog'

/** The current subscription was bought in another store, whose name is given. */
export function showSubscriptionTransferErrorDialog(app: App, store: string) {
  const texts = textsOf(app.store)
  return showAppDialog(app, {
    title: texts.subscription.subscription_transfer_error,
    message: texts.subscription.subscription_transfer_error_message({ store }),
    primaryLabel: texts.custom_dialog.ok,
  })
}

/** Asks before a plan is exchanged for one that ranks above or below it. */
export function showPlanChangeDialog(
  app: App,
  { isUpgrade, onConfirm }: { isUpgrade: boolean; onConfirm: () => unknown },
) {
  const { subscription, custom_dialog: labels } = textsOf(app.store)
  return showAppDialog(app, {
    title: subscription.change_plan_title,
    message: isUpgrade
      ? subscription.android_upgrade_plan_description
      : subscription.android_downgrade_plan_description,
    primaryLabel: isUpgrade ? labels.ok : labels.change,
    secondaryLabel: isUpgrade ? undefined : labels.cancel,
    onPrimary: onConfirm,
  })
}
