import type { Locator, Page } from 'playwright-core'

export const plays = (page: Page) =>
  page.waitForFunction(() => {
    const videos = [...document.querySelectorAll('video')]
    return videos.some(({ paused, currentTime }) => !paused && currentTime > 0)
  })

/** At which second the film of the open work plays; 0 while it does not. The home plays previews. */
export const second = (page: Page) =>
  page.evaluate(() => {
    const films = [
      ...document.querySelectorAll<HTMLVideoElement>('[data-page=workDetailPage] video'),
    ]
    return films.find(({ paused, readyState }) => !paused && readyState > 2)?.currentTime ?? 0
  })

/** Taps a control of the player, once a key has brought them: else they might hide at any moment. */
export async function tapControl(page: Page, name: string): Promise<void> {
  const picture = page.getByRole('button', { name: '操作ボタンを表示' })
  await picture.press('Enter')
  if ((await picture.getAttribute('aria-expanded')) === 'false') await picture.press('Enter')
  await page.getByRole('button', { name, exact: true }).tap()
}

/** A work fills the screen at first; its page lies behind. */
export async function leaveFullScreen(page: Page): Promise<void> {
  await plays(page)
  await tapControl(page, '全画面表示を終了')
}

/** Picks an episode from the list of all, which draws only those around the ones on screen. */
export async function pickEpisode(page: Page, number: number): Promise<void> {
  await page.getByRole('button', { name: /^全\d+エピソードを見る$/ }).tap()
  const rows = page.getByRole('dialog').getByText(/^第\d+話$/)
  const wanted = page.getByRole('dialog').getByText(`第${number}話`, { exact: true })
  // Rows move until they are measured: one that was there may have gone again.
  const comeIntoView = (row: Locator) =>
    row.scrollIntoViewIfNeeded({ timeout: 2000 }).then(
      () => true,
      () => false,
    )
  await rows.first().waitFor()
  while (!(await wanted.count()) || !(await comeIntoView(wanted))) {
    const first = Number((await rows.first().innerText()).slice(1, -1))
    await comeIntoView(number < first ? rows.first() : rows.last())
  }
  // A tap would come in the very moment in which the list settles, and miss the row.
  await wanted.locator('xpath=ancestor::button').press('Enter')
}
