import { useEffect, useEffectEvent } from 'react'

import type { App } from '../core/app'
import { detach } from '../core/detach'
import { fetchCode } from '../core/fetchCode'
import type { Requests } from '../core/requests'
import { useApp } from '../core/useApp'
import { whenAtom } from '../core/whenAtom'
import {
  coinSaleRequests,
  dailyBonusRequests,
  identityVerificationResults,
  openPendingDeepLink,
} from '../navigation/links'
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

  // Whoever comes by a link is not kept waiting.
  useLinkStep('Opening the daily bonus', dailyBonusRequests, async () => {
    return (await import('../features/rewards/showDailyBonusDialog')).watchDailyBonusRequests
  })
  useLinkStep('Offering coins on sale', coinSaleRequests, async () => {
    return (await import('../features/coins/coinSale')).watchCoinSales
  })
  useLinkStep('Ending identity checks', identityVerificationResults, async () => {
    return (await import('../features/account/identityCheck')).watchIdentityResults
  })
  return null
}

type Step = (app: App) => () => void

/** A step that begins with the first link that asks for it. */
function useLinkStep<T>(name: string, requests: Requests<T>, load: () => Promise<Step>) {
  const app = useApp()
  useStep(name, async () => {
    await whenAtom(app, requests.atom, (all) => all.length > 0)
    return fetchCode(app, load)
  })
}

/** Runs what `load` gives; that returns what ends it when the hub is left. */
function useStep(name: string, load: () => Promise<Step>) {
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
