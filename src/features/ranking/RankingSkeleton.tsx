/*
 * Draws grey placeholders for the rankings: one for the whole view with its genre chips and period
 * line, and one for a single grid. The first contains the second, so the grid looks alike in both
 * phases of loading.
 */
import { thumbnailCardSize } from '../../ui/lists/thumbnailCardSize'
import { SkeletonBlock, SkeletonShimmer } from '../../ui/states/Skeleton'
import { useScreenWidth } from '../../ui/useScreenSize'
import styles from './RankingSkeleton.module.css'

/** While the genres load. */
export function RankingSkeleton() {
  // The grid stands beside the first shimmer, not in it, because it brings its own.
  return (
    <div className={styles.ranking}>
      <SkeletonShimmer>
        <div className={styles.genres}>
          {[58, 58, 58, 100, 114].map((width, index) => (
            <SkeletonBlock key={index} width={width} height={34} radius={17} />
          ))}
        </div>
        <div className={styles.periods}>
          <SkeletonBlock width={110} height={12} radius={8} />
        </div>
      </SkeletonShimmer>
      <RankingGridSkeleton />
    </div>
  )
}

/** While one ranking loads. */
export function RankingGridSkeleton() {
  // The height follows the screen's width. Nine cells make three full rows of three.
  const { height } = thumbnailCardSize('tile', useScreenWidth())
  return (
    <SkeletonShimmer>
      <div className={styles.grid}>
        {Array.from({ length: 9 }, (_, cell) => (
          <div key={cell} className={styles.tile}>
            <SkeletonBlock height={height} radius={4} />
            <SkeletonBlock height={12} radius={8} />
          </div>
        ))}
      </div>
    </SkeletonShimmer>
  )
}
