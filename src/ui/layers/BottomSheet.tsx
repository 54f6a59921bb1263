import { Drawer } from '@base-ui/react/drawer'
import { useState, type ReactNode } from 'react'

import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { useBack } from '../../navigation/useBack'
import styles from './BottomSheet.module.css'
import { classes } from '../classes'
import { Icon } from '../pictures/Icon'
import { Pressable } from '../controls/Pressable'
import { useDrawer } from './useDrawer'

export interface BottomSheetProps {
  /** What screen readers call the sheet. */
  label: string
  /**
   * As parts of the screen's height: where it opens, and how far it can be dragged. Without them the
   * sheet is as high as its content.
   */
  heights?: { first: number; lowest: number; highest: number }
  /** Keeps it open and in its place, such as during a purchase. */
  locked?: boolean
  /** Draws a button that closes it into the upper right corner. */
  closeButton?: boolean
  /** The darker colour of the pages, for content that stands in raised boxes. */
  onPageColour?: boolean
  children: ReactNode
}

/** Rises from the lower edge and follows the finger; stands in an overlay. */
export function BottomSheet({
  label,
  heights,
  locked = false,
  closeButton,
  onPageColour,
  children,
}: BottomSheetProps) {
  const { container, open, dismiss } = useDrawer()
  const texts = useTexts()
  const [height, setHeight] = useState<number | string | null | undefined>(heights?.first)
  const canRise = height !== heights?.highest
  useBack(() => {}, locked)
  return (
    <Drawer.Root
      open={open}
      modal="trap-focus"
      snapPoints={heights && [...new Set([heights.lowest, heights.first, heights.highest])]}
      defaultSnapPoint={heights?.first}
      onSnapPointChange={(reached) => setHeight(reached)}
      onOpenChange={() => {
        if (!locked) dismiss()
      }}
    >
      <Drawer.Portal container={container} className={styles.portal}>
        <Drawer.Backdrop className={styles.barrier} />
        <Drawer.Viewport className={styles.viewport}>
          <Drawer.Popup
            aria-label={label}
            className={classes(
              styles.sheet,
              heights && styles.snapping,
              canRise && styles.canRise,
              onPageColour && styles.dark,
            )}
            style={heights && { height: `${heights.highest * 100}%` }}
            data-base-ui-swipe-ignore={locked ? '' : undefined}
          >
            <span className={styles.handle} />
            <Drawer.Content className={styles.content}>{children}</Drawer.Content>
            {closeButton && (
              <Pressable
                feedback="icon"
                className={styles.close}
                aria-label={texts.show_more_button.close}
                disabled={locked}
                onPressed={dismiss}
              >
                <Icon path={imagePath('close')} />
              </Pressable>
            )}
          </Drawer.Popup>
        </Drawer.Viewport>
      </Drawer.Portal>
    </Drawer.Root>
  )
}
