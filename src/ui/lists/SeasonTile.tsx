import { formatCoinCount } from '../../i18n/formatCoinCount'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { classes } from '../classes'
import { Pressable } from '../controls/Pressable'
import { Icon } from '../pictures/Icon'
import { NetworkImage } from '../pictures/NetworkImage'
import styles from './SeasonTile.module.css'

export type SeasonTileSize = 'medium' | 'large'

interface Props {
  thumbnailUrl: string
  title: string
  favoriteCount: number
  /** Ranks 1 to 15 have a badge. */
  rank?: number
  /** A small picture under the badge: up, down or stay. */
  rankChangeIcon?: string
  size?: SeasonTileSize
  onTap: () => unknown
}

/** A season with its rank, name and number of favourites; as wide as its place allows. */
export function SeasonTile({
  thumbnailUrl,
  title,
  favoriteCount,
  rank = 0,
  rankChangeIcon,
  size = 'medium',
  onTap,
}: Props) {
  const texts = useTexts()
  const badgeWidth = badgeWidths[rank - 1]
  return (
    <Pressable className={classes(styles.tile, styles[size])} onPressed={onTap}>
      <NetworkImage url={thumbnailUrl} className={styles.image} />
      <span className={styles.text}>
        <span className={styles.badges}>
          {badgeWidth && (
            // Lazy: all badges of a grid in one frame would hold up the finger.
            <img
              className={styles.badge}
              src={imagePath(`ranking_${rank}` as 'ranking_1')}
              width={badgeWidth}
              height={48}
              alt={texts.work_list.rank({ rank })}
              loading="lazy"
            />
          )}
          {rankChangeIcon && <Icon path={rankChangeIcon} size={14} />}
        </span>
        <span className={styles.details}>
          <span className={styles.title}>{title}</span>
          <span className={styles.count}>
            <img src={imagePath('favorite_on')} alt={texts.favorite.title} width={12} height={12} />
            <span className={styles.number}>{formatCoinCount(favoriteCount)}</span>
          </span>
        </span>
      </span>
    </Pressable>
  )
}

/** Of the badges of ranks 1 to 15: the title beside one is in its place before the picture comes. */
const badgeWidths = [24, 33, 33, 37, 33, 33, 32, 33, 33, 52, 42, 52, 51, 56, 52]
