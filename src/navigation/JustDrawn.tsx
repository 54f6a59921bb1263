import { useLayoutEffect } from 'react'

import { useApp } from '../core/useApp'
import { strayTaps } from './strayTaps'

/**
 * Stands beside content that comes late, or in the place of other content of the same page: like a page that
 * has just opened, it takes no tap for a moment.
 */
export function JustDrawn() {
  const app = useApp()
  useLayoutEffect(() => strayTaps(app).dropUntilSeen(), [app])
  return null
}
