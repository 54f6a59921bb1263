/*
 * Drives the search page through a Japanese input method, then through a trip to a work and back.
 * The first half speaks to the browser over the DevTools protocol to hold a composition open; the
 * second half needs the result list that the first has brought up.
 */
import { expect, test } from 'vitest'

import { openApp } from './openApp'

test('a search in Japanese begins with the search key, and Back finds its list as it was', async () => {
  const { page } = await openApp({ hasAccount: true })
  await page.getByRole('button', { name: '検索' }).click()
  const search = page.locator('[data-page="/search"]')
  const field = search.getByRole('searchbox')
  const results = search.getByRole('heading', { name: '検索結果' })
  await field.click()

  const devTools = await page.context().newCDPSession(page)
  const composed = { selectionStart: 2, selectionEnd: 2 }
  await devTools.send('Input.imeSetComposition', { text: 'こい', ...composed })
  // What a keyboard sends for the Enter that ends a conversion.
  const key = { type: 'rawKeyDown', key: 'Enter', code: 'Enter' } as const
  // This Enter belongs to the conversion, so it must not start a search: the count of zero below
  // checks that, and the plain Enter after it searches.
  await devTools.send('Input.dispatchKeyEvent', { ...key, windowsVirtualKeyCode: 229 })
  await devTools.send('Input.insertText', { text: '恋' })
  expect(await field.inputValue()).toBe('恋')
  expect(await results.count()).toBe(0)
  await field.press('Enter')
  await results.waitFor()
  expect(await field.evaluate((element) => element === document.activeElement)).toBe(false)

  const works = search.getByRole('listitem')
  expect(await works.count()).toBe(12)
  await search.getByRole('button', { name: 'もっと見る' }).click()
  await expect.poll(() => works.count()).toBeGreaterThan(12)
  await works.last().scrollIntoViewIfNeeded()
  // Taken from the last row of the longer list: if Back restored the first twelve alone, another
  // row would be last and its box would differ.
  const place = await works.last().boundingBox()
  await works.last().click()
  await page.locator('[data-page=workDetailPage]').waitFor()
  await page.evaluate(() => history.back())
  await expect.poll(() => works.last().boundingBox()).toEqual(place)
})
