import type { Atom } from 'jotai'

import type { App } from '../../core/app'
import { openOverlay } from '../../navigation/stack'
import { lazyView } from '../lazyView'
import type { AppDialogChoice, AppDialogOptions } from './AppDialog'

const AppDialog = lazyView(async () => (await import('./AppDialog')).AppDialog)

export const preloadAppDialog = AppDialog.preload

/**
 * The one dialog for questions, notices and errors. It settles when the dialog is closed, with the
 * button that was chosen, if any:
 *
 *     const choice = await showAppDialog(app, { title, primaryLabel: texts.ok, secondaryLabel })
 *     if (choice === 'primary') await signOut(app)
 *
 * It closes by itself when `sourceAtom` changes: what it says holds no more.
 */
export function showAppDialog(
  app: App,
  options: AppDialogOptions,
  sourceAtom?: Atom<unknown>,
): Promise<AppDialogChoice | undefined> {
  const dialog = openOverlay<AppDialogChoice>(app, {
    name: 'dialog',
    dismissible: options.allowBackDismiss,
    render: () => <AppDialog {...options} />,
  })
  if (sourceAtom) void dialog.result.then(app.store.sub(sourceAtom, () => dialog.close()))
  return dialog.result
}
