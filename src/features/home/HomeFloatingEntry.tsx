import { useAtomValue } from 'jotai'
import { Suspense, useEffect, useState } from 'react'

import { useRemoteSetting } from '../../core/remoteSettings'
import { useApp } from '../../core/useApp'
import { FloatingPlace } from '../../ui/layers/FloatingPlace'
import { lazyView } from '../../ui/lazyView'
import { whenQuiet } from '../../ui/whenQuiet'
import { currentFreePromoAtom } from '../promotions/freePromos'

const PATIENCE_MS = 3_000

const DailyBonusEntry = lazyView(
  async () => (await import('../rewards/DailyBonusEntry')).DailyBonusEntry,
)
const FreePromoCountdownEntry = lazyView(
  async () => (await import('../promotions/FreePromoCountdownEntry')).FreePromoCountdownEntry,
)

/**
 * Floats over the lower edge of the home, once the home itself is there: the promotion that is counted
 * down, else the daily bonus.
 */
export function HomeFloatingEntry({ tabId }: { tabId: string }) {
  const app = useApp()
  const hasPromo = useAtomValue(currentFreePromoAtom) !== undefined
  const hasBonus = useRemoteSetting('show_daily_bonus_entry')
  const [hasTurn, setHasTurn] = useState(false)
  useEffect(() => void whenQuiet(app, PATIENCE_MS).then(() => setHasTurn(true)), [app])
  if (!hasTurn) return null
  return (
    <FloatingPlace content={tabId}>
      <Suspense>
        {hasPromo && <FreePromoCountdownEntry screen="workList" />}
        {!hasPromo && hasBonus && <DailyBonusEntry />}
      </Suspense>
    </FloatingPlace>
  )
}
