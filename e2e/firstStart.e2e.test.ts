/*
 * Checks what stands between opening the app and its home: consent, the profile asked for in
 * Korea, revised terms, and files that fail to load. Each test opens an app of its own and ends at
 * the home, save the last, which is content with the first page. Faults are made in the browser,
 * by going offline, by changing the storage or by answering a request in the app's stead.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'

import { openApp } from './openApp'

const atHome = (page: Page) => page.locator('[data-page="/workList"]').waitFor()

test('in Japan two taps lead to the home, and later starts begin there', async () => {
  const { page } = await openApp()
  const start = page.getByRole('button', { name: '初めての方はこちら' })
  await start.waitFor()
  expect(await start.isDisabled()).toBe(true)

  await page.getByRole('checkbox').check()
  // The second click must not disturb the step that the first began.
  await start.dblclick()
  await atHome(page)
  await page.reload()
  await atHome(page)
})

test('in Korea gender and birthday come first, and survive a lost connection', async () => {
  const { page } = await openApp({ country: 'KR', locale: 'ko-KR' })
  const start = page.getByRole('button', { name: '처음이신가요? 시작하기' })
  await page.getByRole('checkbox').check()
  await start.click()

  await page.getByRole('radio', { name: '여성' }).click()
  await page.getByLabel('년').click()
  // Typed in one go from the field of the year: 2001, 2 and 29. That year had no 29 February, so
  // the alert comes. Backspace leaves 2001, 2 and 2, a valid day.
  await page.keyboard.type('2001229')
  await page.getByRole('alert').getByText('생년월일이 유효하지 않습니다.').waitFor()
  expect(await start.isDisabled()).toBe(true)
  await page.keyboard.press('Backspace')

  await page.context().setOffline(true)
  await start.click()
  await page.getByRole('status').getByText('프로필').waitFor()
  await page.context().setOffline(false)
  // Nothing is filled in again. The same button has to work with what was entered before the
  // connection was lost.
  await start.click()
  await atHome(page)
})

test('revised terms hold a viewer up until they are agreed to', async () => {
  const { page } = await openApp()
  await page.getByRole('checkbox').check()
  await page.getByRole('button', { name: '初めての方はこちら' }).click()
  await atHome(page)
  // Puts the agreement back to an older version. The reload is needed for the app to start with
  // it.
  await page.evaluate(() => localStorage.setItem('dorv/preferences/agreedTosVersionCode', '0'))
  await page.reload()

  const read = page.getByRole('button', { name: '利用規約を確認する' })
  const agree = page.getByRole('button', { name: '利用規約に同意する' })
  await read.click()
  await agree.waitFor()
  // Leaving the terms by Back is no agreement, so the button to read them must still be there.
  await page.evaluate(() => history.back())
  await agree.waitFor({ state: 'detached' })
  await read.click()
  await agree.click()
  await atHome(page)
})

test('after a file that came in part, "Retry" starts the app', async () => {
  const { page } = await openApp({ hasAccount: true, locale: 'en-US' })
  // A lone bracket is no valid script, so the import fails though the answer itself is fine. It
  // happens once, and "Retry" gets the real file.
  await page.route(
    '**/assets/home-*.js',
    (route) => route.fulfill({ body: '(', contentType: 'text/javascript' }),
    { times: 1 },
  )
  await page.reload()
  await page.getByRole('button', { name: 'Retry' }).click()
  await atHome(page)
})

test('when its first styles are lost on their way, the app starts anew', async () => {
  const { page } = await openApp()
  await page.route('**/assets/base-*.css', (route) => route.abort(), { times: 1 })
  await page.reload()
  // No button is pressed here: the app has to recover by itself from the one lost request.
  await page.getByRole('checkbox').check()
})
