import { useAtomValue } from 'jotai'
import { useLayoutEffect, useRef } from 'react'

import { isPremiumAtom } from '../../../core/subscriber'
import { useTexts } from '../../../i18n/locale'
import type { WorkPage } from '../page/workPage'
import styles from './EpisodeListPanel.module.css'
import { EpisodeRows } from './EpisodeRows'
import { SeasonAutoPurchaseRow } from './SeasonAutoPurchaseRow'

/** So far below the upper edge the current episode stands at first, as a part of the height. */
const PLACE = 0.14

/** Every episode of the season, the current one in view. */
export function EpisodeListPanel({ page, onChosen }: { page: WorkPage; onChosen: () => void }) {
  const texts = useTexts()
  const season = useAtomValue(page.details.currentAtom)
  const isPremium = useAtomValue(isPremiumAtom)
  const scroller = useRef<HTMLDivElement>(null)
  const current = useRef<HTMLButtonElement>(null)

  useLayoutEffect(() => {
    const list = scroller.current!
    if (current.current) list.scrollTop = current.current.offsetTop - list.clientHeight * PLACE
  }, [])

  if (!season) return null
  const { mainEpisodes, makingEpisodes = [] } = season
  const total = (episodeCount: number) => (
    <span className={styles.total}>
      {texts.work_detail_summary.number_of_all_episodes({ episodeCount })}
    </span>
  )
  const rows = {
    page,
    currentRef: current,
    async onTap(episodeId: string) {
      if (await page.tapEpisode(episodeId)) onChosen()
    },
  }
  return (
    <div className={styles.panel}>
      <h2 className={styles.title}>
        {texts.work_detail_tab_item.main_story}
        {total(mainEpisodes.length)}
      </h2>
      {!isPremium && (
        <div className={styles.autoPurchase}>
          <SeasonAutoPurchaseRow page={page} season={season} />
        </div>
      )}
      <div ref={scroller} className={styles.list}>
        <EpisodeRows {...rows} episodes={mainEpisodes} />
        {makingEpisodes.length > 0 && (
          <>
            <h3 className={styles.title}>
              {texts.work_detail_summary.making_content}
              {total(makingEpisodes.length)}
            </h3>
            <EpisodeRows {...rows} episodes={makingEpisodes} />
          </>
        )}
      </div>
    </div>
  )
}
