/*
 * Launches with a device whose languages the test can change, and checks that the texts follow
 * both at the start and later.
 */
import { expect, test, vi } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { textsOf } from '../i18n/locale'
import { launch } from './launch'

test('the texts follow the language of the phone', async () => {
  let languages = ['ja-JP']
  let change = () => {}
  const device = {
    ...createTestApp().app.platform.device,
    // Reads the variable at each call, so the new list has to be set before `change` is called.
    languages: () => languages,
    onLanguagesChanged(listener: () => void) {
      change = listener
      return () => {}
    },
  }
  const { app } = createTestApp({ platform: { device } })
  await launch(app)
  expect(textsOf(app.store).home).toBe('ホーム')

  languages = ['ko-KR', 'ja-JP']
  change()
  // The listener doesn't hand back its promise, so the test has to poll for the new texts.
  await vi.waitFor(() => expect(textsOf(app.store).home).toBe('홈'), 5000)
})
