/*
 * Builds the page that starts an identity check, and handles the result that comes back.
 * `loadCheckPage` puts what was being watched into the return link, so that a check finished
 * outside of the app can still lead to the right work. `verifyIdentity` turns a result into a
 * plain yes or no. `watchIdentityResults` joins these for returning links: verify, then either
 * tell of the failure or close the check's page and open the work.
 */
import type { App } from '../../core/app'
import { detach, reportError } from '../../core/detach'
import { evenIfAnswerLost } from '../../core/lostAnswer'
import { handleRequests } from '../../core/requests'
import { textsOf } from '../../i18n/locale'
import { identityReturnLink, type IdentityResult } from '../../navigation/deepLinkDestination'
import {
  identityVerificationResults,
  openWork,
  type IdentityVerificationResult,
} from '../../navigation/links'
import { identityVerificationLocation } from '../../navigation/routes'
import { close, topPage } from '../../navigation/stack'
import { UserRemoteDataSource } from '../../net/sources/user'
import type { AppDialogOptions } from '../../ui/layers/AppDialog'
import { dimWhile } from '../../ui/layers/dimming'
import { showAppDialog } from '../../ui/layers/showAppDialog'
import { escapeHtml } from '../../ui/texts/escapeHtml'

/** What the viewer was about to watch. */
interface Watched {
  readonly workId: string
  readonly seasonId?: string
  readonly episodeId?: string
}

/** The web page that opens the identity check for this viewer. It sends itself on. */
export async function loadCheckPage(app: App, watched: Watched): Promise<string> {
  // The ids travel inside the link, so the way back does not depend on anything the app remembers.
  const callbackUrl = identityReturnLink(watched, app.environment)
  const request = await UserRemoteDataSource.getNiceIDCheckPlusData(app, { body: { callbackUrl } })
  const fields = {
    m: 'service',
    token_version_id: request.tokenVersionID,
    enc_data: request.encData,
    integrity_value: request.integrity,
  }
  // Values are escaped because they stand inside quoted attributes: a quotation mark in one would
  // otherwise end the attribute early and cut the value short.
  const inputs = Object.entries(fields).map(
    ([name, value = '']) =>
      `<input type="hidden" id="${name}" name="${name}" value="${escapeHtml(value)}">`,
  )
  const action = `${app.environment.identityCheckOrigin}/CheckPlusSafeModel/service.cb`
  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=240, initial-scale=1.0">
</head>
<body onload="document.getElementById('form').submit()">
<form name="form" id="form" action="${escapeHtml(action)}" method="post">
${inputs.join('\n')}
</form>
</body>
</html>`
}

/** Hands what the check returned with to the back end. False when it proves nothing. */
export async function verifyIdentity(app: App, result: IdentityResult): Promise<boolean> {
  // A result from a link also carries the ids of the work, which are left out of the request.
  const { tokenVersionId, integrityValue, encData } = result
  const body = { tokenVersionId, integrityValue, encData }
  try {
    return await dimWhile(app, () =>
      evenIfAnswerLost(
        async () => {
          // The answer itself is not looked at: a refusal has to arrive as an exception, otherwise
          // it would count as proof.
          await UserRemoteDataSource.verifyNiceId(app, { body })
          return true
        },
        async () => (await UserRemoteDataSource.getUserVerification(app)).koreaAge !== undefined,
      ),
    )
  } catch (error) {
    // Failures of the connection end here too, so callers see false both for a refused result and
    // for one that could not be checked.
    reportError(app, error, { reason: 'Verifying an identity', fatal: false })
    return false
  }
}

/**
 * The frame lets a caller decide how the dialog may be dismissed; without it the dialog's own
 * defaults hold.
 */
export async function tellOfFailedCheck(
  app: App,
  frame: Pick<AppDialogOptions, 'dismissOnBarrierTap' | 'allowBackDismiss'> = {},
): Promise<void> {
  const { title, message, button_label } = textsOf(app.store).age_verification_fail_modal
  await showAppDialog(app, { ...frame, title, message, primaryLabel: button_label })
}

/** For viewers whose check ended outside of the app and led back into it. Returns the way to stop. */
export function watchIdentityResults(app: App): () => void {
  return handleRequests(app, identityVerificationResults, (result) =>
    detach(app, 'Ending an identity check', handleReturnLink(app, result)),
  )
}

async function handleReturnLink(app: App, result: IdentityVerificationResult) {
  // On a failure nothing is closed or opened; the dialog comes on top of whatever is shown.
  if (!(await verifyIdentity(app, result))) return tellOfFailedCheck(app)
  const top = topPage(app)
  // The page is closed only if it is on top, and before the work is opened, since that may put
  // another page there.
  if (top?.location.route === identityVerificationLocation) close(app, top.id)
  const { workId, seasonId, episodeId } = result
  openWork(app, { workId, seasonId, episodeId })
}
