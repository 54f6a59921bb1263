import type { App } from '../../core/app'
import { openOverlay } from '../../navigation/stack'
import { lazyView } from '../lazyView'

export interface AppDialogOptions {
  title: string
  /** A small line under the title. */
  subtitle?: string
  message?: string
  /** For a message that is a list. */
  isLeftAligned?: boolean
  primaryLabel: string
  /** What the first button means, in small letters. */
  primarySubtitle?: string
  /** Without it there is no second button. */
  secondaryLabel?: string
  onPrimary?: () => unknown
  onSecondary?: () => unknown
  /** Off, `onPrimary` is called while the dialog is still open; it closes without waiting for it. */
  closeBeforePrimary?: boolean
  /** 327 when absent; in landscape half of the screen's width less 16. */
  width?: number
  dismissOnBarrierTap?: boolean
  allowBackDismiss?: boolean
  keepInSafeArea?: boolean
}

export type AppDialogChoice = 'primary' | 'secondary'

const AppDialog = lazyView(async () => (await import('./AppDialog')).AppDialog)

export const preloadAppDialog = AppDialog.preload

/**
 * The one dialog for questions, notices and errors. It settles when the dialog is closed, with the
 * button that was chosen, if any:
 *
 *     const choice = await showAppDialog(app, { title, primaryLabel: texts.ok, secondaryLabel })
 *     if (choice === 'primary') await signOut(app)
 */
export function showAppDialog(
  app: App,
  options: AppDialogOptions,
): Promise<AppDialogChoice | undefined> {
  const dialog = openOverlay<AppDialogChoice>(app, {
    name: 'dialog',
    dismissible: options.allowBackDismiss,
    render: () => <AppDialog {...options} />,
  })
  return dialog.result
}
