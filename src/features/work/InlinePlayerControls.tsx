/*
 * Lays a tappable picture and the playback controls over the video once an episode is loaded. Each
 * control reads just the piece of video or transport state that it shows, and hands its presses to
 * the work's `transport` or `playback`; nothing is kept here. The controls stay mounted while the
 * panel is hidden, but are inert.
 */
import { useAtomValue } from 'jotai'

import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { useSpokenNames } from '../../i18n/spokenNames'
import { classes } from '../../ui/classes'
import { IconButton } from '../../ui/controls/IconButton'
import { SeekBar } from '../../ui/controls/SeekBar'
import { formatPlaybackClock } from '../player/playbackClock'
import { useVideoState } from '../player/useVideoState'
import type { WorkPage } from '../player/workPage'
import styles from './InlinePlayerControls.module.css'

interface Props {
  work: WorkPage
  /** A tap on the picture shows and hides the controls. */
  onToggle: () => void
}

/** What lies over the video in the page. */
export function InlinePlayerControls({ work, onToggle }: Props) {
  const { kind } = useAtomValue(work.playback.atom)
  const isVisible = useAtomValue(work.panel.isVisibleAtom)
  const names = useSpokenNames()
  // Comes after the hooks, which have to run in the same order on every render. The parts below
  // are mounted only for a loaded episode.
  if (kind !== 'loaded') return null
  return (
    <>
      <button
        type="button"
        className={styles.picture}
        aria-label={names.showControls}
        aria-expanded={isVisible}
        onClick={onToggle}
      />
      <div className={classes(styles.controls, !isVisible && styles.hidden)} inert={!isVisible}>
        <SpeedButton work={work} />
        <TransportButtons work={work} />
        <Time work={work} />
        <Position work={work} />
      </div>
    </>
  )
}

function SpeedButton({ work: { transport } }: { work: WorkPage }) {
  // The speed is part of the picture's name, so there has to be a picture for each speed that
  // `changeSpeed` can set: 1.5 asks for `playback_speed_1.5`.
  const speed = useAtomValue(transport.speedAtom)
  return (
    <div className={styles.settings}>
      <IconButton
        repeatable
        path={imagePath(`playback_speed_${speed}`)}
        label={useTexts().episode_player.playback_speed}
        onPressed={transport.changeSpeed}
      />
    </div>
  )
}

function TransportButtons({ work: { video, transport, playback } }: { work: WorkPage }) {
  const names = useSpokenNames()
  // Taken from the video and not from the last press, so that picture and label are also right
  // when something else pauses it.
  const isPlaying = useVideoState(video, (state) => state.isPlaying)
  return (
    <div className={styles.transport}>
      <IconButton
        repeatable
        size={40}
        path={imagePath('backward_five_seconds')}
        label={names.fiveSecondsBack}
        onPressed={transport.stepBackward}
      />
      <IconButton
        repeatable
        size={48}
        path={imagePath(isPlaying ? 'pause' : 'play_arrow')}
        label={isPlaying ? names.pause : names.play}
        onPressed={playback.togglePlay}
      />
      <IconButton
        repeatable
        size={40}
        path={imagePath('forward_five_seconds')}
        label={names.fiveSecondsOn}
        onPressed={transport.stepForward}
      />
    </div>
  )
}

function Time({ work: { video } }: { work: WorkPage }) {
  // Whole seconds are enough for the clock: 61.2 and 61.8 both select 61, so the selected value
  // changes once a second at normal speed.
  const position = useVideoState(video, (state) => Math.floor(state.position))
  // The duration is undefined until it is known, and counts as 0 till then.
  const duration = useVideoState(video, ({ duration = 0 }) => Math.floor(duration))
  return (
    <span className={styles.time}>
      {formatPlaybackClock(position)} / {formatPlaybackClock(duration)}
    </span>
  )
}

function Position({ work: { video, transport } }: { work: WorkPage }) {
  const names = useSpokenNames()
  // Rounded to thousandths, so that the bar moves in steps: 12.3456 of 100 seconds becomes 0.123.
  // Without the check for 0, an unknown duration would give NaN or Infinity.
  const fraction = useVideoState(video, ({ position, duration = 0 }) =>
    duration > 0 ? Math.round((position / duration) * 1000) / 1000 : 0,
  )
  // Read while rendering, without following it. The spoken text is therefore as fresh as the last
  // render, which a new `fraction` brings about: in a video of 3600 seconds about every 3.6
  // seconds.
  const { position, duration = 0 } = video.state()
  return (
    <SeekBar
      className={styles.position}
      label={names.position}
      valueText={`${formatPlaybackClock(position)} / ${formatPlaybackClock(duration)}`}
      value={fraction}
      onChangeStart={transport.startScrub}
      onChange={transport.seekTo}
      onChangeEnd={transport.endScrub}
    />
  )
}
