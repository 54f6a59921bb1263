import type { OfferWall, OfferWallContent } from '../../offerWall'
import { PlatformError } from '../../platformError'

export interface Offer {
  readonly id: string
  readonly name: string
  /** What has to be done for the coins. */
  readonly task: string
  readonly icon: string
  readonly coins: number
}

/** Shows the offers until the viewer closes them; `complete` pays for one. */
export type ShowOffers = (
  offers: readonly Offer[],
  complete: (offer: Offer) => Promise<void>,
) => Promise<void>

const TIME_LIMIT = 15_000

/** Offers of the local back end. */
export function browserOfferWall(
  fetch: typeof globalThis.fetch,
  origin: string,
  showOffers: ShowOffers,
): OfferWall {
  let isConnected = false
  let userId: string | undefined

  async function ask(path: string, method = 'GET') {
    const address = `${origin}/offers/${path}`
    const response = await fetch(address, {
      method,
      signal: AbortSignal.timeout(TIME_LIMIT),
    }).catch((cause: unknown) => {
      throw new PlatformError('network', 'The offers are out of reach', { cause })
    })
    if (!response.ok)
      throw new PlatformError('refused', `The offers answered with ${response.status}`)
    return response
  }

  return {
    isConnected: async () => isConnected,
    async connect() {
      isConnected = true
    },
    async setUserId(id) {
      userId = id
    },
    async load(): Promise<OfferWallContent> {
      const wall = encodeURIComponent(userId ?? '')
      const offers = (await (await ask(`${wall}/open`)).json()) as readonly Offer[]
      return {
        show: () =>
          showOffers(offers, async ({ id }) => {
            await ask(`${wall}/${encodeURIComponent(id)}`, 'POST')
          }),
      }
    },
  }
}
