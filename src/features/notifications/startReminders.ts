import type { App } from '../../core/app'
import { requestPermissionOnce } from './permission'

/** Nothing is planned before the viewer has answered whether the app may show notifications. */
export async function startReminders(app: App): Promise<void> {
  await requestPermissionOnce(app)
  const { followSubscription } = await import('./dailyReminders')
  followSubscription(app)
}
