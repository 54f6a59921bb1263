import { expect, test } from 'vitest'

import { createViewer } from '../../testing/viewer'
import { DailyBonusRemoteDataSource } from '../../src/net/sources/dailyBonus'
import { createService } from '../service'

test('five draws a day, each key once, until midnight in Tokyo', async () => {
  let now = new Date('2026-06-01T14:59:00Z')
  const { app } = await createViewer({ service: createService({ now: () => now }) })
  const draw = async (idempotencyKey: string) => {
    const input = { idempotencyKey }
    const { coin, availableCount } = await DailyBonusRemoteDataSource.receiveDailyBonus(app, {
      input,
    })
    return [coin, availableCount]
  }
  const left = () => DailyBonusRemoteDataSource.refreshStatus(app)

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

  now = new Date('2026-06-01T15:00:00Z')
  expect(await left()).toBe(5)
  expect(await draw('a')).toEqual([2, 4])
  await expect(draw('f')).rejects.toThrow()
  expect(await left()).toBe(5)
})
