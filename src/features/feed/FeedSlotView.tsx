/*
 * Draws one slot of the feed: the clip when the slot has an item, otherwise a card with the day's
 * overall ranking. The last slot also carries the footer that tells of loading or its failure.
 */
import { memo } from 'react'

import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { overallGenre } from '../../models/bestRanking'
import { openWork } from '../../navigation/links'
import { genreRanking } from '../ranking/rankings'
import { FeedEndRankingCard } from './FeedEndRankingCard'
import { FeedFooter } from './FeedFooter'
import type { FeedPlayers } from './feedPlayers'
import styles from './FeedSlotView.module.css'
import type { RecommendFeedSlot } from './recommendFeed'
import { RecommendFeedItemView } from './RecommendFeedItemView'
import { useOpenRanking } from './useOpenRanking'

/**
 * The memo compares these one by one by identity, so a slot object that is rebuilt with equal
 * contents is drawn again.
 */
interface Props {
  slot: RecommendFeedSlot
  players: FeedPlayers
  /** Nothing follows yet. */
  isLast: boolean
}

/** A clip, or the end of a pass. A swipe draws only the slot that it brings near. */
export const FeedSlotView = memo(function FeedSlotView({ slot, players, isLast }: Props) {
  const { number, item } = slot
  return (
    <div className={styles.slot}>
      <div className={styles.content}>
        {item ? (
          <RecommendFeedItemView item={item} number={number} players={players} />
        ) : (
          <PassEnd />
        )}
      </div>
      {isLast && <FeedFooter />}
    </div>
  )
})

/**
 * The ranking is asked for here, not in the slot view, so slots with a clip never do so. Until it
 * is there the list is empty, and the card stands with its texts alone.
 */
function PassEnd() {
  const app = useApp()
  const openRanking = useOpenRanking()
  const { data = [] } = useLoaded(genreRanking(overallGenre).day)
  return (
    <FeedEndRankingCard
      rankings={data}
      onSeasonTap={({ id: seasonId, workId }) => openWork(app, { workId, seasonId })}
      onViewRankings={openRanking && (() => openRanking(overallGenre, 'day'))}
    />
  )
}
