/*
 * Ends a sign-in in a fixed order: the agreement and the signed-up mark are written, both clients
 * are renewed, the user is identified, and only then is the event announced and the home entered.
 * A rejected write stops all that follows.
 */
import type { App } from '../../core/app'
import { addAppEvent } from '../../core/appEvents'
import type { UserModel } from '../../models/user'
import { enterHome } from '../../navigation/startPage'
import { graphQLClient, restClient } from '../../net/headers'
import { identifyUser } from '../../net/signedInUser'
import { track } from '../../net/track'
import { hasSignedUp } from './accountMarks'
import { agreeToTerms } from './terms'

/** What every way to an account ends with: from here on the viewer is at home. */
export async function completeSignIn(
  app: App,
  user: UserModel,
  event: 'accountCreated' | 'accountTransferred',
): Promise<void> {
  await agreeToTerms(app)
  // Comes after the agreement, so a phone is not marked as signed up when that failed.
  await hasSignedUp.write(app, true)
  restClient.renew(app)
  graphQLClient.renew(app)
  identifyUser(app, user)
  // A transferred account is no new registration, so it skips the tracking but still gets its app
  // event.
  if (event === 'accountCreated') signUpTracking(app)
  addAppEvent(app, event)
  enterHome(app)
}

function signUpTracking(app: App) {
  track.videoCampaign(app, 'REGISTRATION')
  track.analytics(app, 'signUp', { method: 'default' })
  track.event(app, 'signUp')
  track.attribution(app, 'pfBkt')
}
