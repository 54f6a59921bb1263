import { useSyncExternalStore } from 'react'

/** The element in which the app stands: the phone's screen, or a frame of its size. */
function screenElement(): HTMLElement {
  return document.getElementById('root') ?? document.body
}

export interface ScreenSize {
  readonly width: number
  readonly height: number
}

// A hundred tiles ask: one of them measures, for all.
const listeners = new Set<() => void>()
let observer: ResizeObserver | undefined
let size: ScreenSize | undefined

function watch(onChange: () => void) {
  if (!observer) {
    observer = new ResizeObserver(() => {
      size = undefined
      for (const listener of listeners) listener()
    })
    // For good: else the next view would measure in the midst of being drawn, which is slow.
    observer.observe(screenElement())
  }
  listeners.add(onChange)
  return () => listeners.delete(onChange)
}

const measure = (): ScreenSize => {
  const { clientWidth: width, clientHeight: height } = screenElement()
  return { width, height }
}

/** Whether the screen is wider than high; styles ask `@container screen (orientation: landscape)`. */
export function isLandscape({ width, height } = measure()): boolean {
  return width > height
}

/** For sizes that must be numbers; styles use `var(--screen-width)` and `var(--screen-height)`. */
export function useScreenSize(): ScreenSize {
  return useSyncExternalStore(watch, () => (size ??= measure()))
}

export function useScreenWidth(): number {
  return useSyncExternalStore(watch, () => (size ??= measure()).width || 390)
}

export function useIsLandscape(): boolean {
  return useSyncExternalStore(watch, () => isLandscape((size ??= measure())))
}

/** How much of the screen's height the phone keeps for itself at the lower edge. */
export function safeBottomShare(): number {
  const screen = screenElement()
  const safeBottom = getComputedStyle(screen).getPropertyValue('--safe-bottom')
  return parseFloat(safeBottom) / screen.clientHeight || 0
}
