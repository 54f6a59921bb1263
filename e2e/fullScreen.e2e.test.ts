/*
 * Opens a work by its address and checks the player in and out of full screen. `playing` reads the
 * state of the running video from the page, and the tests poll it, as each change takes a while.
 * Controls are reached through `tapControl`. The first test follows picture and settings into the
 * next episode, the second follows Back through whatever lies over the player.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'

import { openApp } from './openApp'
import { tapControl } from './workPage'

async function openWork() {
  const { page } = await openApp({ hasAccount: true })
  // The address of the open app ends in a slash, to which the link is added. This loads the app
  // anew, with the work as its destination.
  await page.goto(`${page.url()}workdetail?workid=rainy-husband`)
  await expect.poll(() => playing(page)).toBeDefined()
  return page
}

/** What there is to see of the video that plays. */
const playing = (page: Page) =>
  page.evaluate(() => {
    const videos = [...document.querySelectorAll('video')]
    // Above 2, the browser has data beyond the present picture, so the video can go on.
    const video = videos.find(({ paused, readyState }) => !paused && readyState > 2)
    if (!video || video.currentTime === 0) return undefined
    const { currentTime: second, playbackRate: speed } = video
    // Measured by height, not by the browser's full screen, so it tells what the viewer sees.
    return { second, speed, isFull: video.clientHeight === innerHeight }
  })

test('the picture moves between full screen and page as it is, and settings hold for the next episode', async () => {
  const page = await openWork()
  await expect.poll(() => playing(page)).toMatchObject({ isFull: true })
  await page.evaluate(() => {
    const video = [...document.querySelectorAll('video')].find(({ paused }) => !paused)!
    // Leaves a trace in the title if the video is emptied or paused at any time while the size
    // changes. Polling could miss a short break. The same title afterwards proves there was none.
    for (const event of ['emptied', 'pause'])
      video.addEventListener(event, () => (document.title = `The video has ${event}`))
  })
  const title = await page.title()
  await tapControl(page, '全画面表示を終了')
  await expect.poll(() => playing(page)).toMatchObject({ isFull: false })
  await tapControl(page, '全画面表示')
  await expect.poll(() => playing(page)).toMatchObject({ isFull: true })
  expect(await page.title()).toBe(title)

  await tapControl(page, '再生速度 1.0倍')
  await tapControl(page, '字幕')
  await page.getByRole('radio', { name: '日本語' }).tap()
  const episode = () => page.getByRole('region', { name: /話/ }).getAttribute('aria-label')
  const before = await episode()
  await page.evaluate(() => {
    const video = [...document.querySelectorAll('video')].find(({ paused }) => !paused)!
    // One second before the end, so that the next episode follows by itself.
    video.currentTime = video.duration - 1
  })
  await expect.poll(episode).not.toBe(before)
  const captions = () => page.locator('.shaka-text-container').allInnerTexts()
  // Hiragana on the screen shows that the chosen subtitles came along to the new episode.
  await expect.poll(async () => (await captions()).join('')).toMatch(/[ぁ-ん]/)
  // One tap on the speed led from 1.0 to 1.3, which has to outlast the change of episode.
  await expect.poll(() => playing(page)).toMatchObject({ speed: 1.3, isFull: true })
})

test('Back closes what lies over the player, and then the work', async () => {
  const page = await openWork()
  const back = () => page.evaluate(() => history.back())
  const isFullScreen = () => page.evaluate(() => document.fullscreenElement !== null)
  for (const name of ['字幕', '画質']) {
    await tapControl(page, name)
    await page.getByRole('dialog', { name }).waitFor()
    await back()
    await page.getByRole('dialog').waitFor({ state: 'detached' })
  }
  // The card has no role of a dialog. It is open while its button says that it is expanded.
  const card = page.getByRole('button', { name: '自動購入', expanded: true })
  await tapControl(page, '自動購入')
  await card.waitFor()
  await back()
  await card.waitFor({ state: 'detached' })
  // Back has closed the card alone. Had it also ended full screen, the next steps would start from
  // another state.
  expect(await isFullScreen()).toBe(true)

  // As a phone does whose Back is spent on its own bars.
  await page.evaluate(() => document.exitFullscreen())
  await expect.poll(() => playing(page)).toMatchObject({ isFull: false })
  await tapControl(page, '全画面表示')
  await expect.poll(isFullScreen).toBe(true)
  // With nothing over the player, one Back has to close the work and end full screen together.
  await back()
  await page.locator('[data-page=workDetailPage]').waitFor({ state: 'detached' })
  await expect.poll(isFullScreen).toBe(false)
})
