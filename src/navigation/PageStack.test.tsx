// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { lazy, type ComponentType } from 'react'
import { afterEach, expect, test, vi } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { AppProvider } from '../core/AppProvider'
import { BrokenPageContext } from './PageBoundary'
import { bindPages, page } from './pages'
import { PageStack } from './PageStack'
import { licenseLocation, searchLocation } from './routes'
import { go, openOverlay, push } from './stack'

// `screen` searches the whole document, so what one test has drawn must be gone before the next.
afterEach(cleanup)

test('a page whose code is on its way says so', async () => {
  const { app } = createTestApp()
  // Does nothing until React first draws `Search` and so calls the loader, which puts the
  // promise's `resolve` here.
  let arrive: (module: { default: ComponentType }) => void = () => {}
  const Search = lazy(
    () => new Promise<{ default: ComponentType }>((resolve) => (arrive = resolve)),
  )
  bindPages(app, [page(searchLocation, Search)])
  go(app, searchLocation())
  render(
    <AppProvider app={app}>
      <PageStack loading={() => <p>Loading</p>} />
    </AppProvider>,
  )
  await screen.findByText('Loading')
  // `act` lets React draw the arrived page first, since `getByText` below looks only once.
  await act(async () => arrive({ default: () => <p>Found</p> }))
  screen.getByText('Found')
})

test('a page or dialog that fails to draw leaves the rest of the app alone', async () => {
  // React writes caught errors to the console, and both failures here are intended.
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const { app } = createTestApp()
  // Read at each draw of `Search`, so that setting it to false later lets the retry succeed.
  let isBroken = true
  const Search = () => {
    if (isBroken) throw new Error('No list')
    return <p>Found</p>
  }
  bindPages(app, [page(licenseLocation, () => <p>Licences</p>), page(searchLocation, Search)])
  go(app, licenseLocation())
  render(
    <AppProvider app={app}>
      <BrokenPageContext value={({ onRetry }) => <button onClick={onRetry}>Retry</button>}>
        <PageStack />
      </BrokenPageContext>
    </AppProvider>,
  )

  const fail = () => {
    throw new Error('No text')
  }
  const dialog = await act(async () => openOverlay(app, { name: 'dialog', render: fail }))
  // The dialog's boundary has `page.close` as its `onBroken` and calls it without a result, so the
  // overlay closes by itself and its promise resolves to undefined.
  await expect(dialog.result).resolves.toBeUndefined()
  screen.getByText('Licences')

  await act(async () => void push(app, searchLocation()))
  isBroken = false
  fireEvent.click(screen.getByText('Retry'))
  screen.getByText('Found')
  // The covered page stays in the document, and its text can still be found there.
  screen.getByText('Licences')
  const reasons = app.platform.journal.entries('crashReports').map(({ data }) => data)
  // The arrays must be equally long: one report for the dialog, one for the page, and none for the
  // retry that worked.
  expect(reasons).toMatchObject([{ reason: 'Drawing a page' }, { reason: 'Drawing a page' }])
})

test('a page that rests is awake soon after, also when something above it is tapped meanwhile', async () => {
  const { app } = createTestApp()
  bindPages(app, [page(searchLocation, () => <p>Found</p>)])
  go(app, searchLocation())
  render(
    <AppProvider app={app}>
      <PageStack />
    </AppProvider>,
  )
  await new Promise((resolve) => setTimeout(resolve, 50))
  // Makes sure that the tap below falls into the rest; otherwise the test would prove nothing.
  expect(document.querySelector('[data-resting]')).not.toBeNull()
  fireEvent.click(document.body, { detail: 1 })
  // Tries again until the mark is gone, for a second by default.
  await vi.waitFor(() => expect(document.querySelector('[data-resting]')).toBeNull())
})

test('a slider that a quick tap uncovers stays where it is, and then moves', async () => {
  const { app } = createTestApp()
  const move = vi.fn()
  const Search = () => <div role="slider" data-takes-press tabIndex={0} onPointerDown={move} />
  bindPages(app, [page(searchLocation, Search)])
  go(app, searchLocation())
  render(
    <AppProvider app={app}>
      <PageStack />
    </AppProvider>,
  )
  const sheet = await act(async () =>
    openOverlay(app, { name: 'sheet', render: () => <button>Close</button> }),
  )
  // Shared by the tap and the first press on the slider, so that this press lands exactly where
  // the button was.
  const place = { clientX: 100, clientY: 700, detail: 1 }
  fireEvent.pointerDown(screen.getByText('Close'), place)
  fireEvent.click(screen.getByText('Close'), place)
  // The button has no handler, so the tap closes nothing and the test has to close the sheet
  // itself.
  await act(async () => sheet.close())
  fireEvent.pointerDown(screen.getByRole('slider'), place)
  expect(move).not.toHaveBeenCalled()

  await new Promise((resolve) => setTimeout(resolve, 400))
  // Differs from the refused press in time and place: 400 ms later, more than the 360 ms of
  // `SLIDE_MS`, and at 200 instead of 100. It shows that the slider works again, not which of the
  // two was enough.
  fireEvent.pointerDown(screen.getByRole('slider'), { ...place, clientX: 200 })
  expect(move).toHaveBeenCalledOnce()
})
