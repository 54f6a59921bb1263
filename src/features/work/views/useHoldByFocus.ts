import { useEffect, type FocusEvent } from 'react'

import type { WorkPage } from '../page/workPage'

/** For what the controls stand in: they stay as long as the keyboard is there. */
export function useHoldByFocus({ panel }: WorkPage, isInReach: boolean) {
  // Nothing tells that a button is taken away while it has the focus, as at the end of a film.
  useEffect(() => (isInReach ? () => panel.setFocused(false) : undefined), [panel, isInReach])
  return {
    onFocus: ({ target }: FocusEvent) => panel.setFocused(target.matches(':focus-visible')),
    onBlur: () => panel.setFocused(false),
  }
}
