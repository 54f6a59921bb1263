/*
 * Holds the place of a heading and nine tiles, each a picture with a line of text, until the works
 * are there.
 */
import { SkeletonBlock, SkeletonShimmer } from '../../ui/states/Skeleton'
import styles from './WorkGridSkeleton.module.css'

/** In place of a grid of works. */
export function WorkGridSkeleton() {
  // The cells are fixed and never change places, so their numbers can serve as keys.
  return (
    <SkeletonShimmer>
      <div className={styles.works}>
        <SkeletonBlock width={186} height={12} radius={8} />
        <div className={styles.grid}>
          {[0, 1, 2, 3, 4, 5, 6, 7, 8].map((cell) => (
            <div key={cell} className={styles.tile}>
              <SkeletonBlock height={154} radius={4} />
              <SkeletonBlock height={12} radius={8} />
            </div>
          ))}
        </div>
      </div>
    </SkeletonShimmer>
  )
}
