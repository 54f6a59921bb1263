import { useSpokenNames } from '../../i18n/spokenNames'
import styles from './SpokenSteps.module.css'

interface Props {
  /** Of the clip that is shown; said whenever it changes. */
  title: string | undefined
  hasPrevious: boolean
  hasNext: boolean
  onStep: (step: 1 | -1) => void
}

/** The way from clip to clip for screen readers, whose swipes never reach the page. Nobody else finds it. */
export function SpokenSteps({ title, hasPrevious, hasNext, onStep }: Props) {
  const { previousClip, nextClip } = useSpokenNames()
  return (
    <div className={styles.unseen}>
      <p role="status">{title}</p>
      <button type="button" tabIndex={-1} disabled={!hasPrevious} onClick={() => onStep(-1)}>
        {previousClip}
      </button>
      <button type="button" tabIndex={-1} disabled={!hasNext} onClick={() => onStep(1)}>
        {nextClip}
      </button>
    </div>
  )
}
