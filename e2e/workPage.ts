import type { Page } from 'playwright-core'

export const plays = (page: Page) =>
  page.waitForFunction(() => {
    const videos = [...document.querySelectorAll('video')]
    return videos.some(({ paused, currentTime }) => !paused && currentTime > 0)
  })

/** Taps a control of the player, which has to be shown first, and may hide at any moment. */
export async function tapControl(page: Page, name: string): Promise<void> {
  const picture = page.getByRole('button', { name: '操作ボタンを表示' })
  const control = page.getByRole('button', { name, exact: true })
  for (let isDone = false; !isDone;) {
    if ((await picture.getAttribute('aria-expanded')) === 'false') await picture.press('Enter')
    isDone = await control.tap({ timeout: 2000 }).then(
      () => true,
      () => false,
    )
  }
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
  await rows.first().waitFor()
  while (!(await wanted.count())) {
    const first = Number((await rows.first().innerText()).slice(1, -1))
    await (number < first ? rows.first() : rows.last()).scrollIntoViewIfNeeded()
  }
  await wanted.tap()
}
