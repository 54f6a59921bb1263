import type { App } from './app'
import { askPort } from './askPort'

const PATIENCE_MS = 3_000

/** What the phone would still tell its viewer. Never fails. */
export async function cancelAllReminders(app: App): Promise<void> {
  const { localNotifications } = app.platform
  const cancelAll = async () => {
    const pending = await localNotifications.pending()
    await Promise.all(pending.map(({ id }) => localNotifications.cancel(id)))
  }
  await askPort(app, 'Cancelling the reminders', cancelAll, { within: PATIENCE_MS, or: undefined })
}
