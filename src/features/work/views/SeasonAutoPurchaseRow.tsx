import { useAtomValue } from 'jotai'

import { useApp } from '../../../core/useApp'
import type { WorkPage } from '../page/workPage'
import { seasonIdOfEpisode, type WorkDetailSeason } from '../page/workSeasons'
import { AutoPurchaseRow } from '../unlock/AutoPurchaseRow'
import { showAutoPurchaseWhilePlaying } from './showAutoPurchaseWhilePlaying'

/** The automatic purchase on a work's page: what was filmed behind the scenes has a setting of its own. */
export function SeasonAutoPurchaseRow({
  page,
  season,
}: {
  page: WorkPage
  season: WorkDetailSeason
}) {
  const app = useApp()
  const seasonId = seasonIdOfEpisode(season, useAtomValue(page.currentIdAtom))
  return (
    <AutoPurchaseRow
      isShort
      seasonId={seasonId}
      onInfo={() => showAutoPurchaseWhilePlaying(app, page, seasonId)}
    />
  )
}
