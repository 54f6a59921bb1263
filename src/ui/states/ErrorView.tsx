import { AppError } from '../../core/appError'
import { isConnectionLost } from '../../core/lostAnswer'
import { useTexts } from '../../i18n/locale'
import type { Texts } from '../../i18n/texts'
import { MessagePanel } from './MessagePanel'

/** Says what went wrong, with a button that tries again. */
export function ErrorView({ error, onRetry }: { error: unknown; onRetry?: () => unknown }) {
  const texts = useTexts()
  const label = texts.empty_panel.default_message.retry_action_title
  return (
    <MessagePanel
      message={errorMessage(texts, error)}
      action={onRetry && { label, onTap: onRetry }}
    />
  )
}

/** The message for a failure; empty for a call that was cancelled. `other` is for all but lost connections. */
export function errorMessage(
  texts: Texts,
  error: unknown,
  other = texts.empty_panel.default_message.message,
): string {
  const kind = error instanceof AppError ? error.kind : 'Unexpected'
  if (kind === 'Cancelled') return ''
  if (isConnectionLost(error)) return texts.error_dialog.guide
  return other
}
