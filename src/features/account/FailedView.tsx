import { useTexts } from '../../i18n/locale'
import { usePage } from '../../navigation/usePage'
import { errorMessage } from '../../ui/states/ErrorView'
import { MessagePanel } from '../../ui/states/MessagePanel'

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
