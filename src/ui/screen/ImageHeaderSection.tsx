import type { ReactNode } from 'react'

import { imagePath } from '../../i18n/images'
import { IconButton } from '../controls/IconButton'
import { NetworkImage } from '../pictures/NetworkImage'
import styles from './ImageHeaderSection.module.css'

interface Props {
  title?: string
  /** A picture behind the section, dimmed and fading into the page. */
  imageUrl?: string
  /** Draws an arrow beside the title that leads further. */
  onMore?: () => unknown
  children: ReactNode
}

/** The frame of the home's topics and of every other titled section. */
export function ImageHeaderSection({ title, imageUrl, onMore, children }: Props) {
  return (
    <section className={styles.section} aria-label={title}>
      {imageUrl && (
        <div className={styles.background}>
          <NetworkImage url={imageUrl} className={styles.image} placeholder={null} />
        </div>
      )}
      {title && (
        <header className={styles.header}>
          <h2 className={styles.title}>{title}</h2>
          {onMore && (
            <IconButton path={imagePath('right')} label={title} size={16} onPressed={onMore} />
          )}
        </header>
      )}
      {children}
    </section>
  )
}
