/*
 * Chooses what stands over the picture when the episode does not simply play: the ways to unlock
 * it, a message, a retry or a spinner. The playback state picks the branch. Within the default
 * branch the video's buffering, its first frame and the age gate decide whether there is anything
 * to say.
 */
import { useAtomValue } from 'jotai'
import type { ReactNode } from 'react'

import { isConnectionLost } from '../../../core/lostAnswer'
import { useTexts } from '../../../i18n/locale'
import { isVideoConnectionLost } from '../../../platform/video'
import { classes } from '../../../ui/classes'
import { WhiteButton } from '../../../ui/controls/Button'
import { LoadingSpinner } from '../../../ui/states/LoadingSpinner'
import { useVideoState } from '../../video/useVideoState'
import type { WorkPage } from '../page/workPage'
import styles from './PlayerNotice.module.css'

interface Props {
  page: WorkPage
  /** The ways out of a locked episode. */
  unlocking: ReactNode
}

/** Says in the player's place why nothing moves there. */
export function PlayerNotice({ page, unlocking }: Props) {
  const { playback, gate, video } = page
  const texts = useTexts()
  const state = useAtomValue(playback.atom)
  const age = useAtomValue(gate.ageAtom)
  // Before the first frame this is true even when the video does not report buffering.
  const isWaiting = useVideoState(video, ({ isBuffering, hasFrame }) => isBuffering || !hasFrame)
  const isOffline = useVideoState(video, ({ error }) => isVideoConnectionLost(error))

  switch (state.kind) {
    case 'locked':
      // The parent supplies this element, so the page and the full screen share the notice with
      // different ways out. It is mounted only while the episode is locked.
      return unlocking
    case 'unavailable':
      return <p className={styles.notice}>{texts.work_detail_load_failure.video_area_message}</p>
    case 'failed':
      // A lost connection gets its own text, other errors the general one. Both can be retried,
      // unlike the unavailable episode above.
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
      // Null does not count as a refusal. After any answer but success no spinner turns, as
      // nothing is on its way.
      const isRefused = age !== null && age !== 'success'
      // A preparing episode always gets this far as waiting; a loaded one only without a frame or
      // while buffering, so the spinner returns when playback stalls. The offline text is rendered
      // with each spinner, and a recognised loss of connection only takes the late class from it.
      if (isRefused || (state.kind === 'loaded' && !isWaiting)) return null
      return (
        <div className={styles.waiting} role="status">
          <span className={styles.spinner}>
            <LoadingSpinner size={72} />
          </span>
          <p className={classes(styles.offline, !isOffline && styles.late)}>
            {texts.error_dialog.guide}
          </p>
        </div>
      )
    }
  }
}
