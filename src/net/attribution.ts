import { atom } from 'jotai'

import { perApp } from '../core/app'
import { uploadEvent } from './eventUploads'
import { deviceId } from './phoneFacts'

/** How often it has become known, or known anew, which campaign brought the viewer. */
export const attributionChangesAtom = atom(0)

/** The service that credits campaigns, started with the first call. Before, it takes and knows nothing. */
export const startedAttribution = perApp(async (app) => {
  const { attribution } = app.platform
  await attribution.start({
    appToken: app.environment.attributionToken,
    environment: app.environment.name === 'prod' ? 'production' : 'sandbox',
    externalDeviceId: await deviceId(app),
    onAttributionChanged: () => app.store.set(attributionChangesAtom, (count) => count + 1),
    onDeferredLink: (deeplinkUri) =>
      void uploadEvent(app, 'adjustDeferredDeeplinkReceived', { deeplinkUri, platform: 'android' }),
  })
  return attribution
})
