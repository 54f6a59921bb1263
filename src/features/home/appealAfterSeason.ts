import type { App } from '../../core/app'
import { hasAppEvent, removeAppEvents } from '../../core/appEvents'
import { hubIdAtom } from '../../navigation/stack'

/** Invites a viewer who comes home from the end of a season to premium, once. */
export async function appealAfterSeason(app: App): Promise<void> {
  const page = app.store.get(hubIdAtom)
  if (!hasAppEvent(app, 'seasonCompleted') || page === undefined) return
  removeAppEvents(app, 'seasonCompleted')
  const { appealForPremium } = await import('../subscription/appealForPremium')
  await appealForPremium(app, 'seasonCompleted', { page })
}
