// @vitest-environment happy-dom
import { expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { bindPages, page } from '../../navigation/pages'
import { workListLocation } from '../../navigation/routes'
import { go, topPage } from '../../navigation/stack'
import { toolPage } from '../kit/openTool'
import { watchForInspector } from './watchForInspector'

/**
 * Starts a fresh app on the work list, with the tool page bound so that the inspector can be
 * opened, and puts the HTML into the document. `isOpen` only checks that the top page is no longer
 * the work list.
 */
function watch(html: string) {
  const { app } = createTestApp()
  bindPages(app, [page(workListLocation, () => null), toolPage])
  go(app, workListLocation())
  watchForInspector(app)
  document.body.innerHTML = html
  return {
    tap: (selector: string) => document.querySelector<HTMLElement>(selector)!.click(),
    isOpen: () => topPage(app)?.location.route !== workListLocation,
  }
}

// Taps on controls don't count, even if they hit an element inside one or around a disabled one.
// While a dialog is there, only taps within it count.
test.each([
  ['a text', true, '<p id="tapped"></p>'],
  ['a button', false, '<button><b id="tapped"></b></button>'],
  ['a disabled button', false, '<p id="tapped"><button disabled></button></p>'],
  ['a wheel', false, '<div role="spinbutton"><p id="tapped"></p></div>'],
  ['a dialog', true, '<div role="dialog"><p id="tapped"></p></div>'],
  ['the place beside a dialog', false, '<p id="tapped"></p><div role="dialog"></div>'],
])('four taps on %s open the inspector: %s', (_name, opens, html) => {
  const { tap, isOpen } = watch(html)
  for (let i = 0; i < 4; i++) tap('#tapped')
  expect(isOpen()).toBe(opens)
})

test('a tap that a button takes sets the count back', () => {
  const { tap, isOpen } = watch('<p></p><button></button>')
  // Six taps land on the text, but the button splits them into three and three, so neither run
  // reaches four. The next tap completes the second run.
  for (const tapped of ['p', 'p', 'p', 'button', 'p', 'p', 'p']) tap(tapped)
  expect(isOpen()).toBe(false)
  tap('p')
  expect(isOpen()).toBe(true)
})
