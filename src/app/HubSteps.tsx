import { useEffect, useEffectEvent } from 'react'

import type { App } from '../core/app'
import { detach } from '../core/detach'
import { fetchCode } from '../core/fetchCode'
import { useApp } from '../core/useApp'
import { whenAtom } from '../core/whenAtom'
import { dailyBonusRequests, openPendingDeepLink } from '../navigation/links'
import { whenQuiet } from '../ui/whenQuiet'

const PATIENCE_MS = 3_000

/** What goes on with the hub. It draws nothing, and lets the first screen go before. */
export function HubSteps() {
  const app = useApp()
  useEffect(() => openPendingDeepLink(app), [app])

  useStep('Starting what goes on with the hub', async () => {
    await whenQuiet(app, PATIENCE_MS)
    return (await fetchCode(app, () => import('./startHub'))).startHub
  })

  // A link that launched the app is not kept waiting.
  useStep('Opening the daily bonus', async () => {
    await whenAtom(app, dailyBonusRequests.atom, (all) => all.length > 0)
    const bonus = await fetchCode(app, () => import('../features/rewards/showDailyBonusDialog'))
    return bonus.watchDailyBonusRequests
  })
  return null
}

/** Runs what `load` gives; that returns what ends it when the hub is left. */
function useStep(name: string, load: () => Promise<(app: App) => () => void>) {
  const app = useApp()
  const loadStep = useEffectEvent(load)
  useEffect(() => {
    const left = new AbortController()
    detach(app, name, async () => {
      const start = await loadStep()
      if (!left.signal.aborted) left.signal.addEventListener('abort', start(app))
    })
    return () => left.abort()
  }, [app, name])
}
