import { atom } from 'jotai'

import type { App } from '../../core/app'
import { AppError } from '../../core/appError'
import { viewerAtom, viewerLoginAtom } from '../../core/viewer'
import { UserRemoteDataSource } from '../../net/sources/user'

/** What the back end said of the login that it was told of last. */
const reportAtom = viewerAtom<{ readonly userId: string; readonly isRefused: boolean } | null>(null)

/** By which outside account other phones find the viewer's; one that the back end refuses finds nothing. */
export const linkedLoginAtom = atom((get) => {
  const login = get(viewerLoginAtom)
  const report = get(reportAtom)
  return report?.isRefused && report.userId === login?.userId ? undefined : login
})

/**
 * Tells the back end by which outside account the viewer signs in: without it no other phone finds theirs.
 * Once is enough for each run of the app; after a failure call it again.
 */
export async function reportLogin(app: App): Promise<void> {
  const login = app.store.get(viewerLoginAtom)
  const last = app.store.get(reportAtom)
  if (!login || (last?.userId === login.userId && !last.isRefused)) return
  const { providerId: providerName, userId } = login
  try {
    await UserRemoteDataSource.updateProvider(app, { body: { providerName, providerSub: userId } })
    app.store.set(reportAtom, { userId, isRefused: false })
  } catch (error) {
    if (error instanceof AppError && error.kind === 'ClientError')
      app.store.set(reportAtom, { userId, isRefused: true })
    throw error
  }
}
