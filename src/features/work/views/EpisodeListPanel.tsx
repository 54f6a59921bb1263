/*
 * Lists the main episodes of the current season and, below a heading of their own, its making
 * episodes. Both kinds and the heading share one array of rows, so that the long list can address
 * each by a single index. The list scrolls to the current episode when the panel appears, and a
 * successful choice is reported to the caller.
 */
import { useAtomValue } from 'jotai'
import { useEffectEvent, useLayoutEffect, useRef } from 'react'

import { isPremiumAtom } from '../../../core/subscriber'
import { useTexts } from '../../../i18n/locale'
import { LongList, type LongListHandle } from '../../../ui/lists/LongList'
import type { WorkPage } from '../page/workPage'
import styles from './EpisodeListPanel.module.css'
import { EpisodeRow } from './EpisodeRows'
import { SeasonAutoPurchaseRow } from './SeasonAutoPurchaseRow'

/** So far below the upper edge the current episode stands at first, as a part of the height. */
const PLACE = 0.14

/**
 * The literal type lets a comparison with this value tell the heading apart from the episodes in
 * rows.
 */
const makingTitle = 'makingTitle' as const

/** Every episode of the season, the current one in view. */
export function EpisodeListPanel({ page, onChosen }: { page: WorkPage; onChosen: () => void }) {
  const texts = useTexts()
  const season = useAtomValue(page.details.currentAtom)
  const currentId = useAtomValue(page.currentIdAtom)
  const isPremium = useAtomValue(isPremiumAtom)
  const scroller = useRef<HTMLDivElement>(null)
  const list = useRef<LongListHandle>(null)
  const { mainEpisodes = [], makingEpisodes = [] } = season ?? {}
  // The heading takes up an index of its own: ten main and two making episodes give 13 rows, with
  // the heading at index 10. Without making episodes there is no heading.
  const rows =
    makingEpisodes.length > 0 ? [...mainEpisodes, makingTitle, ...makingEpisodes] : mainEpisodes

  // An index of -1 means that the current episode isn't among the rows, and the first row needs no
  // scrolling. The negative offset leaves room above the row: in a list 500 pixels high it is -70.
  const showCurrent = useEffectEvent(() => {
    const index = rows.findIndex((row) => row !== makingTitle && row.id === currentId)
    if (index > 0)
      list.current?.scrollToIndex(index, { offset: -scroller.current!.clientHeight * PLACE })
  })
  // Runs once, when the panel mounts and before the browser paints. A later change of episode
  // leaves the viewer's scroll position alone.
  useLayoutEffect(() => showCurrent(), [])

  // Has to stay below the hooks, which React needs to be called in the same order in every render.
  // The empty defaults above let them run without a season.
  if (!season) return null
  const total = (episodeCount: number) => (
    <span className={styles.total}>
      {texts.work_detail_summary.number_of_all_episodes({ episodeCount })}
    </span>
  )
  // The caller hears of the choice once the player has answered, and not at all if the answer is
  // false.
  async function choose(episodeId: string) {
    if (await page.playback.choose(episodeId)) onChosen()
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
        <LongList
          ref={list}
          scroller={scroller}
          itemCount={rows.length}
          renderItem={(index) => {
            const row = rows[index]!
            return row === makingTitle ? (
              <h3 className={styles.title}>
                {texts.work_detail_summary.making_content}
                {total(makingEpisodes.length)}
              </h3>
            ) : (
              <EpisodeRow key={row.id} page={page} item={row} onTap={choose} />
            )
          }}
        />
      </div>
    </div>
  )
}
