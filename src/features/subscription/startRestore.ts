/*
 * Restores a subscription after a tap and tells the viewer how it went. The attempt runs behind a
 * dimmed screen and ends in one of three ways: a notice for a failure, a toast when nothing was
 * found, or a toast followed by onRestored.
 */
import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { imagePath } from '../../i18n/images'
import { textsOf } from '../../i18n/locale'
import { markPlace } from '../../navigation/stack'
import { dimWhile } from '../../ui/layers/dimming'
import { showNotice } from '../../ui/layers/showNotice'
import { showToast } from '../../ui/layers/toasts'
import { afterLastTap } from './afterLastTap'
import { subscriptionPlans } from './plans'
import { restoreSubscription } from './restore'

/** What a tap on "Restore" does. */
export function startRestore(app: App, onRestored: () => void): void {
  // Marked at the tap, not when the restore begins: a viewer who has left by then starts nothing.
  const isStillThere = markPlace(app)
  const restore = async () => {
    if (!isStillThere()) return
    const { kind } = await dimWhile(app, () => restoreSubscription(app), { isLight: true })
    const texts = textsOf(app.store)
    const { restore_success, restore_failure } = texts.subscription_detail
    // Whoever pays must not be told that there is nothing to restore.
    if (kind === 'failed') {
      const { dialog_title: title, dialog_message: message } = texts.work_detail_load_failure
      return void showNotice(app, title, message)
    }
    if (kind === 'nothingToRestore')
      return showToast(app, restore_failure, { iconPath: imagePath('failed') })
    // Not awaited: the toast and onRestored needn't wait for the plans to load.
    void subscriptionPlans.refresh(app)
    showToast(app, restore_success, { iconPath: imagePath('success') })
    return onRestored()
  }
  afterLastTap(app, 'restoreSubscription', () => detach(app, 'Restoring a subscription', restore))
}
