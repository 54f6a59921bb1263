import { type Account, partOf } from '../accounts'
import { freePromos } from '../catalogue/collections'
import type { FreePromo, Season } from '../catalogue/types'

/** When the viewer joined each promotion. */
export const joinsOf = (viewer: Account): Record<string, string> =>
  partOf<Record<string, string>>(viewer, 'freePromos', () => ({}))

/** The promotion that has this season free for those who join. */
export const promotionOf = ({ id }: Season): FreePromo | undefined =>
  freePromos.find(({ seasonIds }) => seasonIds.includes(id))

/** That promotion, if the viewer joined it and it is not over for them. */
export function joinedPromotion(viewer: Account, season: Season, now: Date): FreePromo | undefined {
  const promo = promotionOf(season)
  return promo && isRunning(viewer, promo, now) ? promo : undefined
}

export function isRunning(viewer: Account, promo: FreePromo, now: Date): boolean {
  const joinedAt = Date.parse(joinsOf(viewer)[promo.id] ?? '')
  return joinedAt + promo.durationSeconds * 1000 > now.getTime()
}
