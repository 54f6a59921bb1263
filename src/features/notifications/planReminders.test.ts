/*
 * Checks, without an app or a phone, which reminders a moment and a viewer's facts lead to, and
 * when a waiting ticket is announced. The two halves treat zones in opposite ways: the week's plan
 * must come out the same wherever the phone is, while the ticket's time follows the phone's own
 * zone. Each test therefore sets TZ before it calls the code.
 */
import { afterEach, expect, test, vi } from 'vitest'

import { toJapanTimeText } from '../../core/japanTime'
import { planReminders, type ReminderFacts } from './planReminders'
import { waitFreeReminderTime } from './remindAfterWaiting'

afterEach(() => {
  vi.unstubAllEnvs()
})

/**
 * The offset is written out, so the moment does not depend on the zone a test sets.
 */
const inJapan = (time: string) => new Date(`2026-${time}+09:00`)
/**
 * Somebody who is reminded, has drawn before and is not on a first start; the rows change just
 * what they are about.
 */
const drawer: ReminderFacts = { isEligible: true, isFirstStart: false, hasDrawn: true }
const drew = (time: string) => ({ ...drawer, lastDrawAt: inJapan(time) })
const sawAd = (time: string) => ({ ...drawer, lastAdUnlockAt: inJapan(time) })

/** Such as "cancel 06-01T07:00, 6 schedule". */
function read(plan: ReturnType<typeof planReminders>, type: string) {
  const [first, ...others] = plan.filter((reminder) => reminder.type === type)
  const next = `${first!.decision} ${toJapanTimeText(first!.at).slice(5, 16)}`
  // A set, so that a uniform rest of the week reads as one word. Mixed decisions would appear
  // joined by a comma and fail the comparison.
  const decisions = [...new Set(others.map(({ decision }) => decision))]
  return others.length ? `${next}, ${others.length} ${decisions}` : next
}

// The rows sit on the edges: a time equal to now has passed, so at 20:30 the next evening is
// tomorrow's. A use at 00:00 cancels that day's reminder, one at 23:59 the day before does not,
// and an ad at 20:45 came too late to matter for 20:30.
test.each([
  {
    what: 'a first start',
    now: '06-01T12:00',
    facts: { ...drawer, isFirstStart: true, hasDrawn: false },
    reset: 'scheduleOnce 06-02T00:00',
    morning: 'schedule 06-02T07:00, 6 schedule',
    evening: 'schedule 06-01T20:30, 6 schedule',
  },
  {
    what: 'somebody who never drew',
    now: '06-01T20:30',
    facts: { ...drawer, hasDrawn: false },
    reset: 'keepExisting 06-02T00:00',
    morning: 'keepExisting 06-02T07:00, 6 keepExisting',
    evening: 'schedule 06-02T20:30, 6 schedule',
  },
  {
    what: 'a draw and an ad in the first minute of the day',
    now: '07-01T06:59',
    facts: { ...drew('07-01T00:00'), lastAdUnlockAt: inJapan('07-01T00:00') },
    reset: 'schedule 07-02T00:00',
    morning: 'cancel 07-01T07:00, 6 schedule',
    evening: 'cancel 07-01T20:30, 6 schedule',
  },
  {
    what: 'a draw and an ad in the last minute of the day before',
    now: '07-01T00:00',
    facts: { ...drew('06-30T23:59'), lastAdUnlockAt: inJapan('06-30T23:59') },
    reset: 'schedule 07-02T00:00',
    morning: 'schedule 07-01T07:00, 6 schedule',
    evening: 'schedule 07-01T20:30, 6 schedule',
  },
  {
    what: 'an ad after the evening’s time',
    now: '12-31T21:00',
    facts: sawAd('12-31T20:45'),
    reset: 'schedule 01-01T00:00',
    morning: 'schedule 01-01T07:00, 6 schedule',
    evening: 'schedule 01-01T20:30, 6 schedule',
  },
  {
    what: 'a subscriber, or a viewer elsewhere',
    now: '06-01T12:00',
    facts: { ...drawer, isEligible: false, isFirstStart: true },
    reset: 'cancel 06-02T00:00',
    morning: 'cancel 06-02T07:00, 6 cancel',
    evening: 'cancel 06-01T20:30, 6 cancel',
  },
])('the week after $what', ({ now, facts, reset, morning, evening }) => {
  // On the phone's calendar, Los Angeles is often still on the day before Japan's and Auckland may
  // be on the next, so a plan made from local days would differ here.
  for (const zone of ['Asia/Tokyo', 'America/Los_Angeles', 'Pacific/Auckland']) {
    vi.stubEnv('TZ', zone)
    const plan = planReminders(inJapan(now), facts)
    expect(read(plan, 'dailyBonusReset')).toBe(reset)
    expect(read(plan, 'dailyBonusRemindMorning')).toBe(morning)
    expect(read(plan, 'cmFreeRemind')).toBe(evening)
  }
})

// With a waiting period of 23 hours, 10:20:05 leads to 09:20:05 the next day and is rounded up to
// 10:00. From 00:30 it leads to 23:30, rounded to midnight and then moved to 07:00. The single
// millisecond must be cut off, not rounded up to another hour.
test.each([
  ['Asia/Tokyo', '2026-06-01T10:20:05+09:00', '2026-06-02T10:00:00+09:00'],
  ['Asia/Tokyo', '2026-06-01T12:00:00.001+09:00', '2026-06-02T11:00:00+09:00'],
  ['Asia/Tokyo', '2026-06-30T00:30:00+09:00', '2026-07-01T07:00:00+09:00'],
  ['Asia/Tokyo', '2026-06-01T08:00:00+09:00', '2026-06-02T07:00:00+09:00'],
  ['Asia/Kolkata', '2026-06-01T10:20:05+05:30', '2026-06-02T10:00:00+05:30'],
  // The night in which the clocks go forward
  ['America/New_York', '2026-03-07T05:10:00-05:00', '2026-03-08T07:00:00-04:00'],
])('in %s, what was opened at %s is charged again at %s', (zone, now, at) => {
  vi.stubEnv('TZ', zone)
  expect(waitFreeReminderTime(new Date(now))).toEqual(new Date(at))
})
