import { useTexts } from '../../i18n/locale'
import { classes } from '../classes'
import { TextLink } from '../controls/TextLink'
import { errorMessage } from '../states/ErrorView'
import { LoadingSpinner } from '../states/LoadingSpinner'
import styles from './LoadingFooter.module.css'

interface Props {
  visible: boolean
  /** Why the rest of the list could not be fetched: it takes the place of the spinner. */
  error: unknown
  onRetry: () => unknown
}

/** The spinner at the end of a list: slides in and makes room for itself, and the reverse. */
export function LoadingFooter({ visible, error, onRetry }: Props) {
  const texts = useTexts()
  if (error !== undefined)
    return (
      <p className={styles.failure} role="alert">
        {errorMessage(texts, error)}{' '}
        <TextLink text={texts.empty_panel.default_message.retry_action_title} onTap={onRetry} />
      </p>
    )
  return (
    <div className={classes(styles.footer, visible && styles.visible)} aria-hidden={!visible}>
      <div className={styles.clip}>
        <div className={styles.spinner}>
          <LoadingSpinner size={24} />
        </div>
      </div>
    </div>
  )
}
