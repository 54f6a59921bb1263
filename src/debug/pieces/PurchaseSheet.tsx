import { useState } from 'react'

import { sleep } from '../../core/clock'
import { useApp } from '../../core/useApp'
import { PrimaryButton } from '../../ui/controls/Button'
import { BottomSheet } from '../../ui/layers/showBottomSheet'
import styles from './pieces.module.css'

/** A sheet that stays where it is while something runs. */
export function PurchaseSheet() {
  const app = useApp()
  const [isBuying, setIsBuying] = useState(false)

  async function buy() {
    setIsBuying(true)
    await sleep(app.clock, 5000)
    setIsBuying(false)
  }

  return (
    <BottomSheet
      closeButton
      label="Buy the episode"
      heights={{ first: 0.7, lowest: 0.25, highest: 0.7 }}
      locked={isBuying}
    >
      <div className={styles.padded}>
        <PrimaryButton
          expanded
          label="Buy"
          state={isBuying ? 'loading' : 'enabled'}
          onPressed={buy}
        />
      </div>
    </BottomSheet>
  )
}
