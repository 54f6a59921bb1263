/*
 * Loads the list of genres and shows a tab for each, with that genre's ranking as its page. The
 * active tab is derived from atoms in rankings.ts: a selection goes out through selectGenre and
 * comes back as a new index.
 */
import { useAtomValue } from 'jotai'
import { useEffect, useMemo } from 'react'

import { useApp } from '../../core/useApp'
import type { SeasonGenre } from '../../models/seasonRankings'
import { TabPager } from '../../ui/controls/TabPager'
import { LoadedView } from '../../ui/states/LoadedView'
import { EmptyWorksView } from './EmptyWorksView'
import { GenreRankingView } from './GenreRankingView'
import {
  activeGenreIndexAtom,
  genreChoiceAtom,
  rankingGenres,
  reportGenre,
  selectGenre,
} from './rankings'
import { RankingSkeleton } from './RankingSkeleton'

/** What is watched most, genre by genre. Not in view, it loads nothing. */
export function RankingView({ isInView }: { isInView: boolean }) {
  return (
    <LoadedView source={rankingGenres} skeleton={<RankingSkeleton />} isInView={isInView}>
      {(genres) =>
        genres.length > 0 ? <Genres genres={genres} isInView={isInView} /> : <EmptyWorksView />
      }
    </LoadedView>
  )
}

function Genres({ genres, isInView }: { genres: readonly SeasonGenre[]; isInView: boolean }) {
  const app = useApp()
  // Index 0 when nothing was chosen yet or the chosen genre isn't in the list.
  const active = useAtomValue(activeGenreIndexAtom)
  const tabs = useMemo(
    () => genres.map(({ genreName, displayName }) => ({ id: genreName, name: displayName })),
    [genres],
  )
  // Counts the genre that is seen first, without a tap. Later ones are reported by selectGenre,
  // and a remount with the same genre adds nothing.
  useEffect(() => reportGenre(app), [app])
  return (
    <TabPager
      chips
      locked
      tabs={tabs}
      active={active}
      choice={useAtomValue(genreChoiceAtom)}
      onSelect={(index) => selectGenre(app, tabs[index]!.id)}
      renderPage={({ id }, isActive) => (
        <GenreRankingView genreName={id} isInView={isInView && isActive} />
      )}
    />
  )
}
