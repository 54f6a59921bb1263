import { expect, test } from 'vitest'

import { openApp } from './openApp'

test('clip after clip plays alone, rests while the viewer is elsewhere, and leads into its drama', async () => {
  const { page } = await openApp({ hasAccount: true })
  const tab = (name: string) => page.getByRole('navigation').getByText(name).tap()
  const shown = page.locator('article:not([inert] *)')
  const title = () => shown.getAttribute('aria-label')
  const devTools = await page.context().newCDPSession(page)
  const swipe = () =>
    devTools.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 600,
      yDistance: -400,
      speed: 3000,
      gestureSourceType: 'touch',
      preventFling: false,
    })
  /** The second of each video that plays. */
  const playing = () =>
    page.evaluate(() =>
      [...document.querySelectorAll('video')]
        .filter(({ paused }) => !paused)
        .map(({ currentTime }) => currentTime),
    )
  const aClipPlays = async () => {
    await expect.poll(async () => (await playing())[0]).toBeGreaterThan(0)
    expect(await playing()).toHaveLength(1)
  }

  await tab('おすすめ')
  await aClipPlays()
  const seen = [await title()]
  for (let clip = 0; clip < 10; clip++) {
    await swipe()
    await expect.poll(title).not.toBe(seen.at(-1))
    await aClipPlays()
    seen.push(await title())
  }
  expect(new Set(seen).size).toBe(11)

  await tab('ライブラリ')
  await expect.poll(playing).toEqual([])
  await tab('おすすめ')
  await aClipPlays()

  const [second] = await playing()
  await shown.getByRole('button', { name: '本編を無料で見る' }).tap()
  const drama = page.locator('[data-page=workDetailPage]')
  await drama.waitFor()
  await expect.poll(playing).toHaveLength(1)
  await page.evaluate(() => history.back())
  await drama.waitFor({ state: 'detached' })
  await aClipPlays()
  expect(await title()).toBe(seen.at(-1))
  expect((await playing())[0]).toBeGreaterThan(second!)
})
