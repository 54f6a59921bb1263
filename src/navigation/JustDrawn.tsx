import { useEffect, useLayoutEffect } from 'react'

import { useApp } from '../core/useApp'
import { recoverFocus } from './pageFocus'
import { strayTaps } from './strayTaps'

/**
 * Stands beside content that comes late, or in the place of other content of the same page: like a page that
 * has just opened, it takes no tap for a moment, and the focus if what had it is gone.
 */
export function JustDrawn() {
  const app = useApp()
  useLayoutEffect(() => strayTaps(app).dropUntilSeen(), [app])
  useEffect(recoverFocus, [])
  return null
}
