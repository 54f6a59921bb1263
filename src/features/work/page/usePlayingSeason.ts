import { useAtomValue } from 'jotai'

import { seasonOfEpisode } from '../../watching/episodeOrder'
import type { WorkPage } from './workPage'

/** The season of the current episode; undefined until the list of episodes is loaded. */
export function usePlayingSeason({ details, currentIdAtom }: WorkPage) {
  const { seasons = [] } = useAtomValue(details.work.atom).data ?? {}
  const currentId = useAtomValue(currentIdAtom)
  return currentId === undefined ? undefined : seasonOfEpisode(seasons, currentId)
}
