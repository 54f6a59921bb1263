import { imagePath } from '../../i18n/images'

/**
 * Says whether a season climbed since the ranking before. One that is new there has climbed. The bright
 * picture for a kept rank stands beside large badges, the dim one in a grid.
 */
export function rankChangeIconPath(
  { rank, previousRank = 999 }: { readonly rank: number; readonly previousRank?: number },
  stay: 'ranking_stay' | 'ranking_stay_40' = 'ranking_stay',
): string {
  if (rank === previousRank) return imagePath(stay)
  return imagePath(rank < previousRank ? 'ranking_up' : 'ranking_down')
}
