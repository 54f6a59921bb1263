import { useTexts } from '../../i18n/locale'
import { usePage } from '../../navigation/usePage'
import { errorMessage } from './ErrorView'
import { MessagePanel } from './MessagePanel'

/** Where another try would need a fresh page: its button closes this one. */
export function FailedView({ error }: { error?: unknown }) {
  const page = usePage()
  return (
    <MessagePanel
      message={errorMessage(useTexts(), error)}
      action={{ onTap: () => page.close() }}
    />
  )
}
