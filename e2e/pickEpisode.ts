import type { Page } from 'playwright-core'

/** Picks an episode from the list of all, which draws only those around the ones on screen. */
export async function pickEpisode(page: Page, number: number): Promise<void> {
  await page.getByRole('button', { name: /^全\d+エピソードを見る$/ }).tap()
  const rows = page.getByRole('dialog').getByText(/^第\d+話$/)
  const wanted = page.getByRole('dialog').getByText(`第${number}話`, { exact: true })
  while (!(await wanted.count())) {
    const first = Number((await rows.first().innerText()).slice(1, -1))
    await (number < first ? rows.first() : rows.last()).scrollIntoViewIfNeeded()
  }
  await wanted.tap()
}
