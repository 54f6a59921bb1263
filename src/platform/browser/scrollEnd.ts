/**
 * Sends the event `scrollend` where the browser has none, as Safari before 26.2, or forgets it, as Chromium when a
 * second finger comes.
 */
export function tellScrollEnds(): void {
  /** Without a step for so long, what scrolled has come to rest. */
  const restMs = 'onscrollend' in globalThis ? 500 : 100
  const moving = new Map<EventTarget, ReturnType<typeof setTimeout> | undefined>()
  let isTouched = false

  function wait(target: EventTarget) {
    clearTimeout(moving.get(target))
    moving.set(target, isTouched ? undefined : setTimeout(() => end(target), restMs))
  }
  function end(target: EventTarget) {
    moving.delete(target)
    target.dispatchEvent(new Event('scrollend'))
  }

  const options = { capture: true, passive: true }
  window.addEventListener('scroll', ({ target }) => wait(target!), options)
  window.addEventListener(
    'scrollend',
    ({ target }) => {
      clearTimeout(moving.get(target!))
      moving.delete(target!)
    },
    options,
  )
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
