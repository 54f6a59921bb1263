import type { App } from '../../core/app'
import { textsOf } from '../../i18n/locale'
import { showAppDialog } from './showAppDialog'

/** A dialog that only tells something. Done when the viewer has closed it. */
export async function showNotice(app: App, title: string, message?: string): Promise<void> {
  const { ok } = textsOf(app.store).custom_dialog
  await showAppDialog(app, { title, message, primaryLabel: ok })
}
