import type { ReactNode } from 'react'

import type { App } from '../../core/app'
import type { Route } from '../../navigation/route'
import { openOverlay, type OverlayHandle } from '../../navigation/stack'
import { lazyView } from '../lazyView'

const DialogFrame = lazyView(async () => (await import('./DialogFrame')).DialogFrame)

/**
 * A dialog with a look of its own, in the middle of the screen. Only its own controls and, unless that is
 * forbidden, Back close it. The handle closes it from outside.
 */
export function showRawDialog<T = void>(
  app: App,
  {
    label,
    barrierColour,
    allowBackDismiss,
    staysBelow,
    content,
  }: {
    /** What screen readers call it. */
    label: string
    barrierColour?: string
    allowBackDismiss?: boolean
    /** See `openOverlay`. */
    staysBelow?: readonly Route[]
    content: (dialog: OverlayHandle<T>) => ReactNode
  },
): OverlayHandle<T> {
  return openOverlay<T>(app, {
    name: 'dialog',
    dismissible: allowBackDismiss,
    staysBelow,
    render: (dialog) => (
      <DialogFrame
        label={label}
        barrierColour={barrierColour}
        dismissOnBarrierTap={false}
        allowBackDismiss={allowBackDismiss}
      >
        {content(dialog)}
      </DialogFrame>
    ),
  })
}
