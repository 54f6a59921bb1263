import type { App } from '../core/app'
import { detach, recordError } from '../core/detach'
import { loadFeatureFlags } from '../core/featureFlags'
import { setUpRemoteSettings } from '../core/remoteSettings'
import { startRunState } from '../core/runState'
import { reportSessionStart } from '../net/sessionStart'
import { track } from '../net/track'

export interface StartStep {
  readonly name: string
  run(app: App): Promise<unknown>
  /** Without it the app can't go on: its failure ends on the error page. */
  readonly essential?: boolean
}

/** They run side by side, while the launch screen stands. */
export const startSteps: readonly StartStep[] = [
  { name: 'Feature flags', run: loadFeatureFlags, essential: true },
  { name: 'Marketing of the video platform', run: startVideoMarketing },
]

/** Rejects only when an essential step fails. */
export async function initialiseAll(app: App, steps = startSteps): Promise<void> {
  reportSessionStart(app)
  // The values of the last fetch are in force meanwhile, so nothing waits for new ones.
  detach(app, 'Fetching the remote settings', () =>
    track.measure(app, 'setupRemoteConfig', () => setUpRemoteSettings(app)).catch(() => {}),
  )

  await Promise.all(
    steps.map(async ({ name, run, essential }) => {
      try {
        await run(app)
      } catch (error) {
        if (essential) throw error
        app.logger.warning(`${name} failed at start-up`, error)
        recordError(app, error, { reason: name, fatal: false })
      }
    }),
  )
  startRunState(app)
  detach(app, 'Removing the badge of the app', () => removeBadge(app))
}

async function startVideoMarketing({ platform, environment }: App) {
  const { packageName } = await platform.device.packageInfo()
  await platform.videoMarketing.start({
    accessToken: environment.videoMarketingToken,
    appId: packageName,
    platformAppId: environment.videoMarketingAppId,
    debug: environment.debugToolsEnabled,
    trackPurchases: true,
    enhancedPostbacks: true,
  })
}

async function removeBadge({ platform }: App) {
  if (await platform.badges.isSupported()) await platform.badges.remove()
}
