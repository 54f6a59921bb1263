/*
 * Checks how stored preferences are loaded, shared and cleared, on a browser store over plain
 * memory. The first test makes the loads fail in turn and moves a test clock by hand; the second
 * builds a new loader over the same storage to stand for a restart.
 */
import { expect, test, vi } from 'vitest'

import { createTestClock } from '../../testing/testClock'
import { browserKeyValueStore } from '../platform/browser/keyValueStore'
import { memoryStorage, section } from '../platform/browser/storage'
import { systemClock } from './clock'
import { preferenceLoader } from './preferences'

test('everybody shares one load, and a failed one is tried again', async () => {
  const store = browserKeyValueStore(section(memoryStorage(), 'preferences'))
  const readAll = vi.spyOn(store, 'readAll').mockRejectedValueOnce(new Error('locked'))
  const clock = createTestClock()
  const preferences = preferenceLoader(store, clock)
  await expect(Promise.all([preferences(), preferences()])).rejects.toThrow('locked')
  readAll.mockReturnValueOnce(new Promise(() => {}))
  // The expectation is attached before the clock moves, so the rejection has a handler when it
  // comes.
  const silent = expect(preferences()).rejects.toThrow('timeout')
  await clock.advance(10_000)
  await silent
  const [one, other] = await Promise.all([preferences(), preferences()])
  expect(one).toBe(other)
  // The shared failure, the load that never settled and the one that worked: three calls for five
  // requests.
  expect(readAll).toHaveBeenCalledTimes(3)
})

test('what is stored is there after a restart, and clearing leaves other stores alone', async () => {
  const storage = memoryStorage()
  const store = browserKeyValueStore(section(storage, 'preferences'))
  const load = () => preferenceLoader(store, systemClock)()
  const device = section(storage, 'device')
  device.set('id', 'a1')

  const before = await load()
  await before.set('savedModalIds', ['1', '2'])
  await before.set('isSignUp', true)
  await before.remove('isSignUp')
  // Written past the store and not valid JSON: the next load must still deliver the other values.
  storage.setItem('dorv/preferences/damaged', '{')

  const after = await load()
  expect(after.texts('savedModalIds')).toEqual(['1', '2'])
  expect(after.flag('isSignUp')).toBeUndefined()
  // The key exists but holds texts, so asking for another kind finds nothing.
  expect(after.text('savedModalIds')).toBeUndefined()
  await expect(after.set('agreedTosVersionCode', NaN)).rejects.toThrow(TypeError)

  await after.clear()
  expect((await load()).keys()).toEqual([])
  expect(device.get('id')).toBe('a1')
})
