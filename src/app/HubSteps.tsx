import { useEffect } from 'react'

import { detach } from '../core/detach'
import { useApp } from '../core/useApp'
import { openPendingDeepLink } from '../navigation/links'
import { whenQuiet } from '../ui/whenQuiet'
import { startHub } from './startHub'

const PATIENCE_MS = 3_000

/** What goes on with the hub. It draws nothing, and lets the first screen go before. */
export function HubSteps() {
  const app = useApp()
  useEffect(() => openPendingDeepLink(app), [app])
  useEffect(() => {
    const left = new AbortController()
    detach(app, 'Starting what goes on with the hub', async () => {
      await whenQuiet(app, PATIENCE_MS)
      if (!left.signal.aborted) left.signal.addEventListener('abort', startHub(app))
    })
    return () => left.abort()
  }, [app])
  return null
}
