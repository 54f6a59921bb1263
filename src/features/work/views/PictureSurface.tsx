/*
 * Takes pointer and click events on a single button over the picture and turns them into gestures.
 * A press that lasts starts quick play until it is let go; a shorter one is passed on as a tap
 * with its side and time, from which the gestures object makes its double taps. This component
 * remembers only the touch under way. The labels and the badge read their state from the atoms of
 * the same gestures object.
 */
import { useAtomValue } from 'jotai'
import { useEffect, useRef, useState, type MouseEvent, type PointerEvent } from 'react'

import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { useSpokenNames } from '../../../i18n/spokenNames'
import { classes } from '../../../ui/classes'
import { keepSwipes } from '../../../ui/keepSwipes'
import { Icon } from '../../../ui/pictures/Icon'
import type { ControlPanel } from '../page/controlsVisibility'
import type { WorkPage } from '../page/workPage'
import {
  createPictureGestures,
  type PictureGestures,
  type DoubleTapSeekType,
} from './pictureGestures'
import styles from './PictureSurface.module.css'

const HOLD_MS = 500
/** A finger that moves further, in pixels, holds nothing. */
const SLOP = 18

/** Takes the touches of the full-screen picture, and shows what they do. */
export function PictureSurface({ page }: { page: WorkPage }) {
  const app = useApp()
  const names = useSpokenNames()
  const isExpanded = useAtomValue(page.panel.isVisibleAtom)
  // The initializer runs once, so the gestures keep their state, and the app and page they were
  // made with, over all renders.
  const [gestures] = useState(() => createPictureGestures(app, page))
  // The function is returned as the cleanup, not called here: a player that goes away during a
  // hold ends quick play too.
  useEffect(() => gestures.endQuickPlay, [gestures])
  // Changes here cause no render. The empty stopWaiting lets the first press cancel a timer that
  // does not exist yet.
  const touch = useRef({ x: 0, y: 0, isLong: false, stopWaiting: () => {} }).current

  function press({ clientX: x, clientY: y, button, currentTarget, pointerId }: PointerEvent) {
    // A second finger cancels the first one's timer before its stop function is overwritten below.
    touch.stopWaiting()
    if (button !== 0) return
    // Then the end of the touch is told here, wherever and however it comes.
    currentTarget.setPointerCapture(pointerId)
    const stopWaiting = app.clock.after(HOLD_MS, () => {
      touch.isLong = true
      gestures.startQuickPlay()
    })
    // isLong is cleared here and not on release, because the click comes after the release and
    // still has to know that the touch was a hold.
    Object.assign(touch, { x, y, isLong: false, stopWaiting })
  }
  function move({ clientX, clientY }: PointerEvent) {
    // The distance is measured from where the press began: 12 pixels across and 12 down make about
    // 17 and the hold goes on, 13 and 13 make about 18.4 and cancel the timer. Once quick play
    // runs, movement alone does not end it.
    if (Math.hypot(clientX - touch.x, clientY - touch.y) > SLOP) touch.stopWaiting()
  }
  // Runs after short touches as well, so endQuickPlay is also called when no quick play was
  // started.
  function letGo() {
    touch.stopWaiting()
    gestures.endQuickPlay()
  }
  function tap({ detail, clientX, currentTarget, timeStamp }: MouseEvent) {
    // The keyboard falls on no side.
    if (detail === 0) return page.panel.toggle(true)
    // The click that ends a hold must not count as a tap.
    if (touch.isLong) return
    const { left, width } = currentTarget.getBoundingClientRect()
    // On a surface that starts at 0 and is 800 wide, 399 is backward and 400 is forward.
    gestures.tap(clientX < left + width / 2 ? 'backward' : 'forward', timeStamp)
  }

  return (
    <>
      <button
        ref={keepSwipes}
        type="button"
        className={styles.surface}
        aria-label={names.showControls}
        aria-expanded={isExpanded}
        onPointerDown={press}
        onPointerMove={move}
        onLostPointerCapture={letGo}
        onContextMenu={(event) => event.preventDefault()}
        onClick={tap}
      />
      <Label gestures={gestures} panel={page.panel} side="backward" />
      <Label gestures={gestures} panel={page.panel} side="forward" />
      <Badge gestures={gestures} />
    </>
  )
}

interface LabelProps {
  gestures: PictureGestures
  panel: ControlPanel
  side: DoubleTapSeekType
}

/**
 * Both sides are mounted, but there is one label atom with one side, so at most one of them draws.
 * A label that is hidden or covered by the controls keeps its element and only changes its class.
 */
function Label({ gestures, panel, side }: LabelProps) {
  const texts = useTexts()
  const label = useAtomValue(gestures.doubleTapLabelAtom)
  const isCovered = useAtomValue(panel.isVisibleAtom)
  if (label?.seekType !== side) return null
  return (
    <p
      className={classes(
        styles.label,
        styles[side],
        (label.isHidden || isCovered) && styles.hidden,
      )}
      role="status"
    >
      <Icon path={imagePath(side === 'forward' ? 'skip' : 'back')} />
      {label.totalSeconds}
      {texts.movie.seconds}
    </p>
  )
}

/**
 * The 1.5 is only the text shown. It has to be changed together with the speed that the gestures
 * set.
 */
function Badge({ gestures }: { gestures: PictureGestures }) {
  const texts = useTexts()
  if (!useAtomValue(gestures.isQuickPlayModeAtom)) return null
  return (
    <p className={styles.badge} role="status">
      {texts.playback_speed_unit({ speed: 1.5 })}
      <span className={styles.arrows}>
        <Icon path={imagePath('play_arrow')} size={12} />
        <Icon path={imagePath('play_arrow')} size={12} />
      </span>
    </p>
  )
}
