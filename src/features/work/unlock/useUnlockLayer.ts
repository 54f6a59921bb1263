import { useAtomValue } from 'jotai'
import { useEffect } from 'react'

import { purchasing } from '../../../core/purchasing'
import { usePage } from '../../../navigation/usePage'
import type { LockedEpisode } from './lockedEpisode'
import { openingEpisodesAtom } from './openEpisode'
import type { Unlocking } from './unlocking'

/**
 * For a sheet or panel with ways to unlock an episode: it closes once the episode is open. True while the
 * viewer pays for something there, and it must stay.
 */
export function useUnlockLayer({ offerAtom }: Unlocking, { id }: LockedEpisode): boolean {
  const layer = usePage()
  const isOver = useAtomValue(offerAtom)?.episode.id !== id
  const opening = useAtomValue(openingEpisodesAtom)[id]
  // Nobody has to wait for an ad that doesn't come.
  const isOpening = opening !== undefined && opening.stage !== 'preparing'
  const isPaying = useAtomValue(purchasing.atom)
  useEffect(() => {
    if (isOver) layer.close()
  }, [isOver, layer])
  return !isOver && (isOpening || isPaying)
}
