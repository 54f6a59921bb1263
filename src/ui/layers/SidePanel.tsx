import { Drawer } from '@base-ui/react/drawer'
import type { ReactNode } from 'react'

import styles from './SidePanel.module.css'
import { useDrawer } from './useDrawer'

export interface SidePanelProps {
  /** What screen readers call the panel. */
  label: string
  width?: 320 | 391
  children: ReactNode
}

/** Slides in from the right over a landscape screen; stands in an overlay. */
export function SidePanel({ label, width = 320, children }: SidePanelProps) {
  const { container, open, dismiss } = useDrawer()
  return (
    <Drawer.Root open={open} modal="trap-focus" swipeDirection="right" onOpenChange={dismiss}>
      <Drawer.Portal container={container} className={styles.portal}>
        <Drawer.Backdrop className={styles.barrier} />
        <Drawer.Viewport className={styles.viewport}>
          <Drawer.Popup aria-label={label} className={styles.panel} style={{ width }}>
            {children}
          </Drawer.Popup>
        </Drawer.Viewport>
      </Drawer.Portal>
    </Drawer.Root>
  )
}
