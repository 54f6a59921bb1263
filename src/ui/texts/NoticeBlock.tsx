import { PrimaryButton } from '../controls/Button'
import { Icon } from '../pictures/Icon'
import { Lines } from './Lines'
import styles from './NoticeBlock.module.css'

interface Props {
  title: string
  message: string
  buttonLabel: string
  onPressed: () => unknown
  /** Stands for what is missing. */
  iconPath?: string
}

/** A notice in the middle of a page, with what can be done about it. */
export function NoticeBlock({ title, message, buttonLabel, onPressed, iconPath }: Props) {
  return (
    <div className={styles.block}>
      {iconPath && (
        <span className={styles.picture}>
          <Icon path={iconPath} size={36} />
        </span>
      )}
      <h2 className={styles.title}>
        <Lines text={title} />
      </h2>
      <p className={styles.message}>
        <Lines text={message} />
      </p>
      <PrimaryButton size="medium" label={buttonLabel} onPressed={onPressed} />
    </div>
  )
}
