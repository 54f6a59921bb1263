/*
 * Fills a tab that has no sections yet with one shimmer around a banner and two sections, each a
 * heading above three tiles, in fixed sizes.
 */
import { SkeletonBlock, SkeletonShimmer } from '../../ui/states/Skeleton'
import styles from './TopicsSkeleton.module.css'

/** In place of the first sections of a tab. */
export function TopicsSkeleton() {
  // Plain indices do as keys, since neither list changes its length or order.
  return (
    <SkeletonShimmer>
      <div className={styles.sections}>
        <div className={styles.banner}>
          <SkeletonBlock height={202} radius={8} />
        </div>
        {[0, 1].map((section) => (
          <div key={section} className={styles.section}>
            <SkeletonBlock width={160} height={16} radius={8} />
            <div className={styles.row}>
              {[0, 1, 2].map((tile) => (
                <SkeletonBlock key={tile} width={162} height={229} radius={4} />
              ))}
            </div>
          </div>
        ))}
      </div>
    </SkeletonShimmer>
  )
}
