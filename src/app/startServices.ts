import { perApp, type App } from '../core/app'
import { detach } from '../core/detach'
import { loadFeatureFlags } from '../core/featureFlags'
import { setUpRemoteSettings } from '../core/remoteSettings'
import { startRunState } from '../core/runState'
import { startLinks } from '../navigation/links'
import { startNavigationLog } from '../navigation/navigationLog'
import { reportSessionStart } from '../net/sessionStart'
import { track } from '../net/track'

interface StartStep {
  readonly name: string
  run(app: App): unknown
  /** The first page waits for it, and its failure ends on the error page. */
  readonly essential?: boolean
}

/** They begin in this order and run side by side, while the launch screen stands. */
const startSteps: readonly StartStep[] = [
  { name: 'Reporting the start', run: reportSessionStart },
  { name: 'Fetching the remote settings', run: fetchRemoteSettings },
  { name: 'Taking links', run: startLinks },
  { name: 'Taking notifications', run: startNotifications },
  { name: 'Reading the feature flags', run: loadFeatureFlags, essential: true },
  { name: 'Starting the marketing of the video platform', run: startVideoMarketing },
  { name: 'Noting the way through the pages', run: startNavigationLog },
  { name: 'Following the lifecycle', run: startRunState },
  { name: 'Removing the badge of the app', run: removeBadge },
]

const finishedSteps = perApp(() => new Set<StartStep>())

/** Called again, it runs what has not come to its end. Rejects only when an essential step fails. */
export async function initialiseAll(app: App): Promise<void> {
  const finished = finishedSteps(app)
  const awaited: Promise<void>[] = []
  for (const step of startSteps.filter((candidate) => !finished.has(candidate))) {
    const run = async () => {
      await step.run(app)
      finished.add(step)
    }
    if (step.essential) awaited.push(run())
    else detach(app, step.name, run)
  }
  await Promise.all(awaited)
}

/** The values of the last fetch, or the defaults, are in force meanwhile and when it fails. */
function fetchRemoteSettings(app: App) {
  return track.measure(app, 'setupRemoteConfig', () => setUpRemoteSettings(app)).catch(() => {})
}

async function startNotifications(app: App) {
  const notifications = await import('../features/notifications/startNotifications')
  await notifications.startNotifications(app)
}

async function startVideoMarketing({ platform, environment, logger }: App) {
  const { packageName } = await platform.device.packageInfo()
  const options = {
    accessToken: environment.videoMarketingToken,
    appId: packageName,
    platformAppId: environment.videoMarketingAppId,
    debug: environment.debugToolsEnabled,
    trackPurchases: true,
    enhancedPostbacks: true,
  }
  try {
    await platform.videoMarketing.start(options)
  } catch (error) {
    logger.warning('TiktokBusinessService.initTiktokBusinessSdk error: ', error)
    throw error
  }
}

async function removeBadge({ platform }: App) {
  if (await platform.badges.isSupported()) await platform.badges.remove()
}
