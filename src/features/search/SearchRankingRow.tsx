/*
 * Turns the shared rankings into a row of tiles. It loads nothing itself, so whoever shows it has
 * to see to that.
 */
import { useAtomValue } from 'jotai'

import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { SeasonTileRow } from '../../ui/lists/SeasonTileRow'
import { ImageHeaderSection } from '../../ui/screen/ImageHeaderSection'
import { searchRankings } from './searchPage'
import { openSearchRanking } from './searchTaps'

/**
 * Takes the act of opening as a function, so that the page can wrap it, for instance in its guard
 * against repeated taps.
 */
export type OpenBy = (open: () => unknown) => unknown

/** The dramas that viewers look for most; nothing while there are none. */
export function SearchRankingRow({ onOpen }: { onOpen: OpenBy }) {
  const app = useApp()
  const texts = useTexts()
  const rankings = useAtomValue(searchRankings.atom).data ?? []
  if (rankings.length === 0) return null
  // The spread comes first, so seasonName and destination win over fields of the same name in the
  // ranking.
  const items = rankings.map((ranking) => ({
    ...ranking,
    seasonName: ranking.name,
    destination: ranking,
  }))
  return (
    <ImageHeaderSection title={texts.search.season_ranking.section_title}>
      <SeasonTileRow
        items={items}
        onSelect={(ranking) => onOpen(() => openSearchRanking(app, ranking))}
      />
    </ImageHeaderSection>
  )
}
