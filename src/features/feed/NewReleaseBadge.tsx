/*
 * Picks a label by the days since release and draws nothing when none fits.
 */
import { useTexts } from '../../i18n/locale'
import styles from './NewReleaseBadge.module.css'

/** For a season of the last week. */
export function NewReleaseBadge({ daysSinceRelease }: { daysSinceRelease: number }) {
  const texts = useTexts().recommend_feed
  // Indexes 0 to 2 have their own texts, 3 to 7 share one; -1 or 8 finds none.
  const label = [
    texts.released_today,
    texts.released_yesterday,
    texts.released_two_days_ago,
    ...Array.from({ length: 5 }, () => texts.released_this_week),
  ][daysSinceRelease]
  return label && <span className={styles.badge}>{label}</span>
}
