/*
 * Loads offers from the back end and hands them to `showOffers`, together with a function that
 * pays for one. Both requests go through `ask`, which fetches a token for each and turns failures
 * into a `PlatformError`. Loading draws nothing: that waits for `show`.
 */
import type { Authentication } from '../../authentication'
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

const TIME_LIMIT_MS = 15_000

/** Offers of the local back end, which pays whoever is signed in. */
export function browserOfferWall(
  fetch: typeof globalThis.fetch,
  origin: string,
  authentication: Pick<Authentication, 'idToken'>,
  showOffers: ShowOffers,
): OfferWall {
  // Only a flag for whoever asks: `load` doesn't look at it.
  let isConnected = false

  async function ask(path: string, method = 'GET') {
    const send = (token: string | null) =>
      fetch(`${origin}/offers/vendor${path}`, {
        method,
        headers: { authorization: `Bearer ${token}` },
        signal: AbortSignal.timeout(TIME_LIMIT_MS),
      })
    // The catch comes after both steps, so a token that can't be had counts as "network", just
    // like a failed or timed-out request.
    const response = await authentication
      .idToken()
      .then(send)
      .catch((cause: unknown) => {
        throw new PlatformError('network', 'The offers are out of reach', { cause })
      })
    // `fetch` also resolves for a status such as 404, which would otherwise pass for an answer.
    if (!response.ok)
      throw new PlatformError('refused', `The offers answered with ${response.status}`)
    return response
  }

  return {
    isConnected: async () => isConnected,
    async connect() {
      isConnected = true
    },
    async setUserId() {},
    async load(): Promise<OfferWallContent> {
      const offers = (await (await ask('')).json()) as readonly Offer[]
      return {
        show: () =>
          showOffers(offers, async ({ id }) => {
            // A refusal rejects here, which lets the caller offer another try.
            await ask(`/${encodeURIComponent(id)}`, 'POST')
          }),
      }
    },
  }
}
