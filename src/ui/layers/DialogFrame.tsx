import { Dialog } from '@base-ui/react/dialog'
import type { CSSProperties, ReactNode } from 'react'

import { usePage } from '../../navigation/usePage'
import { classes } from '../classes'
import styles from './DialogFrame.module.css'
import { keepFocus } from './keepFocus'
import { useInitialFocus } from './useInitialFocus'
import { usePortalContainer } from './usePortalContainer'

export interface DialogFrameProps {
  /** Said by screen readers when the dialog has no `Dialog.Title`. */
  label?: string
  dismissOnBarrierTap?: boolean
  allowBackDismiss?: boolean
  /** Off, the dialog may also take the edges that the phone covers. */
  keepInSafeArea?: boolean
  barrierColour?: string
  children: ReactNode
}

/** The barrier, the focus and the way in and out of every dialog; stands in an overlay. */
export function DialogFrame({
  label,
  dismissOnBarrierTap = true,
  allowBackDismiss = true,
  keepInSafeArea = true,
  barrierColour,
  children,
}: DialogFrameProps) {
  const page = usePage()
  const container = usePortalContainer()
  const focus = useInitialFocus()
  const barrier: CSSProperties = { background: barrierColour }
  return (
    <Dialog.Root
      open={container !== null && !page.closing}
      modal="trap-focus"
      disablePointerDismissal={!dismissOnBarrierTap}
      onOpenChange={(_open, { reason }) => {
        if (reason === 'outside-press') page.close()
        if (reason === 'escape-key' && allowBackDismiss) page.close()
      }}
    >
      <Dialog.Portal container={container} className={styles.portal}>
        <Dialog.Backdrop className={styles.barrier} style={barrier} />
        <Dialog.Viewport
          className={classes(styles.viewport, keepInSafeArea && styles.safe)}
          onMouseDown={keepFocus}
        >
          <Dialog.Popup {...focus} className={styles.popup} aria-label={label}>
            {children}
          </Dialog.Popup>
        </Dialog.Viewport>
      </Dialog.Portal>
    </Dialog.Root>
  )
}
