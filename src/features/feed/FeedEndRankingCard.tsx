/*
 * Draws a card with a title, a short ordered list of ranked seasons and, if a handler is given, a
 * button that leads to the rankings. The card cuts the list to suit the screen width and gives
 * each entry a tap handler that passes its season back to the caller. An entry puts the badge for
 * its rank and the icon for its change of rank beside the picture, name and favourite count. No
 * state is held here: the seasons and the ways out all come in through the props.
 */
import { formatCoinCount } from '../../i18n/formatCoinCount'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { SeasonRanking } from '../../models/seasonRankings'
import { PrimaryButton } from '../../ui/controls/Button'
import { Pressable } from '../../ui/controls/Pressable'
import { thumbnailCardSize } from '../../ui/lists/thumbnailCardSize'
import { Icon } from '../../ui/pictures/Icon'
import { NetworkImage } from '../../ui/pictures/NetworkImage'
import { GradientText } from '../../ui/texts/GradientText'
import { useScreenWidth } from '../../ui/useScreenSize'
import { rankChangeIconPath } from '../ranking/rankChangeIcon'
import styles from './FeedEndRankingCard.module.css'

interface Props {
  rankings: readonly SeasonRanking[]
  onSeasonTap: (season: SeasonRanking['season']) => unknown
  /** Absent where there is no ranking to go to. */
  onViewRankings?: () => unknown
}

const SMALL_SCREEN = 375

/** Stands where all clips have been seen. */
export function FeedEndRankingCard({ rankings, onSeasonTap, onViewRankings }: Props) {
  const texts = useTexts().recommend_feed
  // The limit itself counts as small: a width of 375 shows two entries, 376 shows three. A shorter
  // list is shown whole, because slice stops at its end.
  const shown = useScreenWidth() <= SMALL_SCREEN ? 2 : 3
  return (
    <section className={styles.card}>
      <p className={styles.title}>{texts.title}</p>
      <h2 className={styles.subtitle}>{texts.subtitle}</h2>
      <ol className={styles.seasons}>
        {rankings.slice(0, shown).map((ranking) => (
          <li key={ranking.season.id}>
            <Entry ranking={ranking} onTap={() => onSeasonTap(ranking.season)} />
          </li>
        ))}
      </ol>
      {onViewRankings && (
        <PrimaryButton label={texts.view_ranking} size="small" onPressed={onViewRankings} />
      )}
    </section>
  )
}

function Entry({ ranking, onTap }: { ranking: SeasonRanking; onTap: () => unknown }) {
  const texts = useTexts()
  // The comment is optional in the layout: without one, the gradient line is left out and the
  // favourite count follows the name directly.
  const { rank, season, seasonRankingComment: comment } = ranking
  const { width, height } = thumbnailCardSize('list', useScreenWidth())
  return (
    <Pressable feedback="row" className={styles.entry} onPressed={onTap}>
      <span className={styles.rank}>
        <TopRankBadge rank={rank} />
        <Icon path={rankChangeIconPath(ranking)} />
      </span>
      <NetworkImage
        url={season.landscapeThumbnailUrl}
        width={width}
        height={height}
        className={styles.picture}
      />
      <span className={styles.details}>
        <span className={styles.name}>{season.name}</span>
        {comment && <GradientText text={comment} className={styles.comment} />}
        <span className={styles.favourites}>
          <img src={imagePath('favorite_on')} alt={texts.favorite.title} width={16} height={16} />
          {formatCoinCount(season.seasonFavoriteCount)}
        </span>
      </span>
    </Pressable>
  )
}

/**
 * The order carries the meaning: a badge's place in the list is its rank minus one.
 */
const topRankBadges = ['no_1', 'no_2', 'no_3'] as const

function TopRankBadge({ rank }: { rank: number }) {
  const texts = useTexts().work_list
  // Rank 1 reads index 0 and gets 'no_1'; rank 4 reads index 3, finds nothing and gets the empty
  // span instead of an image.
  const badge = topRankBadges[rank - 1]
  return badge ? (
    <img src={imagePath(badge)} alt={texts.rank({ rank })} width={24} height={24} />
  ) : (
    <span className={styles.noBadge} />
  )
}
