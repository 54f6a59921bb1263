import type { App } from '../core/app'
import { detach } from '../core/detach'
import { kept } from '../core/kept'
import { startedAttribution } from './attribution'
import { track } from './track'

const hasReportedAdid = kept('hasLoggedAdid', 'flag')

/** Reports a start of the app, and the attribution id with the first start that knows it. */
export function reportSessionStart(app: App): void {
  track.event(app, 'sessionStart')
  track.attribution(app, 'sessionStart')
  detach(app, 'Reporting the attribution id', async () => {
    if (await hasReportedAdid.read(app)) return
    const attribution = await startedAttribution(app)
    const adid = await attribution.deviceId()
    if (!adid) return
    track.event(app, 'adid', { adid })
    await hasReportedAdid.write(app, true)
  })
}
