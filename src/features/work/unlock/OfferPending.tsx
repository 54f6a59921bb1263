/*
 * Fills the space of the unlock buttons while there are none to show, going by the load of the
 * work's details. It shows either a spinner or the error with a button that loads the same details
 * again.
 */
import { useAtomValue } from 'jotai'

import { useApp } from '../../../core/useApp'
import { useTexts } from '../../../i18n/locale'
import { WhiteButton } from '../../../ui/controls/Button'
import { errorMessage } from '../../../ui/states/ErrorView'
import { LoadingSpinner } from '../../../ui/states/LoadingSpinner'
import type { WorkPage } from '../page/workPage'
import styles from './OfferPending.module.css'

/** In the place of the ways to unlock, until they are known or when the episode begins. */
export function OfferPending({ page: { details } }: { page: WorkPage }) {
  const app = useApp()
  const texts = useTexts()
  const { state, error } = useAtomValue(details.work.atom)
  // Every state but an error waits, also a finished load: the spinner then stays until whoever
  // shows this replaces it.
  if (state !== 'error')
    return (
      <div className={styles.waiting} role="status">
        <LoadingSpinner size={72} />
      </div>
    )
  return (
    <div className={styles.failure} role="alert">
      <p>{errorMessage(texts, error)}</p>
      <WhiteButton
        size="small"
        label={texts.empty_panel.default_message.retry_action_title}
        onPressed={() => details.work.retry(app)}
      />
    </div>
  )
}
