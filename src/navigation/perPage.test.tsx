// @vitest-environment happy-dom
import { act, cleanup, render } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { AppProvider } from '../core/AppProvider'
import { bindPages, page } from './pages'
import { PageStack } from './PageStack'
import { perPage, usePageState } from './perPage'
import { searchLocation, workDetailLocation, workListLocation } from './routes'
import { go, pop, push } from './stack'

afterEach(cleanup)

test('each open page has its own state, kept while covered, whose work ends with the page', async () => {
  const { app, clock } = createTestApp()
  // Gets an entry each time the state is made, so making it again for a page that was only covered
  // would show up as a third one.
  const made: { workId: string; signal: AbortSignal }[] = []
  const state = perPage((_app, { workId }: { workId: string }, { signal }) => {
    made.push({ workId, signal })
    return workId
  })
  const Work = () => <p>{usePageState(state)}</p>
  bindPages(app, [page(workDetailLocation, Work), page(searchLocation, () => null)])
  go(app, workListLocation())
  const { container } = render(
    <AppProvider app={app}>
      <PageStack />
    </AppProvider>,
  )
  // Navigates and lets 400 ms of the test clock pass inside `act`, so that React has drawn the
  // result before the next step.
  const step = (navigate: () => unknown) =>
    act(async () => {
      navigate()
      await clock.advance(400)
    })
  await step(() => push(app, workDetailLocation({ workId: 'a' })))
  await step(() => push(app, workDetailLocation({ workId: 'b' })))
  await step(() => push(app, searchLocation()))
  await step(() => pop(app))
  // The search has gone and b is on top again, with the state it had before.
  expect(container.textContent).toContain('b')
  // Both pages share one route and one `perPage`, yet each has its own entry, and neither has
  // ended.
  expect(made.map(({ workId, signal }) => [workId, signal.aborted])).toEqual([
    ['a', false],
    ['b', false],
  ])
  await step(() => pop(app))
  // Closing b aborts its signal alone; a is still in the stack.
  expect(made.map(({ signal }) => signal.aborted)).toEqual([false, true])
})
