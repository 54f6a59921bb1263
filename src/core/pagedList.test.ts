/*
 * Runs a paged list against a back end whose rows change underneath it, and checks both what is
 * shown and which pages were fetched for that. Each test opens the list to its end and then
 * changes `stored.ids`; `read` empties the record of calls, so a check covers only those since the
 * last.
 */
import { expect, test, vi } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { pagedList } from './pagedList'

const SIZE = 3

/** A list at a back end, in numbered pages of three, as somebody sees it who has scrolled to its end. */
async function openList(ids: readonly string[]) {
  const { app } = createTestApp()
  const stored = { ids }
  const fetchPage = vi.fn(async (_: unknown, page: number = 1) => {
    const end = page * SIZE
    const items = stored.ids.slice(end - SIZE, end).map((id) => ({ id }))
    return { items, next: end < stored.ids.length ? page + 1 : undefined }
  })
  // Any age exceeds -1, so each later `ensure` reads page 1 again.
  const list = pagedList(fetchPage, { idOf: ({ id }) => id, freshFor: -1 })
  await list.ensure(app)
  for (let read = SIZE; read < ids.length; read += SIZE) await list.more(app)
  fetchPage.mockClear()
  const asked = () => fetchPage.mock.calls.length
  return {
    app,
    stored,
    list,
    /** Rests with these rows on the screen. */
    async look(first: number, last: number) {
      // One `show` reads at most one page, so this repeats until a pass adds no call.
      for (let before = -1; before < asked();) {
        before = asked()
        await list.show(app, first, last)
      }
    },
    shown: () =>
      app.store
        .get(list.atom)
        .data!.items.map(({ id }) => id)
        .join(''),
    /** The pages that were asked for since. */
    read: () => fetchPage.mock.calls.splice(0).map(([, page = 1]) => page),
  }
}

test('who comes back to a list costs one call, and more only for what has changed and is in view', async () => {
  const { app, stored, list, look, shown, read } = await openList([...'abcdefghijk'])
  expect(shown()).toBe('abcdefghijk')
  await list.ensure(app)
  await look(6, 8)
  expect(read()).toEqual([1])

  // One from the middle was watched again, one was added, and one is gone.
  stored.ids = [...'hXabcdefijk']
  await list.ensure(app)
  // Page 1 is now hXa, so b and c move on to page 2. The g stays until page 3 is read, and the
  // second h is skipped.
  expect(shown()).toBe('hXabcdefgijk')
  expect(read()).toEqual([1])
  // These rows are g, i and j: page 3 comes back as efi, which drops g, and then j needs page 4.
  await look(8, 10)
  expect(shown()).toBe('hXabcdefijk')
  expect(read()).toEqual([3, 4])
  await look(0, 10)
  expect(read()).toEqual([2])
})

test('a removal leaves no gap before the next page', async () => {
  const { app, stored, list, look, shown, read } = await openList([...'abcdefg'])
  await list.refresh(app)
  expect(read()).toEqual([1, 2, 3])
  stored.ids = [...'acdefghi']
  // The six rows left refill two pages, acd and efg; the last counts as old and is read again
  // before page 3.
  list.remove(app, ({ id }) => id === 'b')
  expect(shown()).toBe('acdefg')
  await look(0, 6)
  await list.more(app)
  expect(shown()).toBe('acdefghi')
})

test('what follows a page that was removed as a whole moves up', async () => {
  const { app, stored, list, look, shown, read } = await openList([...'abcdefghijkl'])
  stored.ids = [...'abcghijkl']
  list.remove(app, ({ id }) => 'def'.includes(id))
  expect(shown()).toBe('abcghijkl')
  await list.more(app)
  await look(0, 8)
  expect(shown()).toBe('abcghijkl')
  // The rows now fill three pages, so `more` rereads the third and finds the end there.
  expect(read()).toEqual([3])
})
