import { atom, type Atom } from 'jotai'

import type { PageContext } from './pageContext'

const HIDE_AFTER_MS = 3_000

export interface ControlPanel {
  readonly isVisibleAtom: Atom<boolean>
  toggle(): void
  show(): void
  hide(): void
  /** It stays while the viewer uses it. */
  hold(): void
  /** It goes some seconds after this. */
  release(): void
}

/** Whether the controls lie over the video. They go by themselves. */
export function createControlPanel({ app, life }: PageContext): ControlPanel {
  const isVisibleAtom = atom(true)
  let stopWaiting = () => {}
  life.signal.addEventListener('abort', () => stopWaiting())

  function hold() {
    stopWaiting()
  }
  function release() {
    stopWaiting()
    stopWaiting = app.clock.after(HIDE_AFTER_MS, hide)
  }
  function hide() {
    stopWaiting()
    app.store.set(isVisibleAtom, false)
  }
  function show() {
    app.store.set(isVisibleAtom, true)
    release()
  }
  return {
    isVisibleAtom,
    toggle: () => (app.store.get(isVisibleAtom) ? hide() : show()),
    show,
    hide,
    hold,
    release,
  }
}
