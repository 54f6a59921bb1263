/*
 * Checks that the five addresses made for a language, three appeal pictures and two help pages,
 * are answered by the service of the test app and differ from each other.
 */
import { expect, test } from 'vitest'

import { drawPictures } from '../../../testing/drawPictures'
import { createTestApp } from '../../../testing/testApp'
import { changeLocale } from '../../i18n/locale'
import { premiumAppealDialogTypes, type WebPageEntry } from '../../navigation/routes'
import { topPage } from '../../navigation/stack'
import { loadAppealPicture } from './appealPicture'
import { openPaymentMethodPage, openSubscriptionFaq } from './helpPages'

test.each(['ja', 'en', 'ko', 'zh'] as const)(
  'the service has the pictures and the help pages in the language %s',
  async (locale) => {
    drawPictures()
    const { app, service } = createTestApp()
    // Has to be done before the addresses are made: loadAppealPicture reads the locale when it is
    // called, which for ko gives a file name ending in _kr.
    await changeLocale(app.store, locale)
    const addresses = await Promise.all(
      premiumAppealDialogTypes.map((type) => loadAppealPicture(app, type)),
    )
    for (const openPage of [openPaymentMethodPage, openSubscriptionFaq]) {
      openPage(app)
      // Opening puts the page on top of the stack at once, so its address can be read from there.
      addresses.push((topPage(app)!.location.args as { entry: WebPageEntry }).entry.url)
    }
    const answers = await Promise.all(addresses.map((url) => service.fetch(new Request(url))))
    expect(answers.map(({ status }) => status)).toEqual([200, 200, 200, 200, 200])
    expect(new Set(addresses).size).toBe(5)
  },
)
