/*
 * Draws the ranking of one genre as a grid of seasons, with two buttons above it that switch the
 * period. The buttons write the genre's periodAtom, and its value picks which of the genre's two
 * loadables the grid reads. Whether the view is in sight is handed down to LoadedView and also
 * decides if FloatingPlace is drawn. A tap on a tile goes through the multi-tap guard to
 * openRankedSeason.
 */
import { useAtom } from 'jotai'

import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import type { SeasonRankingPeriodType } from '../../models/bestRanking'
import { Pressable } from '../../ui/controls/Pressable'
import { usePreventMultiTap } from '../../ui/controls/usePreventMultiTap'
import { FloatingPlace } from '../../ui/layers/FloatingPlace'
import { SeasonTile } from '../../ui/lists/SeasonTile'
import { LoadedView } from '../../ui/states/LoadedView'
import { EmptyWorksView } from './EmptyWorksView'
import styles from './GenreRankingView.module.css'
import { rankChangeIconPath } from './rankChangeIcon'
import { genreRanking, openRankedSeason } from './rankings'
import { RankingGridSkeleton } from './RankingSkeleton'

/** The ranking of one genre, of the last day or of all time. */
export function GenreRankingView({
  genreName,
  isInView,
}: {
  genreName: string
  isInView: boolean
}) {
  const texts = useTexts()
  // It starts as 'day'. showRanking writes the same atom, so a period asked for by name turns up
  // here without a tap.
  const [shown, show] = useAtom(genreRanking(genreName).periodAtom)
  // A plain function called while rendering. As a component declared in here it would be a new
  // type on each render, and React would mount its buttons anew.
  const period = (periodType: SeasonRankingPeriodType, label: string) => (
    <Pressable
      repeatable
      feedback="icon"
      className={styles.period}
      aria-pressed={periodType === shown}
      onPressed={() => show(periodType)}
    >
      {label}
    </Pressable>
  )
  // The key gives each period a grid of its own, so no state below it carries over from 'day' to
  // 'all'.
  return (
    <div className={styles.ranking}>
      <div className={styles.periods}>
        {period('day', texts.ranking_period_day_short)}
        <span className={styles.divider} />
        {period('all', texts.ranking_period_all_short)}
        <span className={styles.note}>{texts.ranking_updated_daily_at}</span>
      </div>
      <RankingGrid key={shown} genreName={genreName} periodType={shown} isInView={isInView} />
    </div>
  )
}

function RankingGrid({
  isInView,
  ...ranking
}: {
  genreName: string
  periodType: SeasonRankingPeriodType
  isInView: boolean
}) {
  // The rest object holds just the genre and the period, which is what openRankedSeason reports
  // with a tap.
  const app = useApp()
  const guard = usePreventMultiTap()
  // An empty list is a finished load and gets the empty view, not the skeleton. The rows arrive
  // sorted and cut to full rows by shownRankings, so they are drawn as they come.
  return (
    <LoadedView
      source={genreRanking(ranking.genreName)[ranking.periodType]}
      skeleton={<RankingGridSkeleton />}
      isInView={isInView}
    >
      {(rankings) =>
        rankings.length === 0 ? (
          <EmptyWorksView />
        ) : (
          <div className={styles.list} tabIndex={-1}>
            <ol className={styles.grid}>
              {rankings.map(({ season, rank, previousRank }) => (
                <li key={season.id}>
                  <SeasonTile
                    thumbnailUrl={season.landscapeThumbnailUrl}
                    title={season.name}
                    favoriteCount={season.seasonFavoriteCount}
                    rank={rank}
                    rankChangeIcon={rankChangeIconPath({ rank, previousRank }, 'ranking_stay_40')}
                    onTap={() => guard(() => openRankedSeason(app, ranking, season))}
                  />
                </li>
              ))}
            </ol>
            {isInView && <FloatingPlace />}
          </div>
        )
      }
    </LoadedView>
  )
}
