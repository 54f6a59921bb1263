/*
 * Arranges the full-screen controls: title and settings at the top, transport in the middle part,
 * time and seek bar at the end. The parent decides whether they are visible, and the panel stays
 * mounted while hidden. Touches and keys inside it release the page's panel, and focus can hold
 * it. Going to the episodes and leaving are callbacks of the parent, each tracked under its own
 * event first.
 */
import { useAtomValue } from 'jotai'
import { useLayoutEffect, useRef } from 'react'

import { isPremiumAtom } from '../../../core/subscriber'
import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { useSpokenNames } from '../../../i18n/spokenNames'
import { strayTaps } from '../../../navigation/strayTaps'
import { track } from '../../../net/track'
import { classes } from '../../../ui/classes'
import { IconButton } from '../../../ui/controls/IconButton'
import { usePlayingSeason } from '../page/usePlayingSeason'
import type { WorkPage } from '../page/workPage'
import { AutoPurchaseButton } from './AutoPurchaseButton'
import { ControlPanelButton } from './ControlPanelButton'
import { useIsEpisodeShown } from './EpisodePicture'
import { PlaybackSeekBar, PlaybackTime } from './PlaybackPosition'
import styles from './PlayerControlPanel.module.css'
import { PlayingTitle } from './PlayingTitle'
import { TransportButtons } from './TransportButtons'
import { useHoldByFocus } from './useHoldByFocus'
import { useSettingButtons } from './useSettingButtons'

interface Props {
  page: WorkPage
  /**
   * Comes from the parent, which also requires a picture. The panel's atom alone could show the
   * controls over a poster.
   */
  isVisible: boolean
  onLeave: () => void
  onEpisodes: () => void
}

/** All controls of the full-screen player, over the whole picture. */
export function PlayerControlPanel({ page, isVisible, onLeave, onEpisodes }: Props) {
  const app = useApp()
  const texts = useTexts()
  const names = useSpokenNames()
  const season = usePlayingSeason(page)
  // Automatic purchase is offered only to those without premium, and only once the playing season
  // is known, since the button needs its id.
  const isPremium = useAtomValue(isPremiumAtom)

  const panel = useRef<HTMLDivElement>(null)
  const isShown = useIsEpisodeShown(page)
  // The controls come by themselves with the first picture: a tap on the poster would pause what has just begun.
  useLayoutEffect(() => {
    // A layout effect runs before the browser paints, so the guard is set before the controls can
    // be seen. It is set again whenever the picture goes away and returns.
    if (isShown) strayTaps(app).dropUntilSeenIn(panel.current)
  }, [app, isShown])

  // Both handlers listen in the capture phase, so the release comes before the pressed button's
  // own handler; in the other order it would undo a hold that the button has just taken. The focus
  // props are spread last and would replace an earlier prop of the same name. While hidden, the
  // panel is inert, so its buttons can be neither focused nor tapped.
  return (
    <div
      ref={panel}
      className={classes(styles.panel, !isVisible && styles.hidden)}
      inert={!isVisible}
      // The controls stay while somebody uses them. Some of them then hold the panel for longer.
      onPointerDownCapture={page.panel.release}
      onKeyDownCapture={page.panel.release}
      {...useHoldByFocus(page, isVisible)}
    >
      <div className={styles.top}>
        <h1 className={styles.title}>
          <PlayingTitle page={page} />
        </h1>
        <div className={styles.settings}>
          <ControlPanelButton
            path={imagePath('playlist_play')}
            label={texts.work_detail_tab_item.main_story}
            onPressed={() => {
              track.event(app, 'tapWorkDetailFromFullScreenEpisode')
              onEpisodes()
            }}
          />
          {useSettingButtons(page).map((button) => (
            <ControlPanelButton key={button.label} {...button} />
          ))}
          {season && !isPremium && (
            <AutoPurchaseButton {...{ page, isVisible }} seasonId={season.id} />
          )}
        </div>
      </div>
      <TransportButtons page={page} className={styles.transport} />
      <div className={styles.bottom}>
        <PlaybackTime page={page} className={styles.time} />
        <IconButton
          path={imagePath('minimize')}
          label={names.leaveFullScreen}
          onPressed={() => {
            track.event(app, 'tapWorkDetailFromFullScreenCancellation')
            onLeave()
          }}
        />
        <PlaybackSeekBar large page={page} className={styles.position} />
      </div>
    </div>
  )
}
