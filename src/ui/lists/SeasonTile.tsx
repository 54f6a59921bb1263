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
  rank,
  rankChangeIcon,
  size = 'medium',
  onTap,
}: Props) {
  const texts = useTexts()
  const badge = rankBadge(rank)
  return (
    <Pressable className={classes(styles.tile, styles[size])} onPressed={onTap}>
      <NetworkImage url={thumbnailUrl} className={styles.image} />
      <span className={styles.text}>
        <span className={styles.badges}>
          {badge && rank && (
            // Lazy: all badges of a grid in one frame would hold up the finger.
            <img
              className={styles.badge}
              src={badge}
              alt={texts.work_list.rank({ rank })}
              loading="lazy"
            />
          )}
          {rankChangeIcon && <Icon path={rankChangeIcon} size={14} />}
        </span>
        <span className={styles.details}>
          <span className={styles.title}>{title}</span>
          <span className={styles.count}>
            <img src={imagePath('favorite_on')} alt={texts.favorite.title} />
            <span className={styles.number}>{formatCoinCount(favoriteCount)}</span>
          </span>
        </span>
      </span>
    </Pressable>
  )
}

function rankBadge(rank: number | undefined): string | undefined {
  if (rank === undefined || !Number.isInteger(rank) || rank < 1 || rank > 15) return undefined
  return imagePath(`ranking_${rank}` as 'ranking_1')
}
