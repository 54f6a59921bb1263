import type { CSSProperties } from 'react'

import { classes } from '../classes'
import { NetworkImage } from '../pictures/NetworkImage'
import { Pressable } from '../controls/Pressable'
import { thumbnailCardSize, type ThumbnailCardSizeType } from './thumbnailCardSize'
import styles from './ThumbnailTile.module.css'
import { useScreenWidth } from '../useScreenSize'

interface Props {
  imageUrl: string
  /** Under the picture. */
  title?: string
  titleMaxLines?: number
  type?: ThumbnailCardSizeType
  /** Instead of the type's own; the height follows. A grid's cells give '100%'. */
  width?: CSSProperties['width']
  /** What screen readers say when there is no title. */
  label?: string
  onTap?: () => unknown
}

/** The picture of a work or season, the same on all screens. */
export function ThumbnailTile({
  imageUrl,
  title,
  titleMaxLines = 2,
  type = 'tile',
  width,
  label = title,
  onTap,
}: Props) {
  const size = thumbnailCardSize(type, useScreenWidth())
  const content = (
    <>
      <NetworkImage url={imageUrl} className={styles.image} />
      {title && (
        <span
          className={classes(styles.title, titleMaxLines === 1 && styles.oneLine)}
          style={{ WebkitLineClamp: titleMaxLines }}
        >
          {title}
        </span>
      )}
    </>
  )
  const style = { width: width ?? size.width, '--ratio': size.width / size.height }
  return onTap ? (
    <Pressable className={styles.tile} style={style} aria-label={label} onPressed={onTap}>
      {content}
    </Pressable>
  ) : (
    <div className={styles.tile} style={style}>
      {content}
    </div>
  )
}
