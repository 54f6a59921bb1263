import type { App } from '../../core/app'
import { startOfNextJapanDay } from '../../core/japanTime'
import { loadable } from '../../core/loadable'
import type { ImageKey } from '../../i18n/images'
import { toBackEndTime } from '../../net/backEndClock'
import { DailyBonusRemoteDataSource } from '../../net/sources/dailyBonus'

export const drawsPerDay = 5

export interface DrawsLeft {
  readonly count: number
  /** By the back end's clock: then there are new ones. */
  readonly until: Date
}

export const drawsLeft = (app: App, count: number, toldAt = app.clock.now()): DrawsLeft => ({
  count,
  until: startOfNextJapanDay(toBackEndTime(app, toldAt)),
})

/** What the viewer has left today. Whatever shows it asks anew: there are more draws after midnight. */
export const dailyBonus = loadable(
  async (app) => drawsLeft(app, await DailyBonusRemoteDataSource.refreshStatus(app)),
  { ofViewer: true, freshFor: 0 },
)

export interface DailyBonusEntry {
  /** What the next draw is, if there is one. */
  readonly status: 'ad' | 'playGacha' | 'disable'
  readonly drawn: number
  /** Such as "2/5". */
  readonly progress: string
}

export function dailyBonusEntryOf(availableCount: number): DailyBonusEntry {
  const drawn = drawsPerDay - availableCount
  return {
    status: availableCount > 1 ? 'ad' : availableCount === 1 ? 'playGacha' : 'disable',
    drawn,
    progress: `${drawn}/${drawsPerDay}`,
  }
}

export interface DailyBonusDialogLook {
  readonly picture: ImageKey & `daily_bonus_${number | 'extra'}`
  /** Where it is hidden, the picture leads to the offer wall. */
  readonly button: 'enabled' | 'disabled' | 'hide'
}

/** Undefined for a count that can't be. */
export function dailyBonusDialogLook(
  availableCount: number,
  { isPremium, isInJapan }: { isPremium: boolean; isInJapan: boolean },
): DailyBonusDialogLook | undefined {
  if (availableCount === 0 && isInJapan && !isPremium)
    return { picture: 'daily_bonus_extra', button: 'hide' }
  const picture = pictures[availableCount]
  return picture && { picture, button: availableCount > 0 ? 'enabled' : 'disabled' }
}

/** By what is left. */
const pictures = [
  'daily_bonus_5',
  'daily_bonus_4',
  'daily_bonus_3',
  'daily_bonus_2',
  'daily_bonus_1',
  'daily_bonus_0',
] as const
