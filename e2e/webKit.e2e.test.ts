/*
 * Takes a first-time viewer through the app in WebKit, from the opening panel to a work and back
 * to the home. The phone is steered with XPath and with code sent as text. Without WebKit the test
 * is skipped.
 */
import { expect, onTestFinished, test } from 'vitest'

import { hasWebKit, launchWebKit } from '../testing/webKit'
import { serveApp } from './openApp'

test.skipIf(!hasWebKit)(
  'in WebKit a new viewer swipes to a work, and Back leads home',
  async () => {
    const { address } = await serveApp()
    const phone = await launchWebKit(address)
    onTestFinished(() => phone.close())

    // A tap would miss the box while it still rises with its panel.
    await phone.tap('//input[@type="checkbox"][not(ancestor::*[contains(@class, "rising")])]')
    await phone.tap('//button[contains(., "first-time users")]')
    await phone.find('//button[@aria-label="狐の嫁入り奉行"]')
    await phone.find('//button[contains(., "Daily")][contains(., "Rank 3")]')
    // The wait for 'Rank 3' above makes sure that there are badges to measure, since `Math.min` of
    // nothing is Infinity. The code travels as text, so the doubled backslash arrives as a single
    // one.
    const narrowest = await phone.run(`
      // WebKit draws a section once more when it finds it in sight.
      await new Promise((resolve) => setTimeout(resolve, 300))
      const badges = [...document.querySelectorAll('button')]
        .filter((button) => /Rank \\d$/.test(button.textContent))
      return Math.min(...badges.map((badge) => badge.offsetWidth))`)
    expect(narrowest).toBeGreaterThan(40)
    // Scrolling the next panel into view stands in for the swipe.
    await phone.run('document.querySelector("[role=tabpanel]").nextSibling.scrollIntoView()')
    const title = 'contains(., "狐の嫁入り奉行")'
    await phone.tap(`//*[@role="tabpanel"][not(@inert)][contains(., "All Time")]//button[${title}]`)
    await phone.find('//button[@aria-label="Leave full screen"]')
    // The button hides after some seconds, which a busy machine may miss.
    await phone.run('document.querySelector("[aria-label=\'Leave full screen\']").click()')
    await phone.tap('//*[@data-page="workDetailPage"]//h1[not(@hidden)]')
    await phone.goBack()
    await phone.find('//*[@data-page="/workList"][@data-place="top"]')
  },
)
