// @vitest-environment happy-dom
import { act, cleanup, render } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { createViewer } from '../../../testing/viewer'
import { AppProvider } from '../../core/AppProvider'
import { PageContext, type Page } from '../../navigation/usePage'
import { HomePage } from './HomePage'
import { preloadHome } from './tabs'

afterEach(cleanup)

const page = { id: 1, covered: false, closing: false } as Page

// With 'before', the sections are there at the first render, so the trace is started and stopped
// by effects of the same commit; with 'after', the stop comes in a later one.
test.each(['before', 'after'])(
  'the wait for the first section is measured when it came %s the page',
  async (order) => {
    const { app, clock } = await createViewer()
    if (order === 'before') await preloadHome(app)
    await act(async () => {
      render(
        <AppProvider app={app}>
          <PageContext value={page}>
            <HomePage />
          </PageContext>
        </AppProvider>,
      )
      await clock.advance(0)
    })
    const traces = app.platform.journal.entries('performance').map(({ data }) => data)
    // Searched for among the others, since the launch trace may be in the journal as well.
    expect(traces).toContainEqual(
      expect.objectContaining({ name: 'dorv_display_first_topics_on_home' }),
    )
  },
)
