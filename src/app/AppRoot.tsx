/*
 * Draws the page stack with the layers that lie over it, and starts two jobs that outlast any
 * single page: watching the system status and fetching what comes later. Both effects depend on
 * the app object alone, so moving between pages doesn't start them again. The steps of the hub
 * stand beside the stack and come and go with the hub's id.
 */
import '../ui/base.css'
import { useAtomValue } from 'jotai'
import { useEffect } from 'react'

import { detach } from '../core/detach'
import { useApp } from '../core/useApp'
import { BrokenPageContext } from '../navigation/PageBoundary'
import { PageStack } from '../navigation/PageStack'
import { hubIdAtom } from '../navigation/stack'
import { DimmingLayer } from '../ui/layers/DimmingLayer'
import { ToastLayer } from '../ui/layers/ToastLayer'
import { ErrorView } from '../ui/states/ErrorView'
import { EnvironmentBanner } from './EnvironmentBanner'
import { fetchTheRest } from './fetchTheRest'
import { HubSteps } from './HubSteps'
import { NotFoundPage } from './NotFoundPage'
import { HubPage } from './pages'
import { UnfetchedPage } from './UnfetchedPage'
import { watchSystemStatus } from './watchSystemStatus'

/** The whole app below its provider. */
export function AppRoot() {
  const app = useApp()
  useEffect(() => watchSystemStatus(app), [app])
  useEffect(() => detach(app, 'Fetching what comes later', fetchTheRest(app)), [app])
  // A changed id remounts HubSteps through its key: the old hub's steps are ended before the new
  // one's begin.
  const hubId = useAtomValue(hubIdAtom)

  return (
    <>
      <BrokenPageContext value={ErrorView}>
        <PageStack hub={HubPage} notFound={NotFoundPage} loading={UnfetchedPage} />
      </BrokenPageContext>
      {/* Not in the hub itself, whose effects rest while another page covers it. */}
      {hubId !== undefined && <HubSteps key={hubId} />}
      <DimmingLayer />
      <ToastLayer />
      <EnvironmentBanner />
    </>
  )
}
