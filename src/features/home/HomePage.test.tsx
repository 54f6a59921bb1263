// @vitest-environment happy-dom
import { act, cleanup, render } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { createViewer } from '../../../testing/viewer'
import { AppProvider } from '../../core/AppProvider'
import { HomePage } from './HomePage'
import { preloadHome } from './workList'

afterEach(cleanup)

test.each(['before', 'after'])(
  'the wait for the first section is measured when it came %s the page',
  async (order) => {
    const { app, clock } = await createViewer()
    if (order === 'before') await preloadHome(app)
    await act(async () => {
      render(
        <AppProvider app={app}>
          <HomePage />
        </AppProvider>,
      )
      await clock.advance(0)
    })
    const traces = app.platform.journal.entries('performance').map(({ data }) => data)
    expect(traces).toContainEqual(
      expect.objectContaining({ name: 'dorv_display_first_topics_on_home' }),
    )
  },
)
