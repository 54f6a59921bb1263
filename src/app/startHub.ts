import { addAppEvent, hasAppEvent } from '../core/appEvents'
import type { App } from '../core/app'
import { currentUserAtom } from '../core/currentUser'
import { detach } from '../core/detach'
import { appRunStateAtom } from '../core/runState'
import { preloadRewardedAds } from '../features/unlock/rewardedAds'
import { openPendingDeepLink } from '../navigation/links'
import { refreshUser } from '../net/signedInUser'
import { LoginHistoryRemoteDataSource } from '../net/sources/loginHistory'

interface HubStep {
  readonly name: string
  /** May return what ends it when the hub is left. */
  run(app: App): unknown
}

/**
 * What begins with the hub, in this order. No step waits for another, and none can fail the others.
 */
const hubSteps: readonly HubStep[] = [
  { name: 'Reading the viewer', run: readUser },
  { name: 'Ending the permission step', run: endPermissionStep },
  { name: 'Recording the log-ins', run: recordLogins },
  { name: 'Opening the launch link', run: openPendingDeepLink },
  {
    name: 'Getting the ads ready',
    run: (app) => app.clock.after(5000, () => preloadRewardedAds(app)),
  },
]

/** Returns the way to end what goes on with the hub. */
export function startHub(app: App): () => void {
  const ends: (() => void)[] = []
  for (const { name, run } of hubSteps) {
    detach(app, name, () => {
      const result = run(app)
      if (typeof result === 'function') ends.push(result as () => void)
      return result
    })
  }
  return () => ends.forEach((end) => end())
}

async function readUser(app: App) {
  if (app.store.get(currentUserAtom)) return
  // The home does without; the call itself has reported what went wrong.
  await refreshUser(app).catch(() => {})
}

function endPermissionStep(app: App) {
  if (!hasAppEvent(app, 'permissionStepDone')) addAppEvent(app, 'permissionStepDone')
}

/** One now, and one for each return of the app to the foreground. */
function recordLogins(app: App) {
  const record = () =>
    detach(app, 'Recording a log-in', LoginHistoryRemoteDataSource.createLoginHistory(app))
  let before = app.store.get(appRunStateAtom).lifecycle
  record()
  return app.store.sub(appRunStateAtom, () => {
    const { lifecycle } = app.store.get(appRunStateAtom)
    if (lifecycle === 'resumed' && before !== 'resumed') record()
    before = lifecycle
  })
}
