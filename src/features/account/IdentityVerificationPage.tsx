/*
 * Loads an outside check page and shows it in a web screen until a URL comes that reads as a
 * result. `mayNavigate` refuses that URL and hands the result to `end`, which verifies it, tells
 * of a failure and then closes the page. Until there is data, the viewer sees a loading view or
 * the error.
 */
import { useRef } from 'react'

import { detach } from '../../core/detach'
import { loadable } from '../../core/loadable'
import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { readIdentityResult, type IdentityResult } from '../../navigation/deepLinkDestination'
import { perPage, usePageState } from '../../navigation/perPage'
import { usePage } from '../../navigation/usePage'
import { BarPage } from '../../ui/screen/BarPage'
import { WebPageScreen } from '../../ui/screen/WebPageScreen'
import { FailedView } from '../../ui/states/FailedView'
import { LoadingView } from '../../ui/states/LoadingView'
import { loadCheckPage, tellOfFailedCheck, verifyIdentity } from './identityCheck'

const checkPage = perPage((_, watched: Parameters<typeof loadCheckPage>[1]) =>
  loadable((app) => loadCheckPage(app, watched)),
)

/** The outside service by which a viewer in Korea proves their age. */
export function IdentityVerificationPage() {
  const app = useApp()
  const page = usePage()
  const { data, error, state } = useLoaded(usePageState(checkPage))
  const hasReturned = useRef(false)

  async function end(result: IdentityResult) {
    if (hasReturned.current) return
    // Set before the first await, so a second result URL during the verification finds it true and
    // starts nothing.
    hasReturned.current = true
    if (!(await verifyIdentity(app, result)))
      await tellOfFailedCheck(app, { dismissOnBarrierTap: false, allowBackDismiss: false })
    page.close()
  }

  function mayNavigate(url: string): boolean {
    const result = readIdentityResult(url, app.environment)
    // The answer is due at once, so `end` runs on its own and `detach` takes its promise.
    if (result) detach(app, 'Ending an identity check', end(result))
    return !result
  }

  if (data !== undefined) return <WebPageScreen title="" sender={data} mayNavigate={mayNavigate} />
  return <BarPage>{state === 'error' ? <FailedView error={error} /> : <LoadingView />}</BarPage>
}
