import { seasonsById } from '../service/catalogue/catalogue'
import { popups } from '../service/catalogue/popups'
import type { Service } from '../service/service'
import type { App } from '../src/core/app'
import { completeSignIn } from '../src/features/account/completeSignIn'
import { ConfirmPurchaseRemoteDatasource } from '../src/net/sources/confirmPurchase'
import { RestartPointRemoteDataSource } from '../src/net/sources/restartPoint'
import { UserRemoteDataSource } from '../src/net/sources/user'
import { memoryStorage, type TextStorage } from '../src/platform/browser/storage'
import type { StoreOrder } from '../src/platform/store'
import { createTestApp, type TestApp } from './testApp'

/** A phone as `createTestApp` makes it, whose viewer has an account. */
export async function createViewer(
  options?: Parameters<typeof createTestApp>[0],
): Promise<TestApp & Pick<Service, 'controls'>> {
  const phone = createTestApp(options)
  await signUp(phone.app)
  return { ...phone, controls: phone.service.controls }
}

/** Makes somebody with a new account the viewer of a phone that is there already. */
export async function signUp(app: App): Promise<void> {
  await app.platform.authentication.signInAnonymously()
  const body = { avatarId: 'cat', name: 'Mika', sex: 1 }
  await completeSignIn(app, await UserRemoteDataSource.createUser(app, { body }), 'accountCreated')
}

/** Leaves an episode at a second, so that the home offers to go on there. */
export async function watchEpisode(
  app: App,
  episodeId: string,
  restartPoint: number,
): Promise<void> {
  const request = { episodeId, body: { restartPoint } }
  await RestartPointRemoteDataSource.saveViewingHistory(app, request)
}

/** Begins so many seasons: one more than 20 take a second page of the history. */
export async function watchSeasons(app: App, count: number): Promise<void> {
  for (const id of [...seasonsById.keys()].slice(0, count)) await watchEpisode(app, `${id}-e1`, 5)
}

/** A product of the store, ready to be bought. */
export async function orderOf({ platform }: App, productId: string): Promise<StoreOrder> {
  const { all } = await platform.store.offerings()
  const products = all.flatMap(({ packages }) => packages.map(({ product }) => product))
  return { product: products.find(({ id }) => id === productId)! }
}

/** Gives the viewer coins: 370 and 30 free ones, unless another pack is named. */
export async function buyCoins(app: App, productId = 'coins_370'): Promise<void> {
  const { transactionId } = await app.platform.store.buy(await orderOf(app, productId))
  const input = { storeTransactionIdentifier: transactionId }
  await ConfirmPurchaseRemoteDatasource.confirmPurchase(app, { input })
}

/**
 * What the phone of a signed-up viewer of this service keeps, who has seen its pop-ups. A browser that finds
 * it in its storage opens the app at home.
 */
export async function storageOfViewer(
  service: Service,
  /** What the viewer did before. */
  live: (app: App) => Promise<unknown> = async () => {},
): Promise<Record<string, string>> {
  const storage = memoryStorage()
  const { app } = await createViewer({ service, storage })
  await live(app)
  const preferences = await app.preferences()
  await preferences.set('countryCode', service.controls.country)
  await preferences.set(
    'savedModalIds',
    popups.map(({ id }) => id),
  )
  return Object.fromEntries(storage.keys().map((key) => [key, storage.getItem(key)!]))
}

/** The phone as it is at this moment: an app that is started with it was ended here. */
export function copyOf(storage: TextStorage): TextStorage {
  const copy = memoryStorage()
  for (const key of storage.keys()) copy.setItem(key, storage.getItem(key)!)
  return copy
}
