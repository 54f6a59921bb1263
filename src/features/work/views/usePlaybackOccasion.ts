import { useAtomValue } from 'jotai'

import type { PlaybackOccasion } from '../../video/variantLabels'
import type { WorkPage } from '../page/workPage'

/** Whether the page still plays the episode with which it was opened. */
export function usePlaybackOccasion({ currentIdAtom, playback }: WorkPage): PlaybackOccasion {
  const first = useAtomValue(playback.startAtom)?.episode.id
  return useAtomValue(currentIdAtom) === first ? 'initial' : 'continuous'
}
