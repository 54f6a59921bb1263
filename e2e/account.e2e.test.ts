/*
 * Follows a viewer's account through a real browser, from a purchase and the linking of a login to
 * revised terms and deletion. The tests find elements by the names and texts a viewer sees, so a
 * changed wording breaks them. What the phone remembers is in localStorage, which the windows of
 * one browser context share: the first test uses that for a second window and empties it to stand
 * for a new phone. Steps build on the ones before, since each test is one long visit.
 */
import type { Page } from 'playwright-core'
import { expect, onTestFinished, test } from 'vitest'

import { agreedTosVersion } from '../src/features/account/accountMarks'
import { launchPhone } from '../testing/browser'
import { storageOfViewer } from '../testing/viewer'
import { openApp, serveApp } from './openApp'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

/**
 * Expects the login's first page to be open already. Both ways there, linking and the change of
 * phone, go through here with one address, so the second visit finds the account of the first.
 */
async function chooseLogin(page: Page) {
  await button(page, 'Googleアカウントで連携').tap()
  await page.getByLabel('メールアドレス').fill('rin@example.com')
  // The change of phone has just tapped a button of this name, which may still lie below. The last
  // in the document is the login's own, and a locator that matches two would throw.
  await button(page, '次へ').last().tap()
}

test('coins follow their owner to another phone, and each window shows who is there', async () => {
  // Else a pop-up might come over the home between two taps.
  const noPopups = { at: '/v1/modals', answer: { status: 200, body: { modals: [] } } }
  const { page } = await openApp({ prepare: ({ controls }) => controls.fail(noPopups) })
  await page.getByRole('checkbox').check()
  await button(page, '初めての方はこちら').tap()
  await button(page, /マイページ/).tap()
  await button(page, 'コイン購入').tap()
  await button(page, /160/).tap()
  await button(page, '購入する').tap()
  await page.getByText('コインを購入しました').waitFor()
  // A plain string would match any name that contains it. The anchors leave out longer names.
  await button(page, /^戻る$/).tap()
  await button(page, 'アカウント管理').tap()
  // A page of the same context shares the storage, and so the viewer, with the first.
  const otherWindow = await page.context().newPage()
  await otherWindow.goto(page.url())
  await button(otherWindow, /マイページ/).tap()
  await button(otherWindow, 'アカウント管理').tap()
  await button(otherWindow, 'アカウント連携').waitFor()
  await page.bringToFront()
  await button(page, 'アカウント連携').tap()
  await chooseLogin(page)
  await page.getByText('rin@example.com').waitFor()
  await otherWindow.getByText('rin@example.com').waitFor()

  // Nothing is left of the first phone.
  await page.evaluate(() => localStorage.clear())
  // The browser reports a change of storage to the other windows, not to the one that made it. So
  // this window returns to the start by itself, while the first needs the reload below.
  await otherWindow.getByRole('checkbox').waitFor()
  await page.reload()
  await page.getByRole('checkbox').check()
  await button(page, /機種変更の方はこちら/).tap()
  await button(page, '次へ').tap()
  await chooseLogin(page)
  await button(page, /マイページ/).tap()
  // The purchase was made before the storage was emptied. The balance can come back only through
  // the login.
  await expect.poll(() => page.locator('[data-page="/mypage"]').innerText()).toContain('120')
})

test('the notice of revised terms goes when the viewer agrees, not by Back', async () => {
  const { service, address } = await serveApp()
  const { context, goBackTwice } = await launchPhone()
  onTestFinished(() => context.close())
  // The script runs before the app's own in every document this context opens. The version -1
  // stands for terms agreed to long ago, so the notice appears at the first start.
  await context.addInitScript(
    (kept) => Object.assign(localStorage, kept),
    await storageOfViewer(service, (app) => agreedTosVersion.write(app, -1)),
  )
  const page = await context.newPage()
  await page.goto(address)

  await page.getByText('We have revised the terms of service').click()
  await goBackTwice()
  await button(page, 'Check the terms of service').click()
  await button(page, 'Agree to the terms').waitFor()
  // Back may close the terms but not the notice below them, whose button has to be there again for
  // the next line.
  await goBackTwice()
  await button(page, 'Check the terms of service').click()
  await button(page, 'Agree to the terms').click()
  await page.locator('[data-page="/workList"]').waitFor()
})

test('a deleted account leaves nothing behind, also when the pages below it close', async () => {
  const { page } = await openApp({ hasAccount: true })
  await button(page, /マイページ/).tap()
  await button(page, 'アカウント管理').tap()
  await button(page, 'アカウント削除').tap()
  // The first round cancels and has to leave the account as it was, or the second would find no
  // button. Waiting until the dialog is gone keeps its button of the same name from matching too.
  for (const choice of ['キャンセル', '削除する']) {
    await button(page, '削除する').tap()
    await page.getByRole('dialog').getByRole('button', { name: choice }).tap()
    await page.getByRole('dialog').waitFor({ state: 'detached' })
  }
  await page.getByText('アカウント削除が完了しました').waitFor()
  const kept = () =>
    page.evaluate(() => Object.keys(localStorage).filter((key) => /preferences|session/.test(key)))
  await expect.poll(kept).toEqual([])
  // The poll above is content with one empty moment. A page that writes its state while it closes
  // would do so after that, hence a second look.
  await page.waitForTimeout(1000)
  expect(await kept()).toEqual([])
})
