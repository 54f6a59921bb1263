/*
 * Checks that the badge on my page agrees with the unread news, both when items are marked here
 * and when they were marked elsewhere. `openNews` loads a list for a fresh viewer, and its helpers
 * read the store anew at each call.
 */
import { expect, test } from 'vitest'

import { createViewer } from '../../../testing/viewer'
import { currentUserAtom } from '../../core/currentUser'
import { NewsRemoteDataSource } from '../../net/sources/news'
import { createNewsList, isRead, markNewsRead } from './newsList'

async function openNews() {
  const viewer = await createViewer()
  const { app } = viewer
  const list = createNewsList()
  await list.ensure(app)
  return {
    ...viewer,
    list,
    unread: () => app.store.get(list.atom).data!.filter((item) => !isRead(item)),
    hasBadge: () => app.store.get(currentUserAtom)!.hasNewsBadge,
  }
}

test('the mark of unread news goes with the last one, and one that was not marked stays unread', async () => {
  const { app, controls, list, unread, hasBadge } = await openNews()
  const [first, ...others] = unread()
  // Only the first request is cut. `markNewsRead` changes the list after its request succeeds, so
  // the item stays unread and can be marked again at the end.
  controls.fail({ at: `/v1/news/${first!.id}/read`, answer: 'cut', times: 1 })
  await expect(markNewsRead(app, list, first!)).rejects.toThrow()
  await Promise.all(others.map((item) => markNewsRead(app, list, item)))
  expect(unread()).toEqual([first])
  expect(hasBadge()).toBe(true)

  await markNewsRead(app, list, first!)
  expect(unread()).toEqual([])
  expect(hasBadge()).toBe(false)
})

test('news that was read on another phone takes the mark away when the list is opened', async () => {
  const { app, unread, hasBadge } = await openNews()
  // Goes straight to the back end, past the list, so the store learns nothing and the badge stays
  // until a new list is loaded.
  for (const { id } of unread()) await NewsRemoteDataSource.postNewsIdRead(app, { newsId: id })
  expect(hasBadge()).toBe(true)
  await createNewsList().ensure(app)
  expect(hasBadge()).toBe(false)
})
