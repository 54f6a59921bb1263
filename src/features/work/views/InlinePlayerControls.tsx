/*
 * Draws the layer of controls over the video in the page. A button as a picture-wide target
 * reports taps to the parent, which toggles the panel; the panel's atom then comes back here as
 * the visibility of the controls. Taps on the controls themselves go to the playback, the settings
 * or the full-screen callback.
 */
import { useAtomValue } from 'jotai'

import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useSpokenNames } from '../../../i18n/spokenNames'
import { strayTaps } from '../../../navigation/strayTaps'
import { classes } from '../../../ui/classes'
import { IconButton } from '../../../ui/controls/IconButton'
import type { WorkPage } from '../page/workPage'
import styles from './InlinePlayerControls.module.css'
import { PlaybackSeekBar, PlaybackTime } from './PlaybackPosition'
import { TransportButtons } from './TransportButtons'
import { useHoldByFocus } from './useHoldByFocus'
import { useSettingButtons } from './useSettingButtons'

interface Props {
  page: WorkPage
  /** A tap on the picture shows and hides the controls. Those that come without a pointer stay. */
  onToggle: (stays: boolean) => void
  onFullScreen: () => void
}

/** What lies over the video in the page. */
export function InlinePlayerControls({ page, onToggle, onFullScreen }: Props) {
  const app = useApp()
  const { kind } = useAtomValue(page.playback.atom)
  const isVisible = useAtomValue(page.panel.isVisibleAtom)
  const names = useSpokenNames()
  // This hook stands before the early return because React needs the same hooks in each render. It
  // gets the condition of that return as its flag.
  const hold = useHoldByFocus(page, kind === 'loaded')
  // In the other states there is neither a target nor a control here, and PlayerNotice speaks in
  // their place.
  if (kind !== 'loaded') return null
  // A click's detail counts pointer clicks and is 0 for one made by the keyboard. So Enter calls
  // onToggle(true) and the controls stay, while a finger's tap calls onToggle(false). Hidden
  // controls remain mounted, and inert keeps focus and taps away from them.
  return (
    <>
      <button
        type="button"
        className={styles.picture}
        aria-label={names.showControls}
        aria-expanded={isVisible}
        onClick={({ detail }) => onToggle(detail === 0)}
      />
      <div
        ref={strayTaps(app).dropUntilSeenIn}
        className={classes(styles.controls, !isVisible && styles.hidden)}
        inert={!isVisible}
        {...hold}
      >
        <SettingButtons page={page} />
        <TransportButtons page={page} className={styles.transport} />
        <PlaybackTime page={page} className={styles.time} />
        <IconButton
          className={styles.fullScreen}
          path={imagePath('full_screen')}
          label={names.fullScreen}
          onPressed={onFullScreen}
        />
        <PlaybackSeekBar page={page} className={styles.position} />
      </div>
    </>
  )
}

/**
 * An icon alone is drawn here, so its label is the spoken name: the button's own aria-label if it
 * has one, otherwise its label. The label is also the key and must differ between the buttons.
 */
function SettingButtons({ page }: { page: WorkPage }) {
  return (
    <div className={styles.settings}>
      {useSettingButtons(page).map(
        ({ path, label, 'aria-label': name = label, repeatable, onPressed }) => (
          <IconButton key={label} label={name} {...{ path, repeatable, onPressed }} />
        ),
      )}
    </div>
  )
}
