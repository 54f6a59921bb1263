import { afterLastTap } from '../../core/afterLastTap'
import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { imagePath } from '../../i18n/images'
import { textsOf } from '../../i18n/locale'
import { dimWhile } from '../../ui/layers/dimming'
import { showToast } from '../../ui/layers/toasts'
import { subscriptionPlans } from './plans'
import { restoreSubscription } from './restore'

/** What a tap on "Restore" does. */
export function startRestore(app: App, onRestored: () => void): void {
  const restore = async () => {
    const { kind } = await dimWhile(app, () => restoreSubscription(app), { isLight: true })
    const { restore_success, restore_failure } = textsOf(app.store).subscription_detail
    if (kind !== 'restored')
      return showToast(app, restore_failure, { iconPath: imagePath('failed') })
    void subscriptionPlans.refresh(app)
    showToast(app, restore_success, { iconPath: imagePath('success') })
    return onRestored()
  }
  afterLastTap(app, 'restoreSubscription', () => detach(app, 'Restoring a subscription', restore))
}
