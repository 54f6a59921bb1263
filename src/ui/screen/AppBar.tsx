import type { ReactNode } from 'react'

import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { usePage } from '../../navigation/usePage'
import styles from './AppBar.module.css'
import { Icon } from '../pictures/Icon'
import { Pressable } from '../controls/Pressable'

interface Props {
  title?: string
  /** What the arrow does; it closes the page when absent. `false` leaves it out. */
  onBack?: (() => unknown) | false
  /** At the right end. */
  action?: ReactNode
}

/** The bar at the head of a page; it stays while the page scrolls. */
export function AppBar({ title, onBack, action }: Props) {
  const page = usePage()
  const label = useTexts().empty_panel.default_message.action_title
  return (
    <header className={styles.bar}>
      <div className={styles.end}>
        {onBack !== false && (
          <Pressable feedback="icon" aria-label={label} onPressed={onBack ?? (() => page.close())}>
            <Icon tinted path={imagePath('left')} />
          </Pressable>
        )}
      </div>
      <h1 className={styles.title}>{title}</h1>
      <div className={styles.end}>{action}</div>
    </header>
  )
}
