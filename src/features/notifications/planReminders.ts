import { DAY_MS } from '../../core/clock'
import {
  japanDateTime,
  nextJapanTimeAt,
  startOfNextJapanDay,
  toJapanTime,
} from '../../core/japanTime'
import type { CommonReminder } from './reminderKinds'

export interface ReminderFacts {
  /** In Japan and without a subscription: nobody else is reminded every day. */
  readonly isEligible: boolean
  readonly isFirstStart: boolean
  /** Whether the viewer has ever drawn for the daily bonus. */
  readonly hasDrawn: boolean
  readonly lastDrawAt?: Date
  readonly lastAdUnlockAt?: Date
}

type ScheduleDecision = 'scheduleOnce' | 'schedule' | 'keepExisting' | 'cancel'

interface PlannedReminder {
  readonly type: CommonReminder
  readonly at: Date
  readonly decision: ScheduleDecision
}

/** What to do about the reminders of the coming week, whose days are those of Japan. */
export function planReminders(now: Date, facts: ReminderFacts): readonly PlannedReminder[] {
  return [
    {
      type: 'dailyBonusReset',
      at: startOfNextJapanDay(now),
      decision: decideDailyBonusReset(facts),
    },
    ...week(nextJapanTimeAt(now, 7)).map((at) => ({
      type: 'dailyBonusRemindMorning' as const,
      at,
      decision: decideDailyBonusReminder(at, facts),
    })),
    ...week(nextJapanTimeAt(now, 20, 30)).map((at) => ({
      type: 'cmFreeRemind' as const,
      at,
      decision: decideCmFreeReminder(at, facts),
    })),
  ]
}

function decideDailyBonusReset(facts: ReminderFacts): ScheduleDecision {
  const { isEligible, isFirstStart, hasDrawn } = facts
  if (!isEligible) return 'cancel'
  if (isFirstStart) return 'scheduleOnce'
  // Who never draws is not reminded for ever.
  return hasDrawn ? 'schedule' : 'keepExisting'
}

function decideDailyBonusReminder(at: Date, facts: ReminderFacts): ScheduleDecision {
  const decision = decideDailyBonusReset(facts)
  if (decision === 'cancel' || decision === 'keepExisting') return decision
  return isSameDayBefore(at, facts.lastDrawAt) ? 'cancel' : 'schedule'
}

function decideCmFreeReminder(at: Date, facts: ReminderFacts): ScheduleDecision {
  const { isEligible, lastAdUnlockAt } = facts
  return !isEligible || isSameDayBefore(at, lastAdUnlockAt) ? 'cancel' : 'schedule'
}

function isSameDayBefore(at: Date, used: Date | undefined): boolean {
  const { year, month, day } = toJapanTime(at)
  return used !== undefined && used >= japanDateTime(year, month, day) && used < at
}

const week = (first: Date) =>
  Array.from({ length: 7 }, (_, day) => new Date(first.getTime() + day * DAY_MS))
