/*
 * Plays the daily draws against a service whose clock the test holds, around midnight in Tokyo.
 * `createPlayer` starts a minute before that by default; `pass` moves the clock, `draw` claims
 * with a key and `left` asks how many draws remain.
 */
import { expect, test } from 'vitest'

import { DailyBonusRemoteDataSource } from '../../src/net/sources/dailyBonus'
import { createViewer } from '../../testing/viewer'
import { createService } from '../service'

/** Midnight in Tokyo is at 15:00 UTC. */
async function createPlayer(time = '14:59') {
  // The service reads this variable through a closure, so a change by `pass` counts from the next
  // request on.
  let now = new Date(`2026-06-01T${time}:00Z`)
  const { app } = await createViewer({ service: createService({ now: () => now }) })
  return {
    pass: (minutes: number) => (now = new Date(now.getTime() + minutes * 60_000)),
    async draw(idempotencyKey: string) {
      const input = { idempotencyKey }
      const { coin, availableCount } = await DailyBonusRemoteDataSource.receiveDailyBonus(app, {
        input,
      })
      return [coin, availableCount] as const
    },
    left: () => DailyBonusRemoteDataSource.refreshStatus(app),
  }
}

test('an ad that runs over midnight gives the last draw of the day before', async () => {
  const { draw, left, pass } = await createPlayer()
  for (const key of ['a', 'b', 'c', 'd']) await draw(key)
  // Now it is 00:02, within the ten minutes of grace. The fifth draw still belongs to yesterday,
  // so all five of today remain.
  pass(3)
  const [coins, leftToday] = await draw('e')
  expect([coins > 2, leftToday, await left()]).toEqual([true, 5, 5])
  expect(await draw('f')).toEqual([2, 4])

  // This viewer joined after midnight and has no draws of yesterday to finish.
  const newcomer = await createPlayer('15:03')
  expect(await newcomer.draw('a')).toEqual([2, 4])
})

test('five draws a day, each key once, until midnight in Tokyo', async () => {
  const { draw, left, pass } = await createPlayer()
  // The key `a` is sent twice at once: both get the same answer, and one draw is used.
  expect(await Promise.all(['a', 'a', 'b', 'c', 'd'].map(draw))).toEqual([
    [2, 4],
    [2, 4],
    [2, 3],
    [2, 2],
    [2, 1],
  ])
  const [coins, none] = await draw('e')
  expect([3, 5, 10, 100, 500]).toContain(coins)
  expect(none).toBe(0)
  await expect(draw('f')).rejects.toThrow('gacha reward already received')

  pass(1)
  expect(await left()).toBe(5)
  // A used key gets its old answer back even on the new day, and the five draws stay untouched.
  expect(await draw('a')).toEqual([2, 4])
  // The refusal of `f` was remembered too, so this key stays refused although draws are open
  // again.
  await expect(draw('f')).rejects.toThrow()
  expect(await left()).toBe(5)
})
