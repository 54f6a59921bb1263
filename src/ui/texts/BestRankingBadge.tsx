/*
 * Turns a season's best ranking into a badge of genre and place, or falls back to its episode
 * count. The ranking's type and the layout choose the style, and the layout also decides which
 * icon may appear. A tap handler makes the badge pressable; the episode count never is.
 */
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { genreRankingTypeOf, overallGenre, type BestRanking } from '../../models/bestRanking'
import { classes } from '../classes'
import { Pressable } from '../controls/Pressable'
import { Icon } from '../pictures/Icon'
import styles from './BestRankingBadge.module.css'

export type GenreRankingLayoutType = 'workList' | 'recommendation'

interface Props {
  bestRanking?: BestRanking
  /** Shown when there is no place worth a badge. */
  episodeCount: number
  layout?: GenreRankingLayoutType
  onTap?: (ranking: BestRanking) => unknown
}

/** Where a season stands in the rankings, or how many episodes it has. */
export function BestRankingBadge({ bestRanking, episodeCount, layout = 'workList', onTap }: Props) {
  const texts = useTexts().work_list
  const type = genreRankingTypeOf(bestRanking)
  // Past this check the ranking is surely there. Without one, 12 episodes give the count and 0
  // give nothing.
  if (!bestRanking || type === 'none') {
    if (episodeCount < 1) return null
    return <span className={styles.count}>{texts.total_episode({ episodeCount })}</span>
  }

  const { genreName, genreDisplayName = '', periodType, rank } = bestRanking
  const rankLabel = periodType === 'all' ? texts.ranking_all_period : texts.ranking_day_period
  // Only the overall ranking names its period here; another genre shows its display name alone, or
  // an empty text when that is absent.
  const genre =
    genreName === overallGenre ? texts.genre_all_top_ranking({ rankLabel }) : genreDisplayName
  const place = texts.rank({ rank })
  // The arrow needs a handler as well as the `workList` layout.
  const content = (
    <>
      {layout === 'recommendation' && (
        <Icon tinted path={imagePath('icon_rank_red')} size={12} className={styles.mark} />
      )}
      <span className={styles.texts}>
        <span className={styles.genre}>{genre}</span>
        <span>{place}</span>
      </span>
      {layout === 'workList' && onTap && (
        <Icon tinted path={imagePath('right')} size={8} className={styles.mark} />
      )}
    </>
  )
  const className = classes(styles.badge, styles[layout], styles[type])
  return onTap ? (
    <Pressable className={className} onPressed={() => onTap(bestRanking)}>
      {content}
    </Pressable>
  ) : (
    <span className={className}>{content}</span>
  )
}
