/*
 * Checks what reaches the crash reports and what reaches the log when a picture can't be had. The
 * HTTP stub throws for addresses that end in `/lost` and answers 404 to the rest, and two lists
 * collect what each channel received.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { HttpFailure } from '../../platform/http'
import { reportImageFailure } from './imageFailure'

test('a missing picture is reported once, a lost connection only logged', async () => {
  const reports: string[] = []
  const { app, logged } = createTestApp({
    platform: {
      crashReports: {
        record: async ({ error }) => void reports.push(String(error)),
        log: () => {},
        setCustomKey: async () => {},
        setUserId: async () => {},
      },
      http: {
        async send({ url }) {
          if (url.endsWith('/lost')) throw new HttpFailure('connection')
          return { status: 404, statusText: '', headers: [], text: async () => '' }
        },
      },
    },
  })
  await reportImageFailure(app, 'https://media.example/missing')
  // Returns early, because the first call put the address into the app's set of reported ones.
  await reportImageFailure(app, 'https://media.example/missing')
  await reportImageFailure(app, 'https://media.example/lost')

  expect(reports).toEqual([expect.stringContaining('CachedImageError - ')])
  expect(logged.map(({ message }) => message)).toEqual([
    expect.stringContaining('CachedImageError - https://media.example/lost'),
  ])
})
