import type { ComponentProps } from 'react'

import { NoticeBlock } from '../../ui/texts/NoticeBlock'
import styles from './EmptyListView.module.css'

/** In place of a list without entries: it leads to where there is something for it. */
export function EmptyListView(notice: ComponentProps<typeof NoticeBlock>) {
  return (
    <div className={styles.view}>
      <NoticeBlock {...notice} />
    </div>
  )
}
