import { partOf } from './accounts'
import type { Account } from './data/tables'

/** What a viewer paid for an episode, by kind of coin. */
export interface Purchase {
  readonly purchasedAt: string
  readonly coin: number
  readonly freeCoin: number
}

/** What the viewer bought, by episode id, in the order of purchase. It never runs out. */
export const purchasesOf = (viewer: Account): Readonly<Record<string, Purchase>> =>
  partOf<Record<string, Purchase>>(viewer, 'purchases', () => ({}))

export const ownsEpisode = (viewer: Account, episodeId: string): boolean =>
  Object.hasOwn(purchasesOf(viewer), episodeId)

/** The episode is the viewer's from now on. Once bought, it keeps its first purchase. */
export function markPurchased(viewer: Account, episodeId: string, purchase: Purchase): void {
  if (ownsEpisode(viewer, episodeId)) return
  partOf<Record<string, Purchase>>(viewer, 'purchases', () => ({}))[episodeId] = purchase
}
