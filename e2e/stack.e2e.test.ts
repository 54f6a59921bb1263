/*
 * Checks the navigation stack in a phone browser against a small page of its own, which is built
 * and served once for all tests here. They share the server and the phone's context, but each
 * starts on a new page at the list of works. The helpers read the shared `page` when they are
 * called, so they follow whichever page is current. The tests go forward with buttons and back
 * with the phone, then look at positions, at answers handed over or at the depth in the history
 * state.
 */
import type { Page } from 'playwright-core'
import { build, preview, type PreviewServer } from 'vite'
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'

import { launchPhone, type Phone } from '../testing/browser'
import { createFinger } from './finger'

let server: PreviewServer
let phone: Phone
let page: Page

beforeAll(async () => {
  const outDir = 'dist/stack'
  const rolldownOptions = { input: 'e2e/stack/index.html' }
  await build({ logLevel: 'error', build: { outDir, rolldownOptions } })
  // With port 0 the system picks a free port, so nothing else on the machine can be in the way;
  // `resolvedUrls` tells below which one it was.
  server = await preview({ build: { outDir }, preview: { port: 0 } })
  phone = await launchPhone()
}, 60_000)

afterAll(async () => {
  await phone.context.close()
  await server.close()
})

beforeEach(async () => {
  // Before the first test there is no page to close, hence the `?.`.
  await page?.close()
  page = await phone.context.newPage()
  await page.goto(`${server.resolvedUrls?.local[0]}e2e/stack/index.html`)
})

