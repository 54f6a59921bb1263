import { useAtomValue } from 'jotai'
import type { Ref } from 'react'

import type { EpisodeListItem } from '../page/episodeListItem'
import type { WorkPage } from '../page/workPage'
import { EpisodeListRow } from './EpisodeListRow'

interface Props {
  work: WorkPage
  episodes: readonly EpisodeListItem[]
  /** Plays the tapped one when absent. */
  onTap?: (episodeId: string) => unknown
  /** The row of the current episode, if it is among them. */
  currentRef?: Ref<HTMLButtonElement>
}

export function EpisodeRows({ work, episodes, onTap = work.playback.choose, currentRef }: Props) {
  const currentId = useAtomValue(work.currentIdAtom)
  const isFreePromo = useAtomValue(work.season.freePromoEndAtom) !== null
  return (
    <ul>
      {episodes.map((item) => (
        <li key={item.id}>
          <EpisodeListRow
            ref={item.id === currentId ? currentRef : undefined}
            item={item}
            isCurrent={item.id === currentId}
            isFreePromo={isFreePromo}
            onTap={onTap}
          />
        </li>
      ))}
    </ul>
  )
}
