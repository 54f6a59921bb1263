/*
 * Loads the texts in the phone's language and sets off the services that run beside the first
 * screen. Only the texts are waited for. The others are started in between and go on by
 * themselves, so a slow one doesn't delay the first screen.
 */
import type { App } from '../core/app'
import { sleep } from '../core/clock'
import { detach } from '../core/detach'
import { fetchCode } from '../core/fetchCode'
import { appRunStateAtom, isAwayAtom } from '../core/runState'
import { applyDeviceLocale } from '../i18n/locale'
import { startedAttribution } from '../net/attribution'
import { flushExperiments } from '../net/experiments'
import { track } from '../net/track'
import { askToRetry } from './askToRetry'

/** What runs before the first screen. It resolves when there are texts to draw. */
export async function launch(app: App): Promise<void> {
  const { platform, environment } = app
  // Started first and awaited last, so the loading overlaps with all that is set off below. Below
  // two failures it tries again after a second; from then on the viewer has to tap "Retry".
  const texts = fetchCode(
    app,
    () => showDeviceLanguage(app),
    (failures) => (failures < 2 ? sleep(app.clock, 1_000) : askToRetry()),
  )
  platform.device.onLanguagesChanged(() =>
    detach(app, 'Changing the language', showDeviceLanguage(app)),
  )

  detach(app, 'Naming the environment in crash reports', () =>
    platform.crashReports.setCustomKey('TARGET', environment.name),
  )
  track.startTrace(app, 'appLaunchToHome')
  flushExperimentsInBackground(app)
  detach(app, 'Starting attribution', startedAttribution(app))
  detach(app, 'Holding the screen upright', () => platform.screen.lockOrientation('portrait'))

  await texts
}

async function showDeviceLanguage({ store, platform }: App): Promise<void> {
  // The languages are read at the time of the call, so a later change is picked up by simply
  // calling this again.
  await applyDeviceLocale(store, platform.device.languages())
}

function flushExperimentsInBackground(app: App) {
  // Runs at each change of the run state, but flushes only when the app is away by then. A failure
  // is logged and goes no further.
  app.store.sub(appRunStateAtom, () => {
    if (!app.store.get(isAwayAtom)) return
    flushExperiments(app).catch((error: unknown) =>
      app.logger.warning('[Statsig] Failed to flush events', error),
    )
  })
}
