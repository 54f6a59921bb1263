/*
 * Draws placeholder blocks, each set inside one shimmer, for two lists of the library. The
 * history's placeholder borrows the styles of the real history rows, so both share one layout.
 * Neither takes props nor keeps state.
 */
import { SkeletonBlock, SkeletonShimmer } from '../../ui/states/Skeleton'
import rowStyles from './EpisodeHistoryRow.module.css'
import styles from './lists.module.css'

/**
 * The numbers only set how many rows are drawn and serve as React keys, which must differ.
 */
const entries = [0, 1, 2, 3, 4, 5]

/** In place of the history. */
export function HistorySkeleton() {
  return (
    <SkeletonShimmer>
      {entries.map((row) => (
        <div key={row} className={rowStyles.row}>
          <SkeletonBlock width={81} height={114} radius={4} />
          <div className={rowStyles.info}>
            <SkeletonBlock width="80%" height={16} radius={8} />
            <SkeletonBlock width="40%" height={10} radius={5} />
          </div>
        </div>
      ))}
    </SkeletonShimmer>
  )
}

/** In place of the favourites. */
export function FavouritesSkeleton() {
  // Four rows of three tiles make twelve blocks. No width is given here, only a height.
  return (
    <SkeletonShimmer>
      {[0, 1, 2, 3].map((row) => (
        <div key={row} className={styles.tiles}>
          {[0, 1, 2].map((tile) => (
            <SkeletonBlock key={tile} height={170} radius={4} />
          ))}
        </div>
      ))}
    </SkeletonShimmer>
  )
}
