import type { App } from '../../../core/app'
import { textsOf } from '../../../i18n/locale'
import type { SharedContent } from '../../../platform/share'
import { showToast } from '../../../ui/layers/toasts'

/** Opens the phone's share sheet; where there is none, a notice says that the link is copied. */
export async function shareContent(app: App, content: SharedContent): Promise<void> {
  const { copy_success, copy_failure } = textsOf(app.store).user_id
  try {
    const outcome = await app.platform.share.share(content)
    if (outcome === 'copied') showToast(app, copy_success)
  } catch (error) {
    showToast(app, copy_failure)
    throw error
  }
}
