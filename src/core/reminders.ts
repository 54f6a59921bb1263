import type { App } from './app'

/** What the phone would still tell its viewer. */
export async function cancelAllReminders({ platform: { localNotifications } }: App): Promise<void> {
  const pending = await localNotifications.pending()
  await Promise.all(pending.map(({ id }) => localNotifications.cancel(id)))
}
