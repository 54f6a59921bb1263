import { perApp, type App } from '../../core/app'

type Tag = 'purchaseSubscription' | 'restoreSubscription'

const DELAY_MS = 500
const waiting = perApp(() => new Map<Tag, () => void>())

/** Runs the action once the viewer has stopped tapping; of several taps with one tag the last counts. */
export function afterLastTap(app: App, tag: Tag, action: () => void): void {
  waiting(app).get(tag)?.()
  waiting(app).set(tag, app.clock.after(DELAY_MS, action))
}
