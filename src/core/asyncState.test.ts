/*
 * Checks how loads, requests, busy work and detached promises behave when they overlap or fail.
 * The tests share one app and so one store, but each makes its own state and leaves no trace in
 * the next. Deferred promises let a test choose the order in which answers arrive, and a spy in
 * place of the crash reports shows what is reported.
 */
import { expect, test, vi } from 'vitest'

import type { Platform } from '../platform/platform'
import { PlatformError } from '../platform/platformError'
import { createApp } from './app'
import { AppError } from './appError'
import { busy } from './busy'
import { systemClock } from './clock'
import { detach } from './detach'
import { createEnvironment } from './environment'
import { loadable } from './loadable'
import { createLogger } from './logger'
import { requests } from './requests'
import { readSettings } from './settings'

/**
 * Shared by the whole file, so a test that counts its calls has to clear it first.
 */
const record = vi.fn(async () => {})
const platform = { crashReports: { record } } as unknown as Platform
const app = createApp(platform, createEnvironment(readSettings({}), ''), {
  logger: createLogger(systemClock, () => {}),
})

/**
 * A promise settled from outside. The executor runs at once, so `settle` is filled before it is
 * spread into the result.
 */
function deferred<T>() {
  let settle!: { resolve: (value: T) => void; reject: (error: unknown) => void }
  const promise = new Promise<T>((resolve, reject) => (settle = { resolve, reject }))
  return { promise, ...settle }
}

test('of two loads only the one that began last is shown, whatever arrives first', async () => {
  const answers = { old: deferred<string>(), new: deferred<string>() }
  const state = loadable((_app, which: 'old' | 'new') => answers[which].promise)
  const first = state.load(app, 'old')
  const second = state.load(app, 'new')
  answers.new.resolve('new')
  await second
  // The older load fails after the newer has answered, and the error must not replace 'new'.
  // Awaiting `first` also shows that a failed load does not reject.
  answers.old.reject(new Error('late'))
  await first
  expect(app.store.get(state.atom)).toEqual({ state: 'data', data: 'new' })
})

test('of two answers to the same question the newest stays, and none is lost to a failure', async () => {
  const answers = [deferred<string>(), deferred<string>(), deferred<string>()]
  let asked = 0
  // The counter gives the refreshes their answers in the order in which they began: the first gets
  // answers[0].
  const state = loadable(() => answers[asked++]!.promise)
  const loads = answers.map(() => state.refresh(app))
  answers[0]!.resolve('first')
  await loads[0]
  // The first answer is shown already, but two younger refreshes are still open, hence 'loading'.
  expect(app.store.get(state.atom)).toEqual({ state: 'loading', data: 'first' })
  // The newest fails: 'first' stays and no error is shown.
  answers[2]!.reject(new Error('cut'))
  await loads[2]
  expect(app.store.get(state.atom)).toEqual({ state: 'data', data: 'first' })
  // It began after the first, so its answer still counts although the third has ended.
  answers[1]!.resolve('second')
  await loads[1]
  expect(app.store.get(state.atom)).toEqual({ state: 'data', data: 'second' })
})

test('an older answer to the same question never replaces a newer one', async () => {
  const answers = [deferred<string>(), deferred<string>()]
  let asked = 0
  const state = loadable(() => answers[asked++]!.promise)
  const loads = answers.map(() => state.refresh(app))
  // Settles the newer one, index 1, before the older, index 0.
  for (const turn of [1, 0]) {
    answers[turn]!.resolve(turn ? 'newer' : 'older')
    await loads[turn]
  }
  expect(app.store.get(state.atom)).toEqual({ state: 'data', data: 'newer' })
})

test('a failed load is reported and retried with its arguments, a refresh keeps what is shown', async () => {
  let fails = true
  const state = loadable(async (_app, id: string) => {
    if (fails) throw new Error('no connection')
    return id
  })
  record.mockClear()
  await state.load(app, '7')
  expect(app.store.get(state.atom).state).toBe('error')
  expect(record).toHaveBeenCalledOnce()
  fails = false
  await state.retry(app)
  expect(app.store.get(state.atom).data).toBe('7')

  const refreshing = state.refresh(app, '8')
  expect(app.store.get(state.atom)).toMatchObject({ state: 'loading', data: '7' })
  // Set while the refresh for '8' is under way: its answer comes later and is dropped.
  state.set(app, 'edited')
  await refreshing
  expect(app.store.get(state.atom).data).toBe('edited')
})

test('equal requests are two, and each is taken once', () => {
  const toasts = requests<string>()
  toasts.add(app, 'saved')
  toasts.add(app, 'saved')
  const [first, second] = app.store.get(toasts.atom)
  // Taking `first` again gives false and does not take `second`, though both hold the same text.
  expect([toasts.take(app, first!), toasts.take(app, first!), toasts.take(app, second!)]).toEqual([
    true,
    false,
    true,
  ])
  expect(app.store.get(toasts.atom)).toEqual([])
})

test('busy work runs once at a time and frees the flag when it fails', async () => {
  const signingUp = busy()
  const work = vi.fn(() => Promise.reject(new Error('cut')))
  const first = signingUp.run(app, work)
  // `run` raises the flag before it first waits, so this call finds it set and returns undefined
  // without calling `work`.
  await expect(signingUp.run(app, work)).resolves.toBeUndefined()
  await expect(first).rejects.toThrow('cut')
  expect(work).toHaveBeenCalledTimes(1)
  expect(app.store.get(signingUp.atom)).toBe(false)
})

// The two PlatformError rows differ only in their code, which decides whether one is reported.
test.each([
  { error: new Error('broken'), reported: true },
  { error: new AppError('Timeout', { cause: 'slow' }), reported: false },
  { error: new PlatformError('VideoError', 'codec'), reported: false },
  { error: new PlatformError('Other', 'codec'), reported: true },
])('what nobody awaits is logged, and reported unless handled elsewhere: $error', async (row) => {
  record.mockClear()
  detach(app, 'Something', Promise.reject(row.error))
  // `detach` returns nothing to await, so the log is polled. It logs just before it reports,
  // without a pause between, so the calls can be counted as soon as the entry is there.
  await vi.waitFor(() => expect(app.logger.history().at(-1)?.error).toBe(row.error))
  expect(record).toHaveBeenCalledTimes(row.reported ? 1 : 0)
})
