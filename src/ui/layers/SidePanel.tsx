/*
 * Draws a modal drawer that is swiped away to the right, with an optional close button above its
 * content. Whether it is open comes from `useDrawer`, and the drawer's own requests to close and
 * the button both end in that hook's `dismiss`. While `locked` is set, each of these ways is shut
 * separately, so a new way to close needs the same check.
 */
import { Drawer } from '@base-ui/react/drawer'
import type { ReactNode } from 'react'

import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { useBack } from '../../navigation/useBack'
import { IconButton } from '../controls/IconButton'
import styles from './SidePanel.module.css'
import { useDrawer } from './useDrawer'
import { useInitialFocus } from './useInitialFocus'

export interface SidePanelProps {
  /** What screen readers call the panel. */
  label: string
  /**
   * In CSS pixels, as React reads a bare number in `style`.
   */
  width?: 320 | 391
  /** Keeps it open, such as during a purchase. */
  locked?: boolean
  /** Draws a button that closes it into the upper right corner. */
  closeButton?: boolean
  /**
   * When absent, no inline background is set and the style sheet decides.
   */
  barrierColour?: string
  children: ReactNode
}

/** Slides in from the right over a landscape screen; stands in an overlay. */
export function SidePanel({
  label,
  width = 320,
  locked = false,
  closeButton,
  barrierColour,
  children,
}: SidePanelProps) {
  const { container, open, dismiss } = useDrawer()
  const focus = useInitialFocus()
  const texts = useTexts()
  // The empty handler is what keeps the panel: a back step that it takes while locked closes
  // nothing.
  useBack(() => {}, locked)
  return (
    <Drawer.Root
      open={open}
      modal="trap-focus"
      swipeDirection="right"
      onOpenChange={() => {
        // `open` is controlled, so a request that is ignored here leaves the panel as it is.
        if (!locked) dismiss()
      }}
    >
      <Drawer.Portal container={container} className={styles.portal}>
        <Drawer.Backdrop className={styles.barrier} style={{ background: barrierColour }} />
        <Drawer.Viewport className={styles.viewport}>
          <Drawer.Popup
            {...focus}
            aria-label={label}
            className={styles.panel}
            style={{ width }}
            data-base-ui-swipe-ignore={locked ? '' : undefined}
          >
            {closeButton && (
              <IconButton
                className={styles.close}
                path={imagePath('close')}
                label={texts.error_dialog.close}
                disabled={locked}
                onPressed={dismiss}
              />
            )}
            {children}
          </Drawer.Popup>
        </Drawer.Viewport>
      </Drawer.Portal>
    </Drawer.Root>
  )
}
