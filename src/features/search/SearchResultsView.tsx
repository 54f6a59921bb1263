/*
 * Shows the found seasons in portions, while the header counts them all. The whole list is already
 * here, so a tap on the button only raises the limit and requests nothing.
 */
import { useState } from 'react'

import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import type { SeasonSummary } from '../../models/seasonSummary'
import { ShowMoreButton } from '../../ui/controls/ShowMoreButton'
import { SectionHeaderBar } from '../../ui/screen/SectionHeaderBar'
import type { OpenBy } from './SearchRankingRow'
import styles from './SearchResultsView.module.css'
import { openSearchResult } from './searchTaps'
import { WorkGrid } from './WorkGrid'

/** So many are shown at first, and more at each wish. */
const STEP = 12

export function SearchResultsView({
  seasons,
  onOpen,
}: {
  seasons: readonly SeasonSummary[]
  onOpen: OpenBy
}) {
  const app = useApp()
  const texts = useTexts()
  // Lasts as long as the view stays mounted: a new list given to the same view keeps a raised
  // limit.
  const [limit, setLimit] = useState(STEP)
  // With 30 seasons the limit goes 12, 24, 36: slice then ends at 30, and the button goes because
  // 36 is not below 30.
  const works = seasons.slice(0, limit).map((season) => ({ ...season, name: season.seasonName }))
  return (
    <div className={styles.results}>
      <SectionHeaderBar title={texts.search_result.search_results} count={seasons.length} />
      <WorkGrid
        works={works}
        rowGap={16}
        onSelect={(season) => onOpen(() => openSearchResult(app, season))}
      />
      {limit < seasons.length && (
        <div className={styles.more}>
          <ShowMoreButton onTap={() => setLimit(limit + STEP)} />
        </div>
      )}
    </div>
  )
}
