/*
 * Checks what survives a change of viewer, in memory and on the phone, and how a paged list grows
 * and refreshes. The tests hold answers back and release them by hand, so that a late one arrives
 * exactly after the sign-in or refresh that outdates it.
 */
import { expect, test, vi } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { settle } from '../../testing/testClock'
import { memoryStorage } from '../platform/browser/storage'
import type { App } from './app'
import { kept, keptEach } from './kept'
import { loadable } from './loadable'
import { pagedList } from './pagedList'

/**
 * Each call of `ask` leaves its resolver here, and `pop` answers the newest.
 */
const answers: ((value: string) => void)[] = []
const ask = () => new Promise<string>((resolve) => answers.push(resolve))

test('what belongs to a viewer is gone for the next one, whom no late answer reaches', async () => {
  const { app } = createTestApp()
  const coins = loadable(ask, { ofViewer: true })
  // Nobody is signed in yet. The first viewer doesn't raise the turn, so what was asked for before
  // the sign-in still counts.
  const loadedAhead = coins.load(app)
  await app.platform.authentication.signInAnonymously()
  answers.pop()!('100')
  await loadedAhead
  expect(app.store.get(coins.atom).data).toBe('100')

  const late = coins.refresh(app)
  await app.platform.authentication.signOut()
  // A sign-out reports no user, which leaves the turn alone: 100 stays until the next sign-in.
  expect(app.store.get(coins.atom).data).toBe('100')
  await app.platform.authentication.signInAnonymously()
  expect(app.store.get(coins.atom)).toEqual({ state: 'idle' })
  answers.pop()!('7')
  await late
  expect(app.store.get(coins.atom)).toEqual({ state: 'idle' })
})

test('what the phone keeps for a viewer goes when another one signs in, whoever declares it', async () => {
  const storage = memoryStorage()
  const first = createTestApp({ storage })
  const { service } = first
  await first.app.platform.authentication.signInAnonymously()
  await keptEach('position_', 'number', { ofViewer: true }).of('e1').write(first.app, 33)
  await kept('shownIds', 'texts').write(first.app, ['1'])

  // In another run nothing declares the position.
  vi.resetModules()
  // Fresh modules know none of the keys declared above, while the same service and storage carry
  // over the viewer and the stored values.
  const later = await import('../../testing/testApp')
  const { app } = later.createTestApp({ service, storage })
  const keys = async () => (await app.preferences()).keys()
  await settle()
  expect(await keys()).toContain('position_e1')
  await app.platform.authentication.signInAnonymously()
  await settle()
  expect(await keys()).not.toContain('position_e1')
  expect(await kept('shownIds', 'texts').read(app)).toEqual(['1'])
})

test('pages follow one another, and a refresh keeps the length of the list', async () => {
  const { app } = createTestApp()
  let first = 0
  let answer = async () => {}
  const fetchPage = async (_app: App, page = 0) => {
    // Neighbouring pages share an item: page 0 is 0, 1, 2 and page 1 is 2, 3, 4. The list shows 2
    // once, by `idOf`.
    const start = first + page * 2
    await answer()
    return { items: [start, start + 1, start + 2], next: page < 3 ? page + 1 : undefined }
  }
  const list = pagedList(fetchPage, { idOf: (item) => item })
  const shown = () => app.store.get(list.atom).data!
  await list.ensure(app)
  answer = () => Promise.reject(new Error('no connection'))
  await list.more(app)
  expect(shown()).toMatchObject({ items: [0, 1, 2], hasMore: true, moreError: expect.any(Error) })
  answer = async () => {}
  // Two calls at once add one page: the list ends at 4, not at 6.
  await Promise.all([list.more(app), list.more(app)])
  expect(shown()).toEqual({ items: [0, 1, 2, 3, 4], hasMore: true, isLoadingMore: false })

  // One more comes from the old list, while a refresh finds that everything has moved.
  let release = () => {}
  const blocked = new Promise<void>((resolve) => (release = resolve))
  answer = () => blocked
  const late = list.more(app)
  // Lets the call reach `fetchPage` while `first` is still 0: its page is fixed as 4, 5, 6 before
  // it blocks.
  await settle()
  answer = async () => {}
  first = 10
  const refreshing = list.refresh(app)
  expect(shown().items).toEqual([0, 1, 2, 3, 4])
  await refreshing
  expect(shown().items).toEqual([10, 11, 12, 13, 14])
  release()
  await late
  // The blocked page is not in the list; the items after 14 come from page 2 of the moved list,
  // 14, 15, 16.
  expect(shown()).toMatchObject({ items: [10, 11, 12, 13, 14, 15, 16], isLoadingMore: false })
})
