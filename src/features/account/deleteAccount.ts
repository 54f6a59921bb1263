import type { App } from '../../core/app'
import { busy } from '../../core/busy'
import { sleep } from '../../core/clock'
import { detach, reportError } from '../../core/detach'
import { inTime } from '../../core/inTime'
import { evenIfAnswerLost } from '../../core/lostAnswer'
import { cancelAllReminders } from '../../core/reminders'
import { accountDeletionCompletedLocation } from '../../navigation/routes'
import { push } from '../../navigation/stack'
import { setStartPage } from '../../navigation/startPage'
import { UserRemoteDataSource } from '../../net/sources/user'
import { isAccountDeleted, isDeletingAccount } from './accountMarks'
import { askSignIn } from './askSignIn'

/** Pages slide out of view first, and some write when they go. */
const PAGES_GO_MS = 500

const ASK_AGAIN_MS = 10_000

/**
 * Deletes the account for good, and all that this phone keeps of it. Rejects when the back end has not
 * confirmed it: then nothing has changed here.
 */
export async function deleteAccount(app: App): Promise<void> {
  await isDeletingAccount.write(app, true)
  await evenIfAnswerLost(
    async () => {
      await UserRemoteDataSource.deleteUser(app)
      return true
    },
    () =>
      UserRemoteDataSource.isDeleted(app).catch((error: unknown) => {
        detach(app, 'Asking for the deleted account', askAgain(app))
        throw error
      }),
  )
  await leave(app)
}

const asking = busy()

/** Nobody should go on with an account that is gone. */
async function askAgain(app: App) {
  await asking.run(app, async () => {
    let isDeleted: boolean | undefined
    while (isDeleted === undefined) {
      await sleep(app.clock, ASK_AGAIN_MS)
      isDeleted = await UserRemoteDataSource.isDeleted(app).catch(() => undefined)
    }
    if (isDeleted) await leave(app)
  })
}

const leaving = busy()

async function leave(app: App) {
  await leaving.run(app, async () => {
    setStartPage(app, { state: 'loading' })
    void push(app, accountDeletionCompletedLocation())
    await sleep(app.clock, PAGES_GO_MS)
    await wipePhone(app)
  })
}

/** For an app that was ended before it heard of the deletion, or while it wiped. */
export async function finishDeletion(app: App): Promise<void> {
  const user = await askSignIn(app, (authentication) => authentication.currentUser())
  // Nobody is signed in at the end of a deletion, but also while a sign-in service still wakes up.
  const isOver = user ? await UserRemoteDataSource.isDeleted(app) : await isAccountDeleted.read(app)
  if (isOver) return wipePhone(app)
  if (user) await Promise.all([isDeletingAccount, isAccountDeleted].map((mark) => mark.remove(app)))
}

/** For each step: all of them take less time than a start has. */
const PATIENCE_MS = 3_000

/** What can't be wiped must not keep the rest. */
async function wipePhone(app: App) {
  const { secureStore } = app.platform
  // The marks of the deletion and the proof of who asks go last: a start in between needs them.
  const steps = [
    () => isAccountDeleted.write(app, true),
    () => cancelAllReminders(app),
    () => secureStore.clear(),
    async () => (await app.preferences()).clear(),
    () => askSignIn(app, (authentication) => authentication.signOut()),
  ]
  for (const step of steps) {
    try {
      await inTime(app.clock, PATIENCE_MS, step())
    } catch (error) {
      reportError(app, error, { reason: 'Wiping the phone', fatal: false })
    }
  }
}
