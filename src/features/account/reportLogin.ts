import type { App } from '../../core/app'
import { viewerAtom, viewerLoginAtom } from '../../core/viewer'
import { UserRemoteDataSource } from '../../net/sources/user'

const reportedAtom = viewerAtom<string | null>(null)

/**
 * Tells the back end by which outside account the viewer signs in: without it no other phone finds theirs.
 * Once is enough for each run of the app; after a failure call it again.
 */
export async function reportLogin(app: App): Promise<void> {
  const login = app.store.get(viewerLoginAtom)
  if (!login || app.store.get(reportedAtom) === login.userId) return
  const body = { providerName: login.providerId, providerSub: login.userId }
  await UserRemoteDataSource.updateProvider(app, { body })
  app.store.set(reportedAtom, login.userId)
}
