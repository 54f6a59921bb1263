import type { ReactNode } from 'react'

import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { usePage } from '../../navigation/usePage'
import { IconButton } from '../controls/IconButton'
import styles from './AppBar.module.css'

interface Props {
  title?: string
  /** What the arrow does; it closes the page when absent. `false` leaves it out. */
  onBack?: (() => unknown) | false
  /** At the right end. */
  action?: ReactNode
  /** In the place of both, such as a field to search in. */
  children?: ReactNode
}

/** The bar at the head of a page; it stays while the page scrolls. */
export function AppBar({ title, onBack, action, children }: Props) {
  const page = usePage()
  const label = useTexts().empty_panel.default_message.action_title
  return (
    <header className={styles.bar}>
      <div className={styles.end}>
        {onBack !== false && (
          <IconButton
            path={imagePath('left')}
            label={label}
            onPressed={onBack ?? (() => page.close())}
          />
        )}
      </div>
      {children ? (
        <div className={styles.rest}>{children}</div>
      ) : (
        <>
          <h1 className={styles.title}>{title}</h1>
          <div className={styles.end}>{action}</div>
        </>
      )}
    </header>
  )
}
