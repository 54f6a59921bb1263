import '../ui/base.css'
import { useAtomValue } from 'jotai'
import { useEffect, useState } from 'react'

import { useApp } from '../core/useApp'
import { detach } from '../core/detach'
import { bindPages } from '../navigation/pages'
import { BrokenPageContext } from '../navigation/PageBoundary'
import { PageStack } from '../navigation/PageStack'
import { loadingLocation } from '../navigation/routes'
import { go, hubIdAtom } from '../navigation/stack'
import { DimmingLayer } from '../ui/layers/DimmingLayer'
import { ErrorView } from '../ui/states/ErrorView'
import { loadFonts } from '../ui/fonts'
import { ToastLayer } from '../ui/layers/ToastLayer'
import { EnvironmentBanner } from './EnvironmentBanner'
import { start } from './start'
import { startHub } from './startHub'
import { HubPage, pages, preloadFirstPage } from './pages'
import { NotFoundPage, UnfetchedPage } from './SplashPage'
import { watchSystemStatus } from './watchSystemStatus'

/** The whole app below its provider. */
export function AppRoot() {
  const app = useApp()
  // The first render already needs a page to draw.
  useState(() => {
    bindPages(app, pages)
    go(app, loadingLocation())
  })
  useEffect(() => watchSystemStatus(app), [app])
  useEffect(() => {
    detach(app, 'Starting', start(app))
    detach(app, 'Fetching the first page', preloadFirstPage(app))
    detach(app, 'Loading the fonts', loadFonts)
  }, [app])
  // Not in the hub itself, whose effects rest while another page covers it.
  const hubId = useAtomValue(hubIdAtom)
  useEffect(() => (hubId === undefined ? undefined : startHub(app)), [app, hubId])

  return (
    <>
      <BrokenPageContext value={ErrorView}>
        <PageStack hub={HubPage} notFound={NotFoundPage} loading={UnfetchedPage} />
      </BrokenPageContext>
      <DimmingLayer />
      <ToastLayer />
      <EnvironmentBanner />
    </>
  )
}
