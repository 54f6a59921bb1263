/*
 * Draws the content of the toast that keepInOrder shows after a jump ahead. It has no timer and
 * does not close itself: onPlans has to close the toast and answer the waiting promise.
 */
import { useTexts } from '../../../i18n/locale'
import { PrimaryButton } from '../../../ui/controls/Button'
import { Lines } from '../../../ui/texts/Lines'
import styles from './TransitionNotice.module.css'

/** Tells a viewer who has jumped ahead that the episode before comes first. */
export function TransitionNotice({ onPlans }: { onPlans: () => void }) {
  const texts = useTexts().work_detail_block_toast
  return (
    <div className={styles.notice}>
      <div className={styles.texts}>
        <p className={styles.title}>{texts.previous_episode_required}</p>
        <p className={styles.plans}>
          <Lines text={texts.premium_unrestricted_viewing} />
        </p>
      </div>
      <PrimaryButton size="medium" label={texts.view_plans} onPressed={onPlans} />
    </div>
  )
}
