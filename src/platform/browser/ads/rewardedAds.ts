/*
 * Gets rewarded ads from the back end and keeps a log of the requests for the inspector. The outer
 * `load` enters a request, lets the inner `load` fetch the answer and prepare the film, and then
 * writes the outcome into the same entry. `attempt` turns a failure into a `PlatformError` whose
 * code depends on the step that failed.
 */
import { PlatformError } from '../../platformError'
import type { RewardedAd, RewardedAds } from '../../rewardedAds'
import type { AdRequest } from './inspector'

/** Gets the film of this HLS list ready, and gives what plays it. */
export type PrepareSpot = (url: string) => Promise<RewardedAd['show']>

const TIME_LIMIT_MS = 15_000
const KEPT_REQUESTS = 50
const internalError = '0'
const networkError = '2'

/** Spots of the local back end. */
export function browserRewardedAds(
  fetch: typeof globalThis.fetch,
  origin: string,
  prepare: PrepareSpot,
): RewardedAds {
  const requests: AdRequest[] = []

  async function load(unitId: string): Promise<RewardedAd> {
    const address = `${origin}/ads/${encodeURIComponent(unitId)}`
    const response = await attempt(networkError, () =>
      fetch(address, { signal: AbortSignal.timeout(TIME_LIMIT_MS) }),
    )
    // Read before the status is checked, because a refusal carries its code in the body. A refusal
    // that isn't JSON ends here with code '0'.
    const answer = await attempt(internalError, () => response.json())
    if (!response.ok)
      throw new PlatformError(String(answer.code ?? internalError), `No ad: ${response.status}`)
    const show = await attempt(networkError, () => prepare(answer.url))
    return { show: (listener) => attempt(internalError, () => show(listener)) }
  }

  return {
    async load(unitId) {
      const request: AdRequest = { at: new Date(), unitId }
      requests.push(request)
      // The 51st request pushes out the first.
      if (requests.length > KEPT_REQUESTS) requests.shift()
      try {
        const ad = await load(unitId)
        request.outcome = 'Filled'
        return ad
      } catch (error) {
        const { code, message } = error as PlatformError
        request.outcome = `Error ${code}: ${message}`
        throw error
      }
    },
    async openInspector() {
      if (HAS_DEBUG_TOOLS) (await import('./inspector')).openAdInspector(requests)
    },
  }
}

async function attempt<T>(code: string, work: () => Promise<T>): Promise<T> {
  try {
    return await work()
  } catch (cause) {
    throw new PlatformError(code, 'The ad could not be shown', { cause })
  }
}
