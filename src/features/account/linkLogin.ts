/*
 * Links an outside login to the viewer's account in two steps: first at the sign-in service, then
 * at the back end through `reportLogin`. The page closes only after both, and a failure in either
 * leaves it open with a toast, so the viewer can tap again.
 */
import type { App } from '../../core/app'
import { busy } from '../../core/busy'
import { reportError } from '../../core/detach'
import { textsOf } from '../../i18n/locale'
import { close } from '../../navigation/stack'
import type { SignInProvider } from '../../platform/authentication'
import { PlatformError } from '../../platform/platformError'
import { dimWhile } from '../../ui/layers/dimming'
import { showToast } from '../../ui/layers/toasts'
import { askSignIn } from './askSignIn'
import { reportLogin } from './reportLogin'

/**
 * Shared by the whole module, so a link begun on one page also counts as running for another.
 */
const linking = busy()

/**
 * Lets the viewer choose an outside account by which they will find theirs on another phone, and closes
 * the page of `pageId` once that is sure.
 */
export async function linkLogin(app: App, provider: SignInProvider, pageId: number): Promise<void> {
  await linking.run(app, async () => {
    const texts = textsOf(app.store).authentication
    try {
      const login = await app.platform.authentication.pickLogin(provider)
      // No login means that the viewer chose none: the page stays and no toast appears.
      if (!login) return
      await dimWhile(app, async () => {
        // Linking comes first because `reportLogin` reads the viewer's login from the store and
        // does nothing without one.
        await askSignIn(app, (authentication) => authentication.link(login))
        await reportLogin(app)
      })
      showToast(app, texts.successful_cooperation, { pageId })
      close(app, pageId)
    } catch (error) {
      // A login that belongs to another account is an ordinary outcome: the viewer is told, but no
      // error is reported.
      const isTaken = error instanceof PlatformError && error.code === 'credential-already-in-use'
      if (!isTaken) reportError(app, error, { reason: 'Linking a login', fatal: false })
      showToast(app, isTaken ? texts.linked_account : texts.failure_cooperation, { pageId })
    }
  })
}
