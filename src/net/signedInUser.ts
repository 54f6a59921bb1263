import type { App } from '../core/app'
import { currentUserAtom } from '../core/currentUser'
import { detach } from '../core/detach'
import type { UserModel } from '../models/user'
import { resolveStartupAssignments } from './experiments'
import { UserRemoteDataSource } from './sources/user'

/** Something that must be done before a signed-in viewer sees the first screen. */
export type SignInStep = (app: App, user: UserModel) => Promise<unknown>

/**
 * Gets the viewer's account ready at start-up. Fails when the account can't be fetched or a step
 * fails; then there is no point in showing the home.
 */
export async function startSignedInUser(app: App, steps: readonly SignInStep[]): Promise<void> {
  const user = await refreshUser(app)
  await Promise.all([resolveStartupAssignments(app), ...steps.map((step) => step(app, user))])
}

export async function refreshUser(app: App): Promise<UserModel> {
  const user = await UserRemoteDataSource.getUser(app)
  identifyUser(app, user)
  return user
}

/** Makes this the current user, for the tracking services too. */
export function identifyUser(app: App, user: UserModel): void {
  const { attribution, analytics, crashReports, marketing } = app.platform
  app.store.set(currentUserAtom, user)
  detach(app, 'Identifying to attribution', () => attribution.setUserId(user.id))
  detach(app, 'Identifying to analytics', () => analytics.setUserId(user.id))
  detach(app, 'Identifying to crash reports', () => crashReports.setUserId(user.id))
  detach(app, 'Identifying to marketing', async () => {
    await Promise.all([marketing.setUserId(user.id), marketing.setUserProfile('os', 'android')])
  })
}
