/*
 * Puts one clip together: the video surface, a full tap area that pauses and plays, the sound
 * button, the quality badge and the seek bar, with the season's info beside them. Playback belongs
 * to the shared players object; this view reads its state by slot number and passes taps back to
 * it. Ways out of the feed, to the work or to a ranking, are opened from here.
 */
import { useAtomValue } from 'jotai'

import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useSpokenNames } from '../../i18n/spokenNames'
import { openWork } from '../../navigation/links'
import { track } from '../../net/track'
import { isVideoConnectionLost } from '../../platform/video'
import { IconButton } from '../../ui/controls/IconButton'
import { Pressable } from '../../ui/controls/Pressable'
import { MessagePanel } from '../../ui/states/MessagePanel'
import { VideoQualityBadge } from '../video/VideoQualityBadge'
import type { RecommendFeedItem } from './feedPage'
import { useClipState, type FeedPlayers } from './feedPlayers'
import { FeedVideoSurface } from './FeedVideoSurface'
import { FeedWorkInfo } from './FeedWorkInfo'
import styles from './RecommendFeedItemView.module.css'
import { useOpenRanking } from './useOpenRanking'
import { VideoSeekBar } from './VideoSeekBar'

interface Props {
  item: RecommendFeedItem
  number: number
  players: FeedPlayers
}

/** One clip over the whole page, with what it advertises. */
export function RecommendFeedItemView({ item, number, players }: Props) {
  const app = useApp()
  const names = useSpokenNames()
  const openRanking = useOpenRanking()
  // Pause and sound are read without the slot number, so all slots that are drawn see the same two
  // values.
  const isPaused = useAtomValue(players.isPausedAtom)
  const isMuted = useAtomValue(players.isMutedAtom)
  // What has begun goes on by itself when the connection is back.
  const hasError = useClipState(
    players,
    number,
    ({ error, hasFrame }) => error && !(hasFrame && isVideoConnectionLost(error)),
  )
  const { season } = item

  // The tap is tracked with the clip's id before the work is opened. The restart point of 0 is
  // passed along with the season, explicitly and not left to a default.
  function watch() {
    track.event(app, 'recommendTabCtaTap', { creativeId: item.id })
    return openWork(app, { workId: season.workId, seasonId: season.id, restartPoint: 0 })
  }

  // An error takes away the video and its controls, but the info stays, so the work can still be
  // opened. A lost connection counts as an error only while the clip has no frame yet; any other
  // error brings the panel even in the middle of playing.
  return (
    <article className={styles.item} aria-label={season.name}>
      {hasError ? (
        <MessagePanel />
      ) : (
        <>
          <FeedVideoSurface
            players={players}
            number={number}
            posterUrl={item.loadingImageUrl}
            isPausedByUser={isPaused}
          />
          <Pressable
            repeatable
            className={styles.surface}
            aria-label={isPaused ? names.play : names.pause}
            onPressed={players.togglePlay}
          />
          <IconButton
            repeatable
            className={styles.mute}
            path={imagePath(isMuted ? 'icon_mute' : 'icon_unmute')}
            label={isMuted ? names.soundOn : names.soundOff}
            onPressed={players.toggleMute}
          />
          <VideoQualityBadge
            video={players.playerOf(number)}
            occasion="initial"
            top={24}
            left={24}
          />
          <VideoSeekBar players={players} number={number} />
        </>
      )}
      <div className={styles.info}>
        <FeedWorkInfo
          season={season}
          onRankingTap={
            openRanking && (({ genreName, periodType }) => openRanking(genreName, periodType))
          }
          onWatch={watch}
        />
      </div>
    </article>
  )
}
