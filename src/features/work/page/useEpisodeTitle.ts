import { useAtomValue } from 'jotai'

import { useTexts } from '../../../i18n/locale'
import { seasonOfEpisode } from '../../watching/episodeOrder'
import type { WorkPage } from './workPage'

/** "Season 1 Episode 2" of the current episode; without the season where there is only one. */
export function useEpisodeTitle({ details, currentIdAtom }: WorkPage): string | undefined {
  const { season_number, episode_number } = useTexts().work_detail_control_panel
  const { seasons = [] } = useAtomValue(details.work.atom).data ?? {}
  const currentId = useAtomValue(currentIdAtom)
  const current = currentId === undefined ? undefined : seasonOfEpisode(seasons, currentId)
  const episode = current?.episodes.find(({ id }) => id === currentId)
  if (!current || !episode) return undefined
  const episodeTitle = episode_number({ episodeNumber: episode.number })
  const hasOthers = seasons.some(({ number }) => number !== current.number)
  if (!hasOthers) return episodeTitle
  return `${season_number({ seasonNumber: current.number })} ${episodeTitle}`
}
