import { atom, type Atom } from 'jotai'

import type { PageContext } from './pageContext'

const HIDE_AFTER_MS = 3_000

export interface ControlPanel {
  readonly isVisibleAtom: Atom<boolean>
  /** Brought by somebody who doesn't point, and so needs time to get there, it `stays` until it is hidden. */
  toggle(stays?: boolean): void
  show(): void
  hide(): void
  /** It stays while the viewer uses it. */
  hold(): void
  /** It goes some seconds after this. */
  release(): void
  /** As long as the keyboard is in it, nothing else lets it go. */
  setFocused(isFocused: boolean): void
}

/** Whether the controls lie over the video. They go by themselves. */
export function createControlPanel({ app, life }: PageContext): ControlPanel {
  const isVisibleAtom = atom(true)
  let stopWaiting = () => {}
  let isPinned = false
  let isFocused = false
  life.atEnd(() => stopWaiting())

  function hold() {
    stopWaiting()
  }
  function release() {
    stopWaiting()
    if (!isPinned && !isFocused) stopWaiting = app.clock.after(HIDE_AFTER_MS, hide)
  }
  function hide() {
    stopWaiting()
    isPinned = false
    isFocused = false
    app.store.set(isVisibleAtom, false)
  }
  function show() {
    app.store.set(isVisibleAtom, true)
    release()
  }
  return {
    isVisibleAtom,
    toggle(stays = false) {
      if (app.store.get(isVisibleAtom)) return hide()
      isPinned = stays
      show()
    },
    show,
    hide,
    hold,
    release,
    setFocused(next) {
      if (isFocused === next) return
      isFocused = next
      release()
    },
  }
}
