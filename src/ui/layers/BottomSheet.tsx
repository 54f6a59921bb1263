import { Drawer } from '@base-ui/react/drawer'
import { useState, type ReactNode } from 'react'

import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { useBack } from '../../navigation/useBack'
import { classes } from '../classes'
import { IconButton } from '../controls/IconButton'
import styles from './BottomSheet.module.css'
import { keepFocus } from './keepFocus'
import { useDrawer } from './useDrawer'
import { useInitialFocus } from './useInitialFocus'

export interface BottomSheetProps {
  /** What screen readers call the sheet. */
  label: string
  /**
   * As parts of the screen's height: where it opens, and how far it can be dragged; let go at the lowest
   * it closes. With another `first` it moves there. Without them the sheet is as high as its content.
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
  const focus = useInitialFocus()
  const texts = useTexts()
  const [first, setFirst] = useState(heights?.first)
  const [height, setHeight] = useState<number | string | null | undefined>(first)
  if (heights?.first !== first) {
    setFirst(heights?.first)
    setHeight(heights?.first)
  }
  // The box itself never shrinks: moved down, it needs no second motion.
  const [tallest, setTallest] = useState(heights?.highest ?? 0)
  if (heights && heights.highest > tallest) setTallest(heights.highest)
  const canRise = height !== heights?.highest
  useBack(() => {}, locked)
  return (
    <Drawer.Root
      open={open}
      modal="trap-focus"
      snapPoints={heights && [...new Set([heights.lowest, heights.first, heights.highest])]}
      snapPoint={height}
      onSnapPointChange={(reached) => {
        // A tap beside the sheet moves it down.
        if (locked) return
        if (reached === heights?.lowest) dismiss()
        else setHeight(reached)
      }}
      onOpenChange={() => {
        if (!locked) dismiss()
      }}
    >
      <Drawer.Portal container={container} className={styles.portal}>
        <Drawer.Backdrop className={styles.barrier} />
        <Drawer.Viewport className={styles.viewport} onMouseDown={keepFocus}>
          <Drawer.Popup
            {...focus}
            aria-label={label}
            className={classes(
              styles.sheet,
              heights && styles.snapping,
              canRise && styles.canRise,
              onPageColour && styles.dark,
            )}
            style={heights && { height: `${tallest * 100}%` }}
            data-base-ui-swipe-ignore={locked ? '' : undefined}
          >
            <span className={styles.handle} />
            <Drawer.Content className={styles.content}>{children}</Drawer.Content>
            {closeButton && (
              <IconButton
                className={styles.close}
                path={imagePath('close')}
                label={texts.error_dialog.close}
                disabled={locked}
                onPressed={dismiss}
              />
            )}
          </Drawer.Popup>
        </Drawer.Viewport>
      </Drawer.Portal>
    </Drawer.Root>
  )
}
