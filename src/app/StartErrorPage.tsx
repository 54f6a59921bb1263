import { useAtomValue } from 'jotai'

import { useApp } from '../core/useApp'
import { startPageAtom } from '../navigation/startPage'
import { ErrorView } from '../ui/states/ErrorView'
import { start } from './start'
import styles from './StartErrorPage.module.css'

export function StartErrorPage() {
  const app = useApp()
  const { error } = useAtomValue(startPageAtom)
  return (
    <main className={styles.page}>
      <ErrorView error={error} onRetry={() => start(app)} />
      <p className={styles.details}>{error === undefined ? 'Unknown error' : String(error)}</p>
    </main>
  )
}
