// @vitest-environment happy-dom
import { cleanup, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { openWork } from '../../../../testing/openWork'
import { createViewer } from '../../../../testing/viewer'
import type { WorkPage } from '../page/workPage'
import { useHoldByFocus } from './useHoldByFocus'

afterEach(cleanup)

/**
 * The hook runs even when nothing is drawn, so its effect can clean up as `isDrawn` turns false.
 */
function Controls({ page, isDrawn }: { page: WorkPage; isDrawn: boolean }) {
  const hold = useHoldByFocus(page, isDrawn)
  return (
    isDrawn && (
      <div {...hold}>
        <button>Pause</button>
      </div>
    )
  )
}

// Both waits last 5000 ms and differ only in whether the button exists. Focus holds the panel
// through the first; the cleanup then calls `setFocused(false)`, without which the panel would
// still count as focused during the second.
test('controls stay while a button in them has the focus, but not after it was taken away', async () => {
  const { app, clock } = await createViewer()
  const page = openWork(app, { workId: 'rainy-husband' })
  const isThere = () => app.store.get(page.panel.isVisibleAtom)
  const { rerender } = render(<Controls page={page} isDrawn />)
  page.panel.show()
  screen.getByText('Pause').focus()
  await clock.advance(5000)
  expect(isThere()).toBe(true)
  rerender(<Controls page={page} isDrawn={false} />)
  await clock.advance(5000)
  expect(isThere()).toBe(false)
})
