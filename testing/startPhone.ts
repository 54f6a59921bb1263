import { start } from '../src/app/start'
import { createTestApp, type TestApp } from './testApp'

/** What "Retry" does when a start has failed. */
export const retryStart = start

/** A phone on which the app is started, perhaps once more, and shows its first page. */
export async function startPhone(options?: Parameters<typeof createTestApp>[0]): Promise<TestApp> {
  const phone = createTestApp(options)
  await start(phone.app)
  return phone
}
