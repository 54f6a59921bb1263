import { PlatformError } from '../../platformError'
import type { RewardedAd, RewardedAds } from '../../rewardedAds'

/** Gets the film of this HLS list ready, and gives what plays it. */
export type PrepareSpot = (url: string) => Promise<RewardedAd['show']>

const TIME_LIMIT = 15_000
const internalError = '0'
const networkError = '2'

/** Spots of the local back end. */
export function browserRewardedAds(
  fetch: typeof globalThis.fetch,
  origin: string,
  prepare: PrepareSpot,
): RewardedAds {
  return {
    async load(unitId) {
      const address = `${origin}/ads/${encodeURIComponent(unitId)}`
      const response = await attempt(networkError, () =>
        fetch(address, { signal: AbortSignal.timeout(TIME_LIMIT) }),
      )
      const answer = await attempt(internalError, () => response.json())
      if (!response.ok)
        throw new PlatformError(String(answer.code ?? internalError), `No ad: ${response.status}`)
      const show = await attempt(networkError, () => prepare(answer.url))
      return { show: (onShown) => attempt(internalError, () => show(onShown)) }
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
