import { useAtomValue } from 'jotai'
import { Suspense } from 'react'

import { useRemoteSetting } from '../../core/remoteSettings'
import { lazyView } from '../../ui/lazyView'
import { currentFreePromoAtom } from '../promotions/freePromos'

const DailyBonusEntry = lazyView(
  async () => (await import('../rewards/DailyBonusEntry')).DailyBonusEntry,
)
const FreePromoCountdownEntry = lazyView(
  async () => (await import('../promotions/FreePromoCountdownEntry')).FreePromoCountdownEntry,
)

/** Floats over the lists of the home: the promotion that is counted down, else the daily bonus. */
export function HomeFloatingEntry() {
  const hasPromo = useAtomValue(currentFreePromoAtom) !== undefined
  const hasBonus = useRemoteSetting('show_daily_bonus_entry')
  return (
    <Suspense>
      {hasPromo && <FreePromoCountdownEntry screen="workList" />}
      {!hasPromo && hasBonus && <DailyBonusEntry />}
    </Suspense>
  )
}
