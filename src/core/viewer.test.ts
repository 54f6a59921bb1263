import { expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import type { App } from './app'
import { loadable } from './loadable'
import { pagedList } from './pagedList'

const answers: ((value: string) => void)[] = []
const ask = () => new Promise<string>((resolve) => answers.push(resolve))

test('what belongs to a viewer is gone for the next one, whom no late answer reaches', async () => {
  const { app } = createTestApp()
  const coins = loadable(ask, { ofViewer: true })
  const loadedAhead = coins.load(app)
  await app.platform.authentication.signInAnonymously()
  answers.pop()!('100')
  await loadedAhead
  expect(app.store.get(coins.atom).data).toBe('100')

  const late = coins.refresh(app)
  await app.platform.authentication.signOut()
  expect(app.store.get(coins.atom).data).toBe('100')
  await app.platform.authentication.signInAnonymously()
  expect(app.store.get(coins.atom)).toEqual({ state: 'idle' })
  answers.pop()!('7')
  await late
  expect(app.store.get(coins.atom)).toEqual({ state: 'idle' })
})

test('pages follow one another, and one that arrives after a refresh is dropped', async () => {
  const { app } = createTestApp()
  let hasFailed = false
  let isSlow = false
  let release = () => {}
  const held = new Promise<void>((resolve) => (release = resolve))
  const fetchPage = async (_app: App, page = 0) => {
    if (page === 1 && !hasFailed) {
      hasFailed = true
      throw new Error('no connection')
    }
    if (isSlow && page > 0) await held
    return { items: [page * 2, page * 2 + 1, page * 2 + 2], next: page < 2 ? page + 1 : undefined }
  }
  const list = pagedList(fetchPage, { idOf: (item) => item })
  const shown = () => app.store.get(list.atom).data!
  await list.ensure(app)
  await list.more(app)
  expect(shown()).toMatchObject({ items: [0, 1, 2], hasMore: true, moreError: expect.any(Error) })
  await Promise.all([list.more(app), list.more(app)])
  expect(shown()).toEqual({ items: [0, 1, 2, 3, 4], hasMore: true, isLoadingMore: false })

  isSlow = true
  const late = list.more(app)
  await list.refresh(app)
  release()
  await late
  expect(shown()).toMatchObject({ items: [0, 1, 2], isLoadingMore: false })
})
