// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import type { App } from '../core/app'
import { AppProvider } from '../core/AppProvider'
import { openLink } from '../features/links/openLink'
import { bindPages, page } from '../navigation/pages'
import { PageStack } from '../navigation/PageStack'
import { favoriteLocation, workListLocation } from '../navigation/routes'
import { go, topPage } from '../navigation/stack'
import { enterHome } from '../navigation/startPage'
import { HubPage } from './HubPage'
import { NotFoundPage } from './NotFoundPage'

// Both cases draw into the same document. Without this the second would find two "Go back"
// buttons, and getByText fails on more than one.
afterEach(cleanup)

// The first case opens an address for which the app has no page, the second goes to a known route
// for which the test binds none.
test.each([
  ['page', (app: App) => openLink(app, 'http://dorv.test/event/winter')],
  ['tab', (app: App) => go(app, favoriteLocation())],
])('a %s that the app lacks says so, and leads back', async (_, lead) => {
  const { app } = createTestApp()
  // Only the work list gets a page, so the favourites route exists but has nothing to draw.
  bindPages(app, [page(workListLocation, () => null)])
  enterHome(app)
  render(
    <AppProvider app={app}>
      <PageStack hub={HubPage} notFound={NotFoundPage} />
    </AppProvider>,
  )
  // Waits until React has drawn what the lead brought about, so the button is there to be clicked.
  await act(async () => lead(app))
  fireEvent.click(screen.getByText('Go back'))
  expect(topPage(app)?.location.route).toBe(workListLocation)
})
