import { PrimaryButton } from '../controls/Button'
import styles from './NoticeBlock.module.css'

interface Props {
  title: string
  message: string
  buttonLabel: string
  onPressed: () => unknown
}

/** A notice in the middle of a page, with what can be done about it. */
export function NoticeBlock({ title, message, buttonLabel, onPressed }: Props) {
  return (
    <div className={styles.block}>
      <h2 className={styles.title}>{title}</h2>
      <p className={styles.message}>{message}</p>
      <PrimaryButton size="medium" label={buttonLabel} onPressed={onPressed} />
    </div>
  )
}
