import type { App } from '../core/app'
import { detach } from '../core/detach'
import { track } from './track'

/** Tells of a new start of the app; the first one that knows the attribution id tells that too. */
export function reportSessionStart(app: App): void {
  track.event(app, 'sessionStart')
  track.attribution(app, 'sessionStart')
  detach(app, 'Reporting the attribution id', async () => {
    const preferences = await app.preferences()
    if (preferences.flag('hasLoggedAdid')) return
    const adid = await app.platform.attribution.deviceId()
    if (!adid) return
    track.event(app, 'adid', { adid })
    await preferences.set('hasLoggedAdid', true)
  })
}
