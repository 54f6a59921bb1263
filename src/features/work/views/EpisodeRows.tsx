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
    // The first tap moves them up: the second of two quick ones would choose, and perhaps buy, another.
    <ul data-moves>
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
export function EpisodeRow({ page, item, onTap = page.playback.choose }: Props) {
  const isCurrent = useAtomValue(page.currentIdAtom) === item.id
  const isFreePromo = useAtomValue(page.details.promotion.endAtom) !== null
  return (
    <EpisodeListRow item={item} isCurrent={isCurrent} isFreePromo={isFreePromo} onTap={onTap} />
  )
}
