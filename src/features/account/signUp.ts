import { atom } from 'jotai'

import type { App } from '../../core/app'
import { askPort } from '../../core/askPort'
import { busy } from '../../core/busy'
import { reportError } from '../../core/detach'
import { textsOf } from '../../i18n/locale'
import type { CalendarDate } from '../../models/calendarDate'
import type { UserModel } from '../../models/user'
import { startPageAtom } from '../../navigation/startPage'
import { present } from '../../net/exceptions'
import { runRemoteCall } from '../../net/remoteCall'
import { AvatarRemoteDataSource } from '../../net/sources/avatar'
import { UserRemoteDataSource } from '../../net/sources/user'
import type { Authentication } from '../../platform/authentication'
import { showToast } from '../../ui/layers/toasts'
import { askSignIn } from './askSignIn'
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
    const isSignedIn = (await askSignIn(app, (service) => service.currentUser())) !== null
    if (isSignedIn && (await UserRemoteDataSource.isLoggedIn(app)))
      return UserRemoteDataSource.getUser(app)
    const [[avatar], fcmTokenId] = await Promise.all([
      AvatarRemoteDataSource.getAvatars(app),
      pushToken(app),
      askSignIn(app, enterAnonymously),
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

/** Where push messages will reach the viewer can be told later as well. */
const PUSH_PATIENCE_MS = 3_000

function pushToken(app: App): Promise<string | null> {
  const ask = () => app.platform.pushMessaging.token()
  return askPort(app, 'The push token', ask, { within: PUSH_PATIENCE_MS, or: null })
}

async function enterAnonymously(authentication: Authentication) {
  const user = await authentication.currentUser()
  // Whoever has a linked login had an account that is gone: they begin as somebody new.
  if (user?.logins.length === 0) return
  if (user) await authentication.signOut()
  await authentication.signInAnonymously()
}

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz'

function randomName(): string {
  return Array.from({ length: 8 }, () => letters[Math.floor(Math.random() * 52)]).join('')
}
