import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { dailyBonus } from './dailyBonus'
import { DailyBonusEntryButton } from './DailyBonusEntryButton'
import { showDailyBonusDialog } from './showDailyBonusDialog'

/** The floating way to the daily bonus; nothing while it is unknown what is left of the day. */
export function DailyBonusEntry() {
  const app = useApp()
  const { data, error } = useLoaded(dailyBonus)
  if (data === undefined || error !== undefined) return null
  return (
    <DailyBonusEntryButton remainingCount={data.count} onTap={() => showDailyBonusDialog(app)} />
  )
}
