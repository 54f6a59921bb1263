import { perApp } from '../core/app'
import { deviceId } from './deviceId'
import { uploadEvent } from './eventUploads'

/** The service that credits campaigns, started with the first call. Before, it takes and knows nothing. */
export const startedAttribution = perApp(async (app) => {
  const { attribution } = app.platform
  await attribution.start({
    appToken: app.environment.attributionToken,
    environment: app.environment.name === 'prod' ? 'production' : 'sandbox',
    externalDeviceId: await deviceId(app),
    onAttributionChanged: () => {},
    onDeferredLink: (deeplinkUri) =>
      void uploadEvent(app, 'adjustDeferredDeeplinkReceived', { deeplinkUri, platform: 'android' }),
  })
  return attribution
})
