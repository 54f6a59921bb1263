import type { Service } from '../service/service'
import type { App } from '../src/core/app'
import { completeSignIn } from '../src/features/account/completeSignIn'
import { UserRemoteDataSource } from '../src/net/sources/user'
import { memoryStorage } from '../src/platform/browser/storage'
import { createTestApp } from './testApp'

/** Makes the app's user somebody with an account of their own. */
export async function signUp(app: App): Promise<void> {
  await app.platform.authentication.signInAnonymously()
  const body = { avatarId: 'cat', name: 'Mika', sex: 1 }
  await completeSignIn(app, await UserRemoteDataSource.createUser(app, { body }), 'accountCreated')
}

/**
 * What the phone of a signed-up viewer of this service keeps. A browser that finds it in its storage
 * opens the app at home.
 */
export async function storageOfViewer(service: Service): Promise<Record<string, string>> {
  const storage = memoryStorage()
  const { app } = createTestApp({ service, storage })
  await signUp(app)
  await (await app.preferences()).set('countryCode', service.controls.country)
  const keys = Array.from({ length: storage.length }, (_, index) => storage.key(index)!)
  return Object.fromEntries(keys.map((key) => [key, storage.getItem(key)!]))
}
