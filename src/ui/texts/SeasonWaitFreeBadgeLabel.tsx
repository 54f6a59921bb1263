/*
 * Turns a waiting status into a label: nothing, a fixed text, or the time that remains. It doesn't
 * count down by itself, so the caller has to pass new seconds.
 */
import { useTexts } from '../../i18n/locale'
import type { Texts } from '../../i18n/texts'
import styles from './SeasonWaitFreeBadgeLabel.module.css'
import { timeLeft } from './timeLeft'

export type SeasonWaitFreeBadgeStatus =
  | { readonly kind: 'none' }
  | { readonly kind: 'available' }
  | { readonly kind: 'charging'; readonly remainingSeconds: number }

/** Says when the next episode is free for those who wait. */
export function SeasonWaitFreeBadgeLabel({ status }: { status: SeasonWaitFreeBadgeStatus }) {
  const texts = useTexts()
  if (status.kind === 'none') return null
  if (status.kind === 'available') {
    return (
      <span className={styles.available}>{texts.work_detail_free_after_wait_status_available}</span>
    )
  }
  return <span className={styles.charging}>{waitText(texts, status.remainingSeconds)}</span>
}

/**
 * Leaves out the hours when there are none: 5400 seconds give 1 hour and 30 minutes, 3599 give 59
 * minutes, and 59 give 0 minutes.
 */
export function waitText(texts: Texts, seconds: number): string {
  const { hours, minutes } = timeLeft(seconds)
  if (hours > 0) return texts.work_detail_free_after_wait_status_unavailable({ hours, minutes })
  return texts.work_detail_free_after_wait_status_unavailable_only_minutes({ minutes })
}
