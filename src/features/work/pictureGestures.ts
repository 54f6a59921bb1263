import { atom, type Atom } from 'jotai'

import type { App } from '../../core/app'
import type { WorkPage } from '../player/workPage'

export type SeekSide = 'backward' | 'forward'

/** What the last double taps on one side add up to. It fades out with that in it. */
export interface SeekLabel {
  readonly side: SeekSide
  readonly seconds: number
  readonly isHidden: boolean
}

const STEP = 5
const DOUBLE_TAP_MS = 300
const LABEL_MS = 2_000
const HURRY = 1.5

export interface PictureGestures {
  readonly labelAtom: Atom<SeekLabel | null>
  /** The picture runs faster, as long as a finger holds it. */
  readonly isHurryingAtom: Atom<boolean>
  /**
   * One tap shows or hides the controls, two seek to the side on which they fall. `at` is when the finger
   * did it, in milliseconds: a busy phone hears of it later.
   */
  tap(side: SeekSide, at: number): void
  hold(): void
  /** Call it at every end of a touch, also of one that was no hold. */
  letGo(): void
}

/** What a finger does on the picture itself. */
export function createPictureGestures(
  { store, clock, platform }: App,
  { video, panel, transport }: WorkPage,
): PictureGestures {
  const labelAtom = atom<SeekLabel | null>(null)
  const isHurryingAtom = atom(false)
  let lastTap = -Infinity
  let stopToggling = () => {}
  let stopLabel = () => {}

  function seek(side: SeekSide) {
    if (video.state().duration === undefined) return
    if (side === 'forward') transport.stepForward()
    else transport.stepBackward()
    const before = store.get(labelAtom)
    const isMore = before?.side === side && !before.isHidden
    const label = { side, seconds: isMore ? before.seconds + STEP : STEP, isHidden: false }
    store.set(labelAtom, label)
    stopLabel()
    stopLabel = clock.after(LABEL_MS, () => store.set(labelAtom, { ...label, isHidden: true }))
  }

  return {
    labelAtom,
    isHurryingAtom,
    tap(side, at) {
      stopToggling()
      if (at - lastTap < DOUBLE_TAP_MS) {
        lastTap = -Infinity
        panel.hide()
        return seek(side)
      }
      lastTap = at
      const label = store.get(labelAtom)
      // Between one double tap and the next, the controls would flash.
      if (label && !label.isHidden) stopToggling = clock.after(DOUBLE_TAP_MS, panel.toggle)
      else panel.toggle()
    },
    hold() {
      if (!video.state().isPlaying) return
      store.set(isHurryingAtom, true)
      panel.hide()
      video.setSpeed(HURRY)
      platform.screen.vibrate()
    },
    letGo() {
      if (!store.get(isHurryingAtom)) return
      store.set(isHurryingAtom, false)
      transport.setSpeed(store.get(transport.speedAtom))
    },
  }
}
