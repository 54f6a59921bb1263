import { perApp, type App } from '../../core/app'
import { currentUserIdAtom } from '../../core/currentUser'
import { detach } from '../../core/detach'
import { UserRemoteDataSource } from '../../net/sources/user'

/**
 * Tells the back end and the marketing service where push messages reach this phone: for each viewer
 * who is identified, and whenever the phone gets a new address.
 */
export const followPushToken = perApp((app) => {
  const { pushMessaging } = app.platform
  const identified = () => {
    if (app.store.get(currentUserIdAtom) === undefined) return
    // Phones without a connection to the messaging service are common, and the next start tries again.
    registerPushToken(app).catch((error: unknown) =>
      app.logger.warning('Registering the push token failed', error),
    )
  }
  identified()
  app.store.sub(currentUserIdAtom, identified)
  pushMessaging.onTokenRefreshed((token) => {
    if (app.store.get(currentUserIdAtom) !== undefined)
      detach(app, 'Registering a new push token', updatePushToken(app, token))
  })
})

async function registerPushToken(app: App) {
  const token = await app.platform.pushMessaging.token()
  if (token) await updatePushToken(app, token)
}

async function updatePushToken(app: App, token: string) {
  await UserRemoteDataSource.updateFcmToken(app, { body: { fcmTokenId: token } })
  await app.platform.marketing.setPushToken(token)
}
