/*
 * Checks which folder of legal pages a phone's language leads to, and that the test service
 * answers at the resulting address. The rows end with a region that has no folder and with no
 * language.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { legalPageUrl } from './terms'

// A bare 'ja' or 'ko' names no region, so those rows need one derived from the language: 'ko' has
// to become KR to reach /ko/rules/.
test.each([
  ['ja-JP', '/rules/'],
  ['ja', '/rules/'],
  ['ko', '/ko/rules/'],
  ['en', '/en/rules/'],
  ['zh-TW', '/zh/rules/'],
  ['en-GB', '/xx/rules/'],
  [undefined, '/xx/rules/'],
])('a phone in %s reads the terms that hold there', async (language, folder) => {
  const { app, service } = createTestApp({ languages: language ? [language] : [] })
  const url = legalPageUrl(app, 'service-terms')
  expect(new URL(url).pathname).toBe(`${folder}service-terms`)
  expect((await service.fetch(new Request(url))).status).toBe(200)
})
