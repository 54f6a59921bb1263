import { useSyncExternalStore } from 'react'

/** The element in which the app stands: the phone's screen, or a frame of its size. */
function screenElement(): HTMLElement {
  return document.getElementById('root') ?? document.body
}

// A hundred tiles ask: one of them measures, for all.
const listeners = new Set<() => void>()
let observer: ResizeObserver | undefined
let width: number | undefined

function watch(onChange: () => void) {
  observer ??= new ResizeObserver(() => {
    width = undefined
    for (const listener of listeners) listener()
  })
  if (listeners.size === 0) observer.observe(screenElement())
  listeners.add(onChange)
  return () => {
    listeners.delete(onChange)
    if (listeners.size > 0) return
    observer?.disconnect()
    width = undefined
  }
}

/** For sizes that must be numbers; styles use `var(--screen-width)`. */
export function useScreenWidth(): number {
  return useSyncExternalStore(watch, () => (width ??= screenElement().clientWidth || 390))
}