/**
 * The whole name must match, or 'Work 2' would also find 'Work 20' to 'Work 29'.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true })
const heading = (name: string) => page.getByRole('heading', { name })
const topOf = async (name: string) => (await button(name).boundingBox())?.y

test('Back uncovers the page where it was left, also while the new one still slides in', async () => {
  await button('Work 20').scrollIntoViewIfNeeded()
  const before = await topOf('Work 20')

  // Two clicks in a row must open a single page: one Back has to be enough to take its heading
  // away.
  await button('Work 20').dblclick()
  await heading('Page of work 20').waitFor()
  await phone.goBack()
  await heading('Page of work 20').waitFor({ state: 'detached' })
  await expect.poll(() => topOf('Work 20')).toBe(before)

  await button('Work 21').click()
  // Here the new page gets time to arrive. The list beneath must then be hidden: a search by role
  // passes over hidden elements, so a count of zero does not mean that the list has left the
  // document.
  await page.waitForTimeout(600)
  expect(await button('Work 21').count()).toBe(0)
  await phone.goBack()
  await heading('Page of work 21').waitFor({ state: 'detached' })
  await expect.poll(() => topOf('Work 20')).toBe(before)
})

test('a page hands its result to the one that opened it; Back hands over nothing', async () => {
  await button('Work 1').click()
  await button('Search').click()
  await button('Choose').click()
  await page.getByText('Answer: found').waitFor()

  await button('Search').click()
  await button('Choose').waitFor()
  await phone.goBack()
  // Back ends the same wait as 'Choose' did, but without a value, which the work's page shows as
  // 'left'.
  await page.getByText('Answer: left').waitFor()
  expect(await heading('Page of work 1').isVisible()).toBe(true)
})

test('Back closes a dialog before its page, and the dialog goes with the page', async () => {
  await button('Work 1').click()
  await button('Ask').click()
  await button('Yes').click()
  await page.getByText('Answer: yes').waitFor()
  await page.getByRole('dialog').waitFor({ state: 'detached' })

  await button('Ask').click()
  await page.getByRole('dialog').waitFor()
  await phone.goBack()
  await page.getByText('Answer: closed').waitFor()
  await page.getByRole('dialog').waitFor({ state: 'detached' })

  await phone.goBack()
  await heading('Page of work 1').waitFor({ state: 'detached' })
  // One Back went to the dialog and one to its page. An entry that the dialog had left in the
  // history would show here as a greater depth.
  expect(await page.evaluate(() => history.state?.depth ?? 0)).toBe(0)
})

test('Back stays in the app when a page answers it, refuses it, or stood very deep', async () => {
  await button('Work 1').click()
  await button('Pay').click()
  await heading('Payment').waitFor()
  // The page asks, and takes the question back.
  await phone.goBackTwice()
  await button('Buy').click()
  // After 'Buy' the page's handler does nothing with a Back, so the payment must outlast all of
  // these.
  await phone.goBackTwice()
  await phone.goBackTwice()
  expect(await heading('Payment').isVisible()).toBe(true)

  await button('Done').click()
  await button('Sixty more').click()
  await heading('Page of work 60').waitFor()
  // From dozens of pages deep this leaves for another tab. The stack must still work afterwards: a
  // work, a search and two Backs have to end at the home list and not outside the app.
  await button('To the library').last().click()
  await button('Home').click()
  await button('Work 2').click()
  await button('Search').click()
  await button('Choose').waitFor()
  await phone.goBackTwice()
  expect(await button('Work 2').isVisible()).toBe(true)
})

test('each tab keeps what it held, also when a page leads to another tab', async () => {
  await button('Library').click()
  await page.getByLabel('Note').fill('later')
  await button('Home').click()
  await button('Work 30').scrollIntoViewIfNeeded()
  const before = await topOf('Work 30')

  await button('Work 30').click()
  await button('To the library').click()
  // The note lives in the state of its component alone, so finding it again shows that the tab
  // stayed mounted behind the others.
  await expect.poll(() => page.getByLabel('Note').inputValue()).toBe('later')
  await heading('Page of work 30').waitFor({ state: 'detached' })
  await expect.poll(() => page.evaluate(() => history.state?.depth ?? 0)).toBe(0)

  await button('Home').click()
  await expect.poll(() => topOf('Work 30')).toBe(before)
})

test('two quick taps open one thing, and close one', async () => {
  const tap = await createFinger(page)
  const tapTwice = (name: string) => {
    // A pause sets it apart from the taps before.
    const start = Date.now() / 1000 + 0.5
    // The times are in seconds: with a start of 100.5 the second tap falls at 100.8, on the spot
    // where the first has just opened or closed something.
    return tap(button(name), start, start + 0.3)
  }
  await button('Work 1').click()
  await button('Layers').click()
  for (const name of ['A page', 'A dialog', 'A sheet', 'The store']) {
    // Hovering waits until the button holds still and can be reached, so the taps do not begin
    // during a movement.
    await button(name).hover()
    await tapTwice(name)
    await button('Close').hover()
    await tapTwice('Close')
    await button('Close').waitFor({ state: 'detached' })
    // Had the second tap on 'Close' reached the page, it would have opened the thing again. So the
    // test waits until the button can be reached, and then looks for a new 'Close'.
    await button(name).hover()
    expect(await button('Close').count()).toBe(0)
  }
})

test('a new page takes the tap of a viewer who knows where to go next', async () => {
  const tap = await createFinger(page)
  await button('Work 1').click()
  await button('Layers').click()
  await button('A dialog').waitFor()
  const shownAt = await page.evaluate(
    () => new Promise<number>((resolve) => requestAnimationFrame(() => resolve(Date.now()))),
  )
  // The taps of the test above are 0.3 s apart too, and there the second must not count. This one
  // is not the second of a pair on one button, so it must.
  await tap(button('A dialog'), shownAt / 1000 + 0.3)
  await button('Close').waitFor()
})

test('beside a dialog that has just closed, the page takes the next tap at once', async () => {
  const tap = await createFinger(page)
  await button('Work 1').click()
  await button('Layers').click()
  await button('A dialog').click()
  await button('Close').hover()
  const start = Date.now() / 1000 + 0.5
  await tap(button('Close'), start)
  // The next tap comes 0.25 s after the first at the earliest. With a start of 10 and the dialog
  // seen gone at 10.4, it comes at 10.45, since a moment that has passed cannot be met.
  await button('Close').waitFor({ state: 'detached' })
  // A busy machine takes longer to close it.
  await tap(button('A page'), Math.max(start + 0.25, Date.now() / 1000 + 0.05))
  await button('Close').waitFor()
})
