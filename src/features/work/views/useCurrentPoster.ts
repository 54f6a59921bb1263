import { useAtomValue } from 'jotai'
import { useState } from 'react'

import type { WorkPage } from '../page/workPage'

interface Poster {
  readonly url: string
  readonly isPortrait: boolean
}

/** A still of the current episode; undefined until the work is found. */
export function useCurrentPoster({ playback, currentIdAtom }: WorkPage): Poster | undefined {
  const start = useAtomValue(playback.startAtom)
  const id = useAtomValue(currentIdAtom)
  const episodes = start?.outline.seasons.flatMap((season) => season.episodes)
  const episode = episodes?.find((candidate) => candidate.id === id)
  // An episode that the phone has not heard of keeps the picture of the one before.
  const [last, setLast] = useState(episode)
  if (episode && episode !== last) setLast(episode)
  const shown = episode ?? last
  return shown && { url: shown.loadingImageUrl ?? '', isPortrait: shown.isPortraitVideo }
}
