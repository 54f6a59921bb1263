/*
 * Loads the feed and shows a loading view, an error with a way to reload, or the clips. Once there
 * is data, the pager takes over: its swipes go to the players object as select, rest and refresh,
 * and the current slot comes back through an atom. The players enter when the page comes on
 * screen.
 */
import { useAtomValue } from 'jotai'
import { useEffect, useLayoutEffect } from 'react'

import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { useTexts } from '../../i18n/locale'
import { usePageState } from '../../navigation/perPage'
import { useIsOnScreen } from '../../navigation/useIsOnScreen'
import { track } from '../../net/track'
import { errorMessage } from '../../ui/states/ErrorView'
import { LoadingView } from '../../ui/states/LoadingView'
import { MessagePanel } from '../../ui/states/MessagePanel'
import { FeedPager } from './FeedPager'
import { feedPlayers } from './feedPlayers'
import { FeedSlotView } from './FeedSlotView'
import { currentSlotAtom, recommendFeed, type RecommendFeed } from './recommendFeed'
import styles from './RecommendFeedPage.module.css'

/** Clips of all seasons, one for each swipe. */
export function RecommendFeedPage() {
  const app = useApp()
  const texts = useTexts()
  const { state, data, error } = useLoaded(recommendFeed)
  useEffect(() => track.screen(app, 'recommendFeed'), [app])
  return <div className={styles.page}>{content()}</div>

  // Data is asked for first, so clips that are there stay in view whatever the loading state says;
  // the error panel is only for a feed without any.
  function content() {
    if (data) return <Clips feed={data} />
    if (state !== 'error') return <LoadingView />
    const reload = () => recommendFeed.load(app, 'reload')
    return (
      <MessagePanel
        message={`Error: ${errorMessage(texts, error)}`}
        action={{ label: texts.reload, onTap: reload }}
      />
    )
  }
}

/**
 * A component of its own, so that its hooks run only once there is a feed. The slots must not be
 * empty, because the pager reads the number of the first and the last without a check.
 */
function Clips({ feed: { slots } }: { feed: RecommendFeed }) {
  const players = usePageState(feedPlayers)
  const current = useAtomValue(currentSlotAtom)
  const isOnScreen = useIsOnScreen({ restsUnderDialogs: true })
  // What enter returns becomes the cleanup, which React runs when the page goes off screen or is
  // unmounted.
  useLayoutEffect(() => (isOnScreen ? players.enter() : undefined), [players, isOnScreen])
  // The function is returned, not called: it runs as the cleanup when the clips are unmounted, not
  // when they appear.
  useEffect(() => players.forgetPause, [players])
  return (
    <FeedPager
      slots={slots}
      current={current}
      onSelect={players.select}
      onRest={players.rest}
      onPullDown={players.refresh}
      renderSlot={(slot) => (
        <FeedSlotView slot={slot} players={players} isLast={slot === slots.at(-1)} />
      )}
    />
  )
}
