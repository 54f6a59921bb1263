import { atom, type Atom } from 'jotai'

import type { App } from '../../../core/app'
import { SEEK_STEP } from '../page/transport'
import type { WorkPage } from '../page/workPage'

export type DoubleTapSeekType = 'backward' | 'forward'

/** What the last double taps on one side add up to. It fades out with that in it. */
export interface DoubleTapSeekLabel {
  readonly seekType: DoubleTapSeekType
  readonly totalSeconds: number
  readonly isHidden: boolean
}

const DOUBLE_TAP_MS = 300
const LABEL_MS = 2_000
const QUICK = 1.5

export interface PictureGestures {
  readonly doubleTapLabelAtom: Atom<DoubleTapSeekLabel | null>
  /** The picture runs faster, as long as a finger holds it. */
  readonly isQuickPlayModeAtom: Atom<boolean>
  /**
   * One tap shows or hides the controls, two seek to the side on which they fall. `at` is when the finger
   * did it, in milliseconds: a busy phone hears of it later.
   */
  tap(side: DoubleTapSeekType, at: number): void
  startQuickPlay(): void
  /** Call it at every end of a touch, also of one that was no hold. */
  endQuickPlay(): void
}

/** What a finger does on the picture itself. */
export function createPictureGestures(
  { store, clock, platform }: App,
  { video, panel, transport }: WorkPage,
): PictureGestures {
  const doubleTapLabelAtom = atom<DoubleTapSeekLabel | null>(null)
  const isQuickPlayModeAtom = atom(false)
  let lastTap = -Infinity
  let stopToggling = () => {}
  let stopLabel = () => {}

  function seek(seekType: DoubleTapSeekType) {
    if (video.state().duration === undefined) return
    const hasMoved = seekType === 'forward' ? transport.stepForward() : transport.stepBackward()
    if (!hasMoved) return
    const before = store.get(doubleTapLabelAtom)
    const isMore = before?.seekType === seekType && !before.isHidden
    const totalSeconds = isMore ? before.totalSeconds + SEEK_STEP : SEEK_STEP
    const label = { seekType, totalSeconds, isHidden: false }
    store.set(doubleTapLabelAtom, label)
    stopLabel()
    stopLabel = clock.after(LABEL_MS, () =>
      store.set(doubleTapLabelAtom, { ...label, isHidden: true }),
    )
  }

  return {
    doubleTapLabelAtom,
    isQuickPlayModeAtom,
    tap(side, at) {
      stopToggling()
      if (at - lastTap < DOUBLE_TAP_MS) {
        lastTap = -Infinity
        panel.hide()
        return seek(side)
      }
      lastTap = at
      const label = store.get(doubleTapLabelAtom)
      // Between one double tap and the next, the controls would flash.
      if (label && !label.isHidden) stopToggling = clock.after(DOUBLE_TAP_MS, panel.toggle)
      else panel.toggle()
    },
    startQuickPlay() {
      if (!video.state().isPlaying) return
      store.set(isQuickPlayModeAtom, true)
      panel.hide()
      video.setSpeed(QUICK)
      platform.screen.vibrate()
    },
    endQuickPlay() {
      if (!store.get(isQuickPlayModeAtom)) return
      store.set(isQuickPlayModeAtom, false)
      transport.setSpeed(store.get(transport.speedAtom))
    },
  }
}
