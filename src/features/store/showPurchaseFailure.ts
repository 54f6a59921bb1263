import type { Atom } from 'jotai'

import type { App } from '../../core/app'
import { textsOf } from '../../i18n/locale'
import { showAppDialog } from '../../ui/layers/showAppDialog'
import type { PurchaseError } from './purchaseError'

/**
 * Tells that nothing was bought, until `boughtAtom` changes: what was paid may come all the same, and then
 * nobody should be asked any more to try again.
 */
export async function showPurchaseFailure(
  app: App,
  { userMessage }: PurchaseError,
  boughtAtom: Atom<unknown>,
  closeLabel = textsOf(app.store).custom_dialog.ok,
): Promise<void> {
  await showAppDialog(app, { title: userMessage, primaryLabel: closeLabel }, boughtAtom)
}
