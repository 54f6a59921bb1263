import { atom } from 'jotai'

import type { App } from '../../core/app'
import { busy } from '../../core/busy'
import type { UserModel } from '../../models/user'
import { reportError } from '../../core/detach'
import { textsOf } from '../../i18n/locale'
import type { CalendarDate } from '../../models/calendarDate'
import { startPageAtom } from '../../navigation/startPage'
import { present } from '../../net/exceptions'
import { runRemoteCall } from '../../net/remoteCall'
import { AvatarRemoteDataSource } from '../../net/sources/avatar'
import { UserRemoteDataSource } from '../../net/sources/user'
import { showToast } from '../../ui/layers/toasts'
import { birthdayText } from './birthday'
import { completeSignIn } from './completeSignIn'
import { sexOf, type Gender } from './gender'
import { agreeToTerms } from './terms'

interface Profile {
  readonly gender: Gender
  readonly birthday?: CalendarDate
}

const signingUp = busy()

/** From the tap until the home is shown. */
export const isSigningUpAtom = atom(
  (get) => get(signingUp.atom) || get(startPageAtom).data === 'home',
)

/**
 * Gives the viewer an account, and opens the home. On a failure the page of `pageId` stays and says
 * so; the next call goes on where this one broke off.
 */
export async function signUp(app: App, profile: Profile, pageId?: number): Promise<void> {
  await signingUp.run(app, async () => {
    try {
      // First of all, or a restart in between would ask for it again.
      await agreeToTerms(app)
      await completeSignIn(app, await openAccount(app, profile), 'accountCreated')
    } catch (error) {
      reportError(app, error, { reason: 'Signing up', fatal: false })
      showToast(app, textsOf(app.store).signup.submit_error, { pageId })
    }
  })
}

/**
 * An account that is there already is found and not opened twice: its confirmation may have been lost on
 * the way, or the viewer has signed up in another window.
 */
function openAccount(app: App, { gender, birthday }: Profile): Promise<UserModel> {
  return runRemoteCall(app, 'UserRemoteDataSource.createUser', async () => {
    const { authentication, pushMessaging } = app.platform
    const isSignedIn = (await authentication.currentUser()) !== null
    if (isSignedIn && (await UserRemoteDataSource.isLoggedIn(app)))
      return UserRemoteDataSource.getUser(app)
    const [[avatar], fcmTokenId] = await Promise.all([
      AvatarRemoteDataSource.getAvatars(app),
      pushMessaging.token().catch(() => null),
      enterAnonymously(app),
    ])
    return UserRemoteDataSource.createUser(app, {
      body: {
        avatarId: present(avatar).id,
        birthday: birthday && birthdayText(birthday),
        fcmTokenId: fcmTokenId || undefined,
        name: randomName(),
        sex: sexOf[gender],
      },
    })
  })
}

async function enterAnonymously({ platform: { authentication } }: App) {
  const user = await authentication.currentUser()
  // Who has linked a login had an account, and it is gone.
  if (user && user.logins.length === 0) return
  await authentication.signOut()
  await authentication.signInAnonymously()
}

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz'

function randomName(): string {
  return Array.from({ length: 8 }, () => letters[Math.floor(Math.random() * 52)]).join('')
}
