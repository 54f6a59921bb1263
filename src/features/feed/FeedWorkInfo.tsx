/*
 * Shows the season behind a clip: its logo, badges, description and a button to watch it. The logo
 * gives way to the name as a heading if the image can't be loaded. Taps on the ranking badge and
 * on the button go to the handlers of the caller, so nothing here knows where they lead.
 */
import { useState } from 'react'

import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { BestRanking } from '../../models/bestRanking'
import { WhiteButton } from '../../ui/controls/Button'
import { NetworkImage } from '../../ui/pictures/NetworkImage'
import { BestRankingBadge } from '../../ui/texts/BestRankingBadge'
import { CollapsibleText } from '../../ui/texts/CollapsibleText'
import type { RecommendFeedItem } from './feedPage'
import styles from './FeedWorkInfo.module.css'
import { NewReleaseBadge } from './NewReleaseBadge'

interface Props {
  season: RecommendFeedItem['season']
  /** Absent where no badge leads to a ranking. */
  onRankingTap?: (ranking: BestRanking) => unknown
  onWatch: () => unknown
}

/** What a clip advertises, and the way into it. */
export function FeedWorkInfo({ season, onRankingTap, onWatch }: Props) {
  const texts = useTexts().recommend_feed
  // Nothing sets this back to false: after one failure the name stays for as long as this
  // component is mounted, even if another logo URL comes in.
  const [logoFailed, setLogoFailed] = useState(false)
  // A season without a publishing day gets -1, which matches no entry in the badge's list of
  // labels, so no release badge appears. Zero would not do as the default, since it means released
  // today.
  const { name, logoImageUrl, bestRanking, totalEpisodeCount, daysSincePublished = -1 } = season
  return (
    <div className={styles.info}>
      {logoFailed ? (
        <h2 className={styles.name}>{name}</h2>
      ) : (
        <NetworkImage
          eager
          fit="contain"
          url={logoImageUrl}
          alt={name}
          placeholder={null}
          className={styles.logo}
          onError={() => setLogoFailed(true)}
        />
      )}
      <div className={styles.badges}>
        <NewReleaseBadge daysSinceRelease={daysSincePublished} />
        <BestRankingBadge
          bestRanking={bestRanking}
          episodeCount={totalEpisodeCount}
          layout="recommendation"
          onTap={onRankingTap}
        />
      </div>
      <div className={styles.story} data-scrolls tabIndex={-1}>
        <CollapsibleText text={season.description} />
      </div>
      <div className={styles.watch}>
        <WhiteButton
          label={texts.watch_full_episode}
          iconPath={imagePath('icon_play_border_2')}
          size="small"
          horizontalPadding="min(40px, var(--screen-width) / 8)"
          onPressed={onWatch}
        />
      </div>
    </div>
  )
}
