/*
 * Builds the title from the season and episode that play, not from the season chosen in the
 * details, and gives undefined while either is unknown.
 */
import { useAtomValue } from 'jotai'

import { useTexts } from '../../../i18n/locale'
import { gapBefore } from '../../../i18n/sentence'
import { usePlayingSeason } from './usePlayingSeason'
import type { WorkPage } from './workPage'

/** "Season 1 Episode 2" of the current episode; without the season where there is only one. */
export function useEpisodeTitle(page: WorkPage): string | undefined {
  const { details, currentIdAtom } = page
  const { season_number, episode_number } = useTexts().work_detail_control_panel
  const { seasons = [] } = useAtomValue(details.work.atom).data ?? {}
  const current = usePlayingSeason(page)
  const currentId = useAtomValue(currentIdAtom)
  const episode = current?.episodes.find(({ id }) => id === currentId)
  if (!current || !episode) return undefined
  const episodeTitle = episode_number({ episodeNumber: episode.number })
  // Compares numbers instead of counting entries: two seasons that are both number 1 still give
  // the episode alone, while 1 and 2 put the season in front.
  const hasOthers = seasons.some(({ number }) => number !== current.number)
  if (!hasOthers) return episodeTitle
  return season_number({ seasonNumber: current.number }) + gapBefore(episodeTitle) + episodeTitle
}
