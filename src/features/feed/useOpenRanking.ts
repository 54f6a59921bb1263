import { useAtomValue } from 'jotai'

import { useApp } from '../../core/useApp'
import type { SeasonRankingPeriodType } from '../../models/bestRanking'
import { rankingLocation } from '../../navigation/routes'
import { go } from '../../navigation/stack'
import { hasRankingTabAtom } from '../ranking/homeTabs'

/** Leads to the ranking of a genre; undefined where there are no rankings. */
export function useOpenRanking() {
  const app = useApp()
  const hasRankings = useAtomValue(hasRankingTabAtom)
  if (!hasRankings) return undefined
  return (genre: string, period: SeasonRankingPeriodType) =>
    go(app, rankingLocation({ genre, period }))
}
