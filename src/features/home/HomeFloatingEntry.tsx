import { Suspense, useEffect, useState } from 'react'

import { useRemoteSetting } from '../../core/remoteSettings'
import { useApp } from '../../core/useApp'
import { lazyView } from '../../ui/lazyView'
import { whenQuiet } from '../../ui/whenQuiet'
import styles from './HomeFloatingEntry.module.css'

const PATIENCE_MS = 3_000

const DailyBonusEntry = lazyView(
  async () => (await import('../rewards/DailyBonusEntry')).DailyBonusEntry,
)

/** Floats over the lower edge of the home, once the home itself is there. */
export function HomeFloatingEntry() {
  const app = useApp()
  const hasBonus = useRemoteSetting('show_daily_bonus_entry')
  const [hasTurn, setHasTurn] = useState(false)
  useEffect(() => void whenQuiet(app, PATIENCE_MS).then(() => setHasTurn(true)), [app])
  return (
    <div className={styles.place}>
      <Suspense>{hasTurn && hasBonus && <DailyBonusEntry />}</Suspense>
    </div>
  )
}
