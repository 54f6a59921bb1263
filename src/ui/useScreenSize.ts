import { useSyncExternalStore } from 'react'

/** The element in which the app stands: the phone's screen, or a frame of its size. */
function screenElement(): HTMLElement {
  return document.getElementById('root') ?? document.body
}

function watch(onChange: () => void) {
  const observer = new ResizeObserver(onChange)
  observer.observe(screenElement())
  return () => observer.disconnect()
}

/** For sizes that must be numbers; styles use `var(--screen-width)`. */
export function useScreenWidth(): number {
  return useSyncExternalStore(watch, () => screenElement().clientWidth || 390)
}
