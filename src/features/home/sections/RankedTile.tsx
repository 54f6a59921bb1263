import type { BestRanking } from '../../../models/bestRanking'
import type { ThumbnailCardSizeType } from '../../../ui/lists/thumbnailCardSize'
import { ThumbnailTile } from '../../../ui/lists/ThumbnailTile'
import { BestRankingBadge } from '../../../ui/texts/BestRankingBadge'
import type { TileTopicItem, TopicDestination } from '../topicSection'
import styles from './RankedTile.module.css'

/** What rows and grids of works and seasons are given by their section. */
export interface RankedTiles {
  readonly isShowRanking: boolean
  readonly onSelect: (destination: TopicDestination) => unknown
  readonly onBestRanking?: (ranking: BestRanking, destination: TopicDestination) => unknown
}

interface Props extends RankedTiles {
  item: TileTopicItem
  type: ThumbnailCardSizeType
  /** Under the picture; 0 leaves the name to the picture itself. */
  titleLines?: number
  width?: string
}

/** A work or season, with its place in the rankings where the section wants it. */
export function RankedTile({
  item,
  type,
  titleLines = 0,
  width,
  isShowRanking,
  onSelect,
  onBestRanking,
}: Props) {
  const { name, thumbnailUrl, destination, totalEpisodeCount, bestRanking } = item
  return (
    <>
      <ThumbnailTile
        thumbnailUrl={thumbnailUrl}
        type={type}
        width={width}
        label={name}
        title={titleLines > 0 ? name : undefined}
        titleMaxLines={titleLines}
        onTap={() => onSelect(destination)}
      />
      {isShowRanking && (
        <div className={styles.ranking}>
          <BestRankingBadge
            bestRanking={bestRanking}
            episodeCount={totalEpisodeCount}
            onTap={onBestRanking && ((ranking) => onBestRanking(ranking, destination))}
          />
        </div>
      )}
    </>
  )
}
