/*
 * Chooses what lies over the player when it can't simply play: a lock, a message, a failure with a
 * way to retry, or a spinner. The kind of the playback state decides first; the age gate and the
 * video's own state matter only for the kinds that have no case of their own.
 */
import { useAtomValue } from 'jotai'

import { useTexts } from '../../i18n/locale'
import { useSpokenNames } from '../../i18n/spokenNames'
import { WhiteButton } from '../../ui/controls/Button'
import { LoadingSpinner } from '../../ui/states/LoadingSpinner'
import { isConnectionLost, isVideoConnectionLost } from '../player/connectionLost'
import { useVideoState } from '../player/useVideoState'
import type { WorkPage } from '../player/workPage'
import styles from './PlayerNotice.module.css'

/** Says in the player's place why nothing moves there. */
export function PlayerNotice({ work }: { work: WorkPage }) {
  const { playback, gate, video } = work
  const texts = useTexts()
  const names = useSpokenNames()
  const state = useAtomValue(playback.atom)
  const age = useAtomValue(gate.ageAtom)
  // Before the first frame the video counts as waiting even if it doesn't report buffering.
  const isWaiting = useVideoState(video, ({ isBuffering, hasFrame }) => isBuffering || !hasFrame)
  const isOffline = useVideoState(video, ({ error }) => !!error && isVideoConnectionLost(error))

  switch (state.kind) {
    case 'locked':
      return (
        <div className={styles.notice}>
          <Lock />
          <p>{names.locked}</p>
        </div>
      )
    // No retry is offered here, unlike for a failure.
    case 'unavailable':
      return <p className={styles.notice}>{texts.work_detail_load_failure.video_area_message}</p>
    case 'failed':
      return (
        <div className={styles.notice} role="alert">
          <p>
            {isConnectionLost(state.error)
              ? texts.error_dialog.guide
              : texts.work_detail_load_failure.video_area_message}
          </p>
          <WhiteButton
            size="small"
            label={texts.empty_panel.default_message.retry_action_title}
            onPressed={playback.retry}
          />
        </div>
      )
    default: {
      // Null and 'success' both let the spinner appear; any other value of the gate counts as
      // refused.
      const isRefused = age !== null && age !== 'success'
      // A refused viewer gets no spinner, as nothing is about to come. A loaded video is left
      // uncovered only while it neither waits nor has lost its connection: one that buffers gets
      // the spinner alone, one that is offline the guiding text as well.
      if (isRefused || (state.kind === 'loaded' && !isWaiting && !isOffline)) return null
      return (
        <div className={styles.waiting} role="status">
          <span className={styles.spinner}>
            <LoadingSpinner size={72} />
          </span>
          {isOffline && <p className={styles.offline}>{texts.error_dialog.guide}</p>}
        </div>
      )
    }
  }
}

/**
 * Hidden from screen readers, since the text beside it already says that the episode is locked.
 */
function Lock() {
  return (
    <svg className={styles.lock} viewBox="0 0 24 24" aria-hidden>
      <rect x="5" y="11" width="14" height="10" rx="2.5" />
      <path d="M8 11V7a4 4 0 0 1 8 0v4" />
    </svg>
  )
}
