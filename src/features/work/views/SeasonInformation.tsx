/*
 * Lays out what a work's page shows under the player, from the season strip down to the provider
 * banner. The loaded details come from page.details.atom, and their currentSeasonIndex picks the
 * season that the parts below are given. A tap in the strip goes to page.details.select, and the
 * new season comes back through the atom, so no copy of the choice is kept here. The one local
 * state is whether the story is unfolded.
 */
import { useAtomValue } from 'jotai'
import { useState, type Ref } from 'react'

import { isPremiumAtom } from '../../../core/subscriber'
import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { WhiteButton } from '../../../ui/controls/Button'
import { Pressable } from '../../../ui/controls/Pressable'
import { Icon } from '../../../ui/pictures/Icon'
import type { WorkPage } from '../page/workPage'
import { FreeAccessRows } from '../unlock/FreeAccessRows'
import { EpisodeRows } from './EpisodeRows'
import { openTappedLink } from './openTappedLink'
import { ProviderBanner } from './ProviderBanner'
import { RecommendedSeasons } from './RecommendedSeasons'
import { SeasonAutoPurchaseRow } from './SeasonAutoPurchaseRow'
import styles from './SeasonInformation.module.css'
import { SeasonStrip } from './SeasonStrip'
import { SeasonSummary } from './SeasonSummary'
import { showEpisodeList } from './showEpisodeList'
import { WorkStoryBlock } from './WorkStoryBlock'

/**
 * WorkDetailPage owns the episodes ref and scrolls to it when the viewer leaves the full screen
 * for the episode list. It is empty until a season is drawn.
 */
interface Props {
  page: WorkPage
  /** Where they begin. */
  episodes: Ref<HTMLDivElement>
}

/** What stands below the player: the season, its episodes, and what to watch next. */
export function SeasonInformation({ page, episodes }: Props) {
  const app = useApp()
  const texts = useTexts()
  const info = useAtomValue(page.details.atom)
  const isPremium = useAtomValue(isPremiumAtom)
  const [isStoryOpen, setIsStoryOpen] = useState(false)
  // Undefined while there are no details, and also when the index points outside the list.
  const season = info?.seasons[info.currentSeasonIndex]
  // All hooks have to stay above this return, or their order would change once the details arrive.
  // As season is read through info, the check also tells the compiler that info is there.
  if (!season) return null
  const { mainEpisodes, makingEpisodes = [] } = season
  // This list decides whether the section exists at all, while the number in its heading comes
  // from the season's makingEpisodes.
  const making = info.displayMakingEpisodes ?? []
  const total = (episodeCount: number) =>
    texts.work_detail_summary.number_of_all_episodes({ episodeCount })

  // Headings count the season's whole list, rows draw the display list: with 60 main episodes of
  // which 12 are in displayMainEpisodes, the heading and the button say 60 above 12 rows. The key
  // on the story block makes it start afresh for another season, since it remembers whether its
  // diagram failed to load.
  return (
    <>
      <SeasonStrip
        seasons={info.seasons}
        current={info.currentSeasonIndex}
        onSelect={page.details.select}
      />
      <SeasonSummary page={page} season={season} />
      <div className={styles.free}>
        <FreeAccessRows afterWait={info.freeAfterWaitStatus} afterAd={info.freeAfterAdStatus} />
      </div>

      <div ref={episodes} className={styles.heading}>
        <h2 className={styles.title}>
          {texts.work_detail_tab_item.main_story}
          <span className={styles.total}>{total(mainEpisodes.length)}</span>
        </h2>
        <Pressable
          repeatable
          className={styles.toggle}
          aria-expanded={isStoryOpen}
          onPressed={() => setIsStoryOpen(!isStoryOpen)}
        >
          {texts.work_detail_accordion_button.season_information}
          <Icon tinted path={imagePath(isStoryOpen ? 'over' : 'under')} size={12} />
        </Pressable>
      </div>
      {!isPremium && (
        <div className={styles.autoPurchase}>
          <SeasonAutoPurchaseRow page={page} season={season} />
        </div>
      )}
      {isStoryOpen && (
        <WorkStoryBlock
          key={season.mainSeasonId}
          story={season.description}
          diagramUrl={season.introImageUrl}
          credits={season.creditInfo}
          onLinkTap={(link) => openTappedLink(app, link)}
        />
      )}

      <EpisodeRows page={page} episodes={info.displayMainEpisodes} />
      {making.length > 0 && (
        <>
          <h2 className={styles.making}>
            {texts.work_detail_summary.making_content}
            <span className={styles.total}>{total(makingEpisodes.length)}</span>
          </h2>
          <EpisodeRows page={page} episodes={making} />
        </>
      )}
      <div className={styles.all}>
        <WhiteButton
          expanded
          size="medium"
          label={texts.episodelist_show_all({ episodeCount: mainEpisodes.length })}
          onPressed={() => showEpisodeList(app, page)}
        />
      </div>

      <RecommendedSeasons seasons={season.recommendedSeasons} />
      <ProviderBanner season={season} />
    </>
  )
}
