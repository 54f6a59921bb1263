import { atom } from 'jotai'

import type { App } from '../../core/app'
import { AppError } from '../../core/appError'
import { viewerAtom, viewerLoginAtom } from '../../core/viewer'
import { UserRemoteDataSource } from '../../net/sources/user'

/** The login that the back end has refused last: it leads to no account. */
const refusedLoginIdAtom = viewerAtom<string | null>(null)

/** By which outside account other phones find the viewer's. */
export const linkedLoginAtom = atom((get) => {
  const login = get(viewerLoginAtom)
  return login?.userId === get(refusedLoginIdAtom) ? undefined : login
})

/**
 * Tells the back end by which outside account the viewer signs in: without it no other phone finds theirs.
 * Call it also before somebody relies on it, since the account may be gone.
 */
export async function reportLogin(app: App): Promise<void> {
  const login = app.store.get(viewerLoginAtom)
  if (!login) return
  const { providerId: providerName, userId: providerSub } = login
  try {
    await UserRemoteDataSource.updateProvider(app, { body: { providerName, providerSub } })
    app.store.set(refusedLoginIdAtom, null)
  } catch (error) {
    if (error instanceof AppError && error.kind === 'ClientError')
      app.store.set(refusedLoginIdAtom, providerSub)
    throw error
  }
}
