import { useAtomValue } from 'jotai'

import styles from './ToastLayer.module.css'
import { toastsAtom } from './toasts'

/** Shows the notices above all pages and dialogs. The app has one. */
export function ToastLayer() {
  const toasts = useAtomValue(toastsAtom)
  return (
    // The dialogs hide from screen readers whatever around them isn't live.
    <div className={styles.layer} role="status" aria-live="polite">
      {toasts.map(({ id, content, position, duration }) => (
        <div key={id} className={styles[position]} style={{ '--shown-for': `${duration}ms` }}>
          {content}
        </div>
      ))}
    </div>
  )
}
