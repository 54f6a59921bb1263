import { useTexts } from '../../i18n/locale'
import { usePage } from '../../navigation/usePage'
import { errorMessage } from './ErrorView'
import { MessagePanel } from './MessagePanel'

/**
 * Where another try would need a fresh page: its button closes this one. `message` is for what failed other
 * than by being loaded; a lost connection is named in any case.
 */
export function FailedView({ error, message }: { error?: unknown; message?: string }) {
  const page = usePage()
  return (
    <MessagePanel
      message={errorMessage(useTexts(), error, message)}
      action={{ onTap: () => page.close() }}
    />
  )
}
