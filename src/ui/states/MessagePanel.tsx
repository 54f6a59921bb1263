/*
 * Shows a message as an alert, with a button below it when there is an action.
 */
import { useTexts } from '../../i18n/locale'
import { PrimaryButton } from '../controls/Button'
import { Lines } from '../texts/Lines'
import styles from './MessagePanel.module.css'

export interface MessageAction {
  /** "Go back" when absent. */
  label?: string
  onTap: () => unknown
}

/** Stands where a screen can't show its content. */
export function MessagePanel({ message, action }: { message?: string; action?: MessageAction }) {
  // Only an absent message gets the default text. An empty one, as `errorMessage` returns for a
  // cancelled call, stays empty.
  const texts = useTexts().empty_panel.default_message
  return (
    <div className={styles.panel} role="alert">
      <p className={styles.message}>
        <Lines text={message ?? texts.message} />
      </p>
      {action && (
        <PrimaryButton label={action.label ?? texts.action_title} onPressed={action.onTap} />
      )}
    </div>
  )
}
