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
    const timer = isTouched ? undefined : setTimeout(() => requestAnimationFrame(end), restMs)
    moving.set(target, timer)

    /** A phone that was busy hears of the latest steps just before. */
    function end() {
      if (moving.get(target) !== timer) return
      moving.delete(target)
      target.dispatchEvent(new Event('scrollend'))
    }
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
  function follow({ touches }: TouchEvent) {
    isTouched = touches.length > 0
    for (const target of moving.keys()) wait(target)
  }
  window.addEventListener(
    'touchstart',
    (event) => {
      follow(event)
      // Only the touched element is told when it has left the page meanwhile, as a skeleton does.
      for (const type of ['touchend', 'touchcancel'] as const)
        event.target!.addEventListener(type, follow as EventListener, options)
    },
    options,
  )
}
