// @vitest-environment happy-dom
import { expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { bindPages, page } from '../../navigation/pages'
import { workListLocation } from '../../navigation/routes'
import { go, topPage } from '../../navigation/stack'
import { toolPage } from '../kit/openTool'
import { watchForInspector } from './watchForInspector'

test.each([
  ['a text', true, '<p id="tapped"></p>'],
  ['a button', false, '<button><b id="tapped"></b></button>'],
  ['a disabled button', false, '<p id="tapped"><button disabled></button></p>'],
  ['a wheel', false, '<div role="spinbutton"><p id="tapped"></p></div>'],
  ['a dialog', true, '<div role="dialog"><p id="tapped"></p></div>'],
  ['the place beside a dialog', false, '<p id="tapped"></p><div role="dialog"></div>'],
])('four taps on %s open the inspector: %s', (_name, opens, html) => {
  const { app } = createTestApp()
  bindPages(app, [page(workListLocation, () => null), toolPage])
  go(app, workListLocation())
  watchForInspector(app)
  document.body.innerHTML = html
  for (let i = 0; i < 4; i++) document.getElementById('tapped')!.click()
  expect(topPage(app)?.location.route !== workListLocation).toBe(opens)
})
