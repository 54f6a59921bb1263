import { useEffect } from 'react'

import { detach } from '../core/detach'
import { fetchCode } from '../core/fetchCode'
import { useApp } from '../core/useApp'
import { watchDailyBonusRequests } from '../features/rewards/showDailyBonusDialog'
import { openPendingDeepLink } from '../navigation/links'
import { whenQuiet } from '../ui/whenQuiet'

const PATIENCE_MS = 3_000

/** What goes on with the hub. It draws nothing, and lets the first screen go before. */
export function HubSteps() {
  const app = useApp()
  useEffect(() => openPendingDeepLink(app), [app])
  // A link that launched the app is not kept waiting.
  useEffect(() => watchDailyBonusRequests(app), [app])
  useEffect(() => {
    const left = new AbortController()
    detach(app, 'Starting what goes on with the hub', async () => {
      await whenQuiet(app, PATIENCE_MS)
      const { startHub } = await fetchCode(() => import('./startHub'))
      if (!left.signal.aborted) left.signal.addEventListener('abort', startHub(app))
    })
    return () => left.abort()
  }, [app])
  return null
}
