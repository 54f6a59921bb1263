import { perApp, type App } from '../core/app'
import { whenUserLocated } from '../core/country'
import { detach, reportError } from '../core/detach'
import { chooseStartPage, setStartPage } from '../navigation/startPage'
import { inTime } from '../net/inTime'
import { startSignedInUser, type SignInStep } from '../net/signedInUser'
import { UserRemoteDataSource } from '../net/sources/user'
import { initialiseAll } from './startInitialiseAll'
import { locateUser } from './startUserLocation'

/** What features do for a signed-in viewer before the first page; a failure ends on the error page. */
const signInSteps: readonly SignInStep[] = []

/** Longer than its calls may take: nothing holds a viewer on the launch screen for ever. */
const TIME_LIMIT_MS = 60_000

/**
 * Starts the app's services and opens the first page that the viewer needs, or the error page. Called
 * again, it repeats only what failed.
 */
export async function start(app: App): Promise<void> {
  setStartPage(app, { state: 'loading' })
  try {
    const ready = Promise.all([readViewer(app), initialiseAll(app), located(app)])
    const [viewer] = await inTime(app.clock, TIME_LIMIT_MS, ready)
    setStartPage(app, { state: 'data', data: chooseStartPage(viewer) })
  } catch (error) {
    reportError(app, error, { reason: 'Start-up', fatal: false })
    setStartPage(app, { state: 'error', error })
  }
}

const located = perApp((app) => {
  detach(app, 'Finding the country', locateUser(app))
  return whenUserLocated(app)
})

async function readViewer(app: App) {
  const signedUp = await isSignedUp(app)
  if (signedUp) await startSignedInUser(app, signInSteps)
  const preferences = await app.preferences()
  return { signedUp, agreedTosVersionCode: preferences.number('agreedTosVersionCode') }
}

/** The phone's own mark counts once more when the back end no longer knows the account. */
async function isSignedUp(app: App): Promise<boolean> {
  const preferences = await app.preferences()
  const marked = preferences.flag('isSignUp') ?? false
  const known = await UserRemoteDataSource.isLoggedIn(app)
  await preferences.set('isSignUp', known)
  return marked || known
}
