/*
 * Draws a bottom sheet whose lock and heights follow its own state, which is why it renders
 * BottomSheet itself. Pressing the buy button starts a timed wait instead of a purchase, and the
 * other button switches the sheet between two heights.
 */
import { useState } from 'react'

import { sleep } from '../../core/clock'
import { useApp } from '../../core/useApp'
import { PrimaryButton } from '../../ui/controls/Button'
import { ShowMoreButton } from '../../ui/controls/ShowMoreButton'
import { BottomSheet } from '../../ui/layers/showBottomSheet'
import styles from './pieces.module.css'

/** A sheet that stays where it is while something runs. */
export function PurchaseSheet() {
  const app = useApp()
  const [isBuying, setIsBuying] = useState(false)
  const [height, setHeight] = useState(0.7)

  // For 5 seconds on the app's clock the sheet is locked and the button shows its loading state;
  // both come from the one flag.
  async function buy() {
    setIsBuying(true)
    await sleep(app.clock, 5000)
    setIsBuying(false)
  }

  // The first and highest heights move together between 0.7 and 0.5, both above the lowest, 0.25.
  return (
    <BottomSheet
      closeButton
      label="Buy the episode"
      heights={{ first: height, lowest: 0.25, highest: height }}
      locked={isBuying}
    >
      <div className={styles.padded}>
        <PrimaryButton
          expanded
          label="Buy"
          state={isBuying ? 'loading' : 'enabled'}
          onPressed={buy}
        />
        <ShowMoreButton onTap={() => setHeight(height === 0.7 ? 0.5 : 0.7)} />
      </div>
    </BottomSheet>
  )
}
