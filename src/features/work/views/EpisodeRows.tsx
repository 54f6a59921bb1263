import { useAtomValue } from 'jotai'

import type { EpisodeListItem } from '../page/episodeListItem'
import type { WorkPage } from '../page/workPage'
import { EpisodeListRow } from './EpisodeListRow'

export function EpisodeRows({
  page,
  episodes,
}: {
  page: WorkPage
  episodes: readonly EpisodeListItem[]
}) {
  return (
    <ul>
      {episodes.map((item) => (
        <li key={item.id}>
          <EpisodeRow page={page} item={item} />
        </li>
      ))}
    </ul>
  )
}

interface Props {
  page: WorkPage
  item: EpisodeListItem
  /** Plays the episode when absent. */
  onTap?: (episodeId: string) => unknown
}

/** An episode as the page knows it now. */
export function EpisodeRow({ page, item, onTap = page.tapEpisode }: Props) {
  const isCurrent = useAtomValue(page.currentIdAtom) === item.id
  const isFreePromo = useAtomValue(page.details.freePromoEndAtom) !== null
  return (
    <EpisodeListRow item={item} isCurrent={isCurrent} isFreePromo={isFreePromo} onTap={onTap} />
  )
}
