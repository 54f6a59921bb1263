import type { App } from '../core/app'
import { userLocationAtom, whenUserLocated } from '../core/country'
import { detach, reportError } from '../core/detach'
import { inTime } from '../core/inTime'
import { agreedTosVersion, hasSignedUp, isDeletingAccount } from '../features/account/accountMarks'
import type { UserModel } from '../models/user'
import { chooseStartPage, setStartPage } from '../navigation/startPage'
import { startSignedInUser, type SignInStep } from '../net/signedInUser'
import { UserRemoteDataSource } from '../net/sources/user'
import { locateUser } from './locateUser'
import { initialiseAll } from './startServices'

/** What features do for a signed-in viewer before the first page; a failure ends on the error page. */
const signInSteps: readonly SignInStep[] = [fetchPositions]

/** Positions in episodes follow the viewer to a new phone. */
async function fetchPositions(app: App, { id }: UserModel) {
  const { syncRestartPoints } = await import('../features/watching/restartPoints')
  await syncRestartPoints(app, id)
}

/** Longer than its calls may take: no viewer stays on the launch screen for ever. */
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

function located(app: App) {
  if (!app.store.get(userLocationAtom).countryCode)
    detach(app, 'Finding the country', locateUser(app))
  return whenUserLocated(app)
}

async function readViewer(app: App) {
  if (await isDeletingAccount.read(app)) {
    const { finishDeletion } = await import('../features/account/deleteAccount')
    await finishDeletion(app)
  }
  const signIn = () => startSignedInUser(app, signInSteps)
  // A phone on which the viewer has signed up need not wait for the back end's answer. When the back end
  // no longer knows the account, that shows at the next start.
  const isSignedIn = (await app.platform.authentication.currentUser()) !== null
  const isAtHome = isSignedIn && ((await hasSignedUp.read(app)) ?? false)
  const [known] = await Promise.all([isKnown(app), isAtHome && signIn()])
  if (known && !isAtHome) await signIn()
  return { signedUp: isAtHome || known, agreedTosVersionCode: await agreedTosVersion.read(app) }
}

async function isKnown(app: App): Promise<boolean> {
  const known = await UserRemoteDataSource.isLoggedIn(app)
  await hasSignedUp.write(app, known)
  return known
}
