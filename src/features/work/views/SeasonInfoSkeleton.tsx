/*
 * Draws a fixed placeholder with the rough shape of the season information: a name with two
 * buttons, five episode rows, a wide button with a heading, and six tiles. It takes no props and
 * reads no state, so it can stand there before anything of the work is known. WorkDetailPage hands
 * it to LoadedView as the skeleton for SeasonInformation.
 */
import { SkeletonBlock, SkeletonShimmer } from '../../../ui/states/Skeleton'
import styles from './SeasonInfoSkeleton.module.css'

/** In place of the season information below a player. */
export function SeasonInfoSkeleton() {
  // The arrays only set how many rows and tiles there are. Their numbers can serve as keys because
  // the lists never change order or length.
  return (
    <SkeletonShimmer>
      <div className={styles.section}>
        <SkeletonBlock width={250} height={23} radius={12} />
        <div className={styles.buttons}>
          <SkeletonBlock width={74} height={32} radius={12} />
          <SkeletonBlock width={74} height={32} radius={12} />
        </div>
        <div className={styles.ends}>
          <SkeletonBlock width={118} height={12} radius={12} />
          <SkeletonBlock width={92} height={22} radius={12} />
        </div>
      </div>
      <div className={styles.section}>
        {[0, 1, 2, 3, 4].map((row) => (
          <div key={row} className={styles.episode}>
            <SkeletonBlock width={67} height={38} radius={4} />
            <SkeletonBlock width={32} height={12} radius={16} />
            <SkeletonBlock width={32} height={26} radius={2} />
          </div>
        ))}
      </div>
      <div className={styles.section}>
        <SkeletonBlock height={40} radius={20} />
        <div className={styles.heading}>
          <SkeletonBlock width={140} height={20} radius={16} />
        </div>
      </div>
      <div className={styles.section}>
        <div className={styles.grid}>
          {[0, 1, 2, 3, 4, 5].map((cell) => (
            <SkeletonBlock key={cell} height={164} radius={4} />
          ))}
        </div>
      </div>
    </SkeletonShimmer>
  )
}
