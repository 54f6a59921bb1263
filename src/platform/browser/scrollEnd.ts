/** Without a step for so long, what scrolled has come to rest. */
const REST_MS = 100

/** Sends the event `scrollend` where the browser has none, as Safari before 26.2. */
export function tellScrollEnds(): void {
  if ('onscrollend' in globalThis) return
  const moving = new Map<EventTarget, ReturnType<typeof setTimeout> | undefined>()
  let isTouched = false

  function wait(target: EventTarget) {
    clearTimeout(moving.get(target))
    moving.set(target, isTouched ? undefined : setTimeout(() => end(target), REST_MS))
  }
  function end(target: EventTarget) {
    moving.delete(target)
    target.dispatchEvent(new Event('scrollend'))
  }

  const options = { capture: true, passive: true }
  window.addEventListener('scroll', (event) => wait(event.target!), options)
  // A finger that rests in the middle holds what it moves.
  for (const type of ['touchstart', 'touchend', 'touchcancel'] as const)
    window.addEventListener(
      type,
      ({ touches }) => {
        isTouched = touches.length > 0
        for (const target of moving.keys()) wait(target)
      },
      options,
    )
}
