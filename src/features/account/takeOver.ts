import { atom } from 'jotai'

import type { App } from '../../core/app'
import { busy } from '../../core/busy'
import { currentUserAtom } from '../../core/currentUser'
import { reportError } from '../../core/detach'
import { textsOf } from '../../i18n/locale'
import { close } from '../../navigation/stack'
import { setStartPage } from '../../navigation/startPage'
import { deviceId } from '../../net/phoneFacts'
import { startSignedInUser } from '../../net/signedInUser'
import { UserRemoteDataSource } from '../../net/sources/user'
import type { Login, SignInProvider } from '../../platform/authentication'
import { dimWhile } from '../../ui/layers/dimming'
import { showToast } from '../../ui/layers/toasts'
import { syncRestartPoints } from '../watching/restartPoints'
import { hasSignedUp } from './accountMarks'
import { askSignIn } from './askSignIn'
import { completeSignIn } from './completeSignIn'
import { agreeToTerms } from './terms'

/** Whether this phone has an account that would be given up for another one. */
export const hasAccountAtom = atom((get) => get(currentUserAtom) !== null)

const takingOver = busy()

/**
 * Brings the account to this phone to which the viewer has linked a login on another one. Until they are
 * signed in there, this phone stays with what it has.
 */
export async function takeOver(
  app: App,
  provider: SignInProvider,
  { hasAccount, pageId }: { readonly hasAccount: boolean; readonly pageId: number },
): Promise<void> {
  await takingOver.run(app, async () => {
    const texts = textsOf(app.store).authentication
    const tell = (message: string) => showToast(app, message, { pageId })
    try {
      const login = await app.platform.authentication.pickLogin(provider)
      if (!login) return
      await dimWhile(app, async () => {
        if (!(await moveIn(app, login, hasAccount))) {
          tell(texts.accounts_that_are_not_linked)
          return
        }
        const failure = await readViewer(app)
        tell(texts.transfer_completed)
        if (failure) setStartPage(app, { state: 'error', error: failure.error })
        else if (hasAccount) close(app, pageId)
        else await completeSignIn(app, app.store.get(currentUserAtom)!, 'accountTransferred')
      })
    } catch (error) {
      reportError(app, error, { reason: 'Taking an account over', fatal: false })
      tell(texts.handover_failure)
    }
  })
}

/** False when the login is nobody's. */
async function moveIn(app: App, login: Login, hasAccount: boolean): Promise<boolean> {
  const { providerId: providerName, userId: providerSub } = login
  const inheritedUserId = await UserRemoteDataSource.getUserByProvider(app, {
    providerName,
    providerSub,
  })
  if (!inheritedUserId) return false
  const isFound = hasAccount
    ? await UserRemoteDataSource.inheritAccountAfterRegistration(app, { body: { inheritedUserId } })
    : await UserRemoteDataSource.inheritAccountBeforeRegistration(app, {
        body: { deviceId: await deviceId(app), inheritedUserId },
      })
  if (!isFound) return false
  // First of all, or after a restart in between the app would ask again, or spend the other's coins.
  if (!hasAccount) await agreeToTerms(app)
  await askSignIn(app, (authentication) => authentication.signInWith(login))
  return true
}

/** As at a start; what fails is tried again there. */
async function readViewer(app: App): Promise<{ readonly error: unknown } | undefined> {
  try {
    await hasSignedUp.write(app, true)
    await startSignedInUser(app, [(_, { id }) => syncRestartPoints(app, id)])
    return undefined
  } catch (error) {
    reportError(app, error, { reason: 'Reading the new viewer', fatal: false })
    return { error }
  }
}
