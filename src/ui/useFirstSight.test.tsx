// @vitest-environment happy-dom
import { cleanup, render } from '@testing-library/react'
import { Activity } from 'react'
import { afterEach, expect, test, vi } from 'vitest'

import { useFirstSight } from './useFirstSight'

afterEach(cleanup)

test('what is seen again when the page above it has gone counts once', () => {
  const onSeen = vi.fn<() => void>()
  function Notice() {
    useFirstSight(onSeen)
    return null
  }
  const view = (mode: 'visible' | 'hidden') => (
    <Activity mode={mode}>
      <Notice />
    </Activity>
  )
  const { rerender } = render(view('hidden'))
  expect(onSeen).not.toHaveBeenCalled()
  // Activity runs a child's effects when it turns visible and cleans them up when it is hidden,
  // but keeps its refs. The second `visible` therefore runs the effect again, and the remembered
  // ref holds the count at one.
  for (const mode of ['visible', 'hidden', 'visible'] as const) rerender(view(mode))
  expect(onSeen).toHaveBeenCalledOnce()
})
