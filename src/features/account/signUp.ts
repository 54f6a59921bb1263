import { atom } from 'jotai'

import type { App } from '../../core/app'
import { busy } from '../../core/busy'
import type { UserModel } from '../../models/user'
import { reportError } from '../../core/detach'
import { kept } from '../../core/kept'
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

/** Who was signed in for it. */
const signUpUserId = kept('signUpUserId', 'text')

/**
 * Whoever tries again stays the same anonymous user: an account whose confirmation was lost on the
 * way is found then, and not opened twice.
 */
function openAccount(app: App, { gender, birthday }: Profile): Promise<UserModel> {
  return runRemoteCall(app, 'UserRemoteDataSource.createUser', async () => {
    const { authentication, pushMessaging } = app.platform
    const user = await authentication.currentUser()
    if (user && user.id === (await signUpUserId.read(app))) {
      if (await UserRemoteDataSource.isLoggedIn(app)) return UserRemoteDataSource.getUser(app)
    } else {
      if (user) await authentication.signOut()
      const { id } = await authentication.signInAnonymously()
      await signUpUserId.write(app, id)
    }

    const [avatar] = await AvatarRemoteDataSource.getAvatars(app)
    const fcmTokenId = await pushMessaging.token().catch(() => null)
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

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz'

function randomName(): string {
  return Array.from({ length: 8 }, () => letters[Math.floor(Math.random() * 52)]).join('')
}
