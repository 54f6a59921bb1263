import { useAtomValue } from 'jotai'

import { useApp } from '../core/useApp'
import { startPageAtom } from '../navigation/startPage'
import { ErrorView } from '../ui/states/ErrorView'
import { start } from './start'
import styles from './StartErrorPage.module.css'

export function StartErrorPage() {
  const app = useApp()
  const { error } = useAtomValue(startPageAtom)

  // A file that came in part stays broken until the page is loaded anew.
  const retry = () => (error instanceof SyntaxError ? app.platform.lifecycle.restart() : start(app))

  return (
    <main className={styles.page}>
      <ErrorView error={error} onRetry={retry} />
      <p className={styles.details}>{error === undefined ? 'Unknown error' : String(error)}</p>
    </main>
  )
}
