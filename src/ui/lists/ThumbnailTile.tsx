import type { CSSProperties, ReactNode } from 'react'

import { imagePath } from '../../i18n/images'
import { classes } from '../classes'
import { Pressable } from '../controls/Pressable'
import { Icon } from '../pictures/Icon'
import { NetworkImage } from '../pictures/NetworkImage'
import { useScreenWidth } from '../useScreenSize'
import { thumbnailCardSize, type ThumbnailCardSizeType } from './thumbnailCardSize'
import styles from './ThumbnailTile.module.css'

interface Props {
  thumbnailUrl: string
  /** Under the picture. */
  title?: string
  titleMaxLines?: number
  type?: ThumbnailCardSizeType
  /** Instead of the type's own; the height follows. A grid's cells give '100%'. */
  width?: CSSProperties['width']
  /** What screen readers say when there is no title. */
  label?: string
  /** Stands on the lower edge of the picture, such as a `ProgressBar`. */
  over?: ReactNode
  /** While works are chosen: dims the picture and draws a tick or its empty place. */
  ticked?: boolean
  onTap?: () => unknown
}

/** The picture of a work or season, the same on all screens. */
export function ThumbnailTile({
  thumbnailUrl,
  title,
  titleMaxLines = 2,
  type = 'tile',
  width,
  label = title,
  over,
  ticked,
  onTap,
}: Props) {
  const size = thumbnailCardSize(type, useScreenWidth())
  const isChoice = ticked !== undefined
  const content = (
    <>
      <span className={styles.picture}>
        <NetworkImage url={thumbnailUrl} width="100%" height="100%" />
        {over && <span className={styles.over}>{over}</span>}
        {isChoice && (
          <span className={classes(styles.choice, ticked && styles.ticked)}>
            <Icon path={imagePath(ticked ? 'check_on' : 'check_off')} />
          </span>
        )}
      </span>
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
    <Pressable
      className={styles.tile}
      style={style}
      aria-label={label}
      role={isChoice ? 'checkbox' : undefined}
      aria-checked={ticked}
      repeatable={isChoice}
      onPressed={onTap}
    >
      {content}
    </Pressable>
  ) : (
    <span className={styles.tile} style={style}>
      {content}
    </span>
  )
}
