/**
 * Made to be the `ref` of what follows a finger without scrolling. Chromium would take a quick swipe for the
 * start of a scroll, and the next tap for its end. React listens passively. Two fingers zoom.
 */
export function keepSwipes(element: HTMLElement | null) {
  const keep = (event: TouchEvent) => {
    const isSwipe = event.touches.length === 1 && !scrollsItself(event.target)
    if (isSwipe && event.cancelable) event.preventDefault()
  }
  element?.addEventListener('touchmove', keep, { passive: false })
  return () => element?.removeEventListener('touchmove', keep)
}

/** Whether a finger there moves a long text, marked by `data-scrolls`. */
export function scrollsItself(target: EventTarget | null): boolean {
  const box = (target as Element).closest('[data-scrolls]')
  return box !== null && box.scrollHeight > box.clientHeight
}
