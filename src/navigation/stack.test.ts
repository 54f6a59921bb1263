/*
 * Drives the page stack through its own functions and checks two things: which entries remain,
 * lowest first, and what the promises of the closed ones settle with. The tests start from a fresh
 * app with the work list lowest, open pages and dialogs above it, then close or replace them. An
 * entry's id, read with `topPage` right after opening, is the handle for later calls, so it must
 * be taken before anything else opens.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import type { App } from '../core/app'
import { systemStatusAtom } from '../core/systemStatus'
import { startNavigationLog } from './navigationLog'
import {
  myPageLocation,
  purchaseCoinLocation,
  searchLocation,
  workDetailLocation,
  workListLocation,
} from './routes'
import {
  close,
  go,
  goBack,
  interceptBack,
  openOverlay,
  pop,
  push,
  replace,
  stackAtom,
  topPage,
} from './stack'

function atHome() {
  const { app } = createTestApp()
  go(app, workListLocation())
  return app
}

const names = (app: App) => app.store.get(stackAtom).map(({ name }) => name)
const openDialog = (app: App, name: string, dismissible?: boolean) =>
  openOverlay<string>(app, { name, dismissible, render: () => null })

test.each([
  ['another navigation', (app: App) => go(app, myPageLocation())],
  [
    'a page in its place',
    (app: App) => void replace(app, searchLocation(), { page: topPage(app)!.id }),
  ],
  ['Back', goBack],
  ['the end of the service', (app: App) => endService(app)],
])('a page and its dialog settle when %s closes them', async (_, leave) => {
  const app = atHome()
  const page = push(app, purchaseCoinLocation())
  const dialog = openDialog(app, 'question')
  leave(app)
  await expect(dialog.result).resolves.toBeUndefined()
  // Back closes only the dialog, so the page needs a second call; the other ways remove both at
  // once.
  if (names(app).includes('/purchase-coin')) leave(app)
  await expect(page).resolves.toBeUndefined()
})

function endService(app: App) {
  app.store.set(systemStatusAtom, { status: 'maintenance' })
  // The new status alone leaves the stack as it is; it is `push` that looks at it and, when sent
  // elsewhere, ends in `go`, which clears the stack.
  void push(app, searchLocation())
}

test('a page can be closed from below others; its own dialogs go along', async () => {
  const app = atHome()
  const page = push(app, purchaseCoinLocation())
  const { id } = topPage(app)!
  openDialog(app, 'sheet')
  void push(app, searchLocation())
  openDialog(app, 'menu')
  // The cut runs from the page up to the next page: of work list, coins, sheet, search, menu it
  // takes coins and sheet.
  close(app, id, 'targetCoinReached')
  expect(names(app)).toEqual(['/workList', '/search', 'menu'])
  await expect(page).resolves.toBe('targetCoinReached')
})

test('Back leaves a dialog that must be answered, and a page that steps back by itself', () => {
  const app = atHome()
  void push(app, searchLocation())
  const { id } = topPage(app)!
  const { close: answer } = openDialog(app, 'terms', false)
  goBack(app)
  expect(names(app)).toEqual(['/workList', '/search', 'terms'])
  answer()

  let steps = 0
  // Bound to one id, it counts only while that page is uppermost.
  const stop = interceptBack(app, id, () => (steps += 1))
  goBack(app)
  expect([steps, names(app)]).toEqual([1, ['/workList', '/search']])
  stop()
  const release = interceptBack(app, 'all', () => {})
  goBack(app)
  expect(names(app)).toEqual(['/workList', '/search'])
  release()
  goBack(app)
  // Only the lowest page is left by now, so this Back changes nothing.
  goBack(app)
  close(app, topPage(app)!.id)
  expect([pop(app), names(app)]).toEqual([false, ['/workList']])
})

test('a page takes the place of the one that is named, and of no other once that is closed', async () => {
  const app = atHome()
  void push(app, purchaseCoinLocation())
  const { id: page } = topPage(app)!
  void push(app, searchLocation())
  // The new page gets an id halfway between its neighbours, 2.5 for 2 and 3, so `page` is no
  // longer open afterwards.
  void replace(app, workDetailLocation({ workId: '1' }), { page })
  expect(names(app)).toEqual(['/workList', 'workDetailPage', '/search'])
  await replace(app, purchaseCoinLocation(), { page })
  expect(names(app)).toEqual(['/workList', 'workDetailPage', '/search'])
})

test('a double tap opens one page', async () => {
  const app = atHome()
  // The second push finds the same location on top within 500 ms and returns the first one's
  // promise, so one `pop` settles both.
  const taps = [1, 2].map(() => push(app, workDetailLocation({ workId: '1' })))
  expect(names(app)).toEqual(['/workList', 'workDetailPage'])
  pop(app)
  await expect(Promise.all(taps)).resolves.toEqual([undefined, undefined])
})

test('the crash reports tell the way through the pages', () => {
  const app = atHome()
  startNavigationLog(app)
  // A second start must not double the entries.
  startNavigationLog(app)
  go(app, myPageLocation())
  void push(app, searchLocation())
  void push(app, workDetailLocation({ workId: '1' }))
  // Two pages close here, yet one POP is expected, from the uppermost to the one now shown.
  go(app, workListLocation())
  expect(app.platform.journal.entries('crashReports').map(({ data }) => data)).toEqual([
    'PUSH: /mypage -> /search',
    'PUSH: /search -> workDetailPage',
    'POP: workDetailPage -> /workList',
  ])
})
