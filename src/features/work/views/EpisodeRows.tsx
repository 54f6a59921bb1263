import { useAtomValue } from 'jotai'
import type { Ref } from 'react'

import type { EpisodeListItem } from '../page/episodeListItem'
import type { WorkPage } from '../page/workPage'
import { EpisodeListRow } from './EpisodeListRow'

interface Props {
  page: WorkPage
  episodes: readonly EpisodeListItem[]
  /** Plays the tapped one when absent. */
  onTap?: (episodeId: string) => unknown
  /** The row of the current episode, if it is among them. */
  currentRef?: Ref<HTMLButtonElement>
}

export function EpisodeRows({ page, episodes, onTap = page.tapEpisode, currentRef }: Props) {
  const currentId = useAtomValue(page.currentIdAtom)
  const isFreePromo = useAtomValue(page.details.freePromoEndAtom) !== null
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
