/** In milliseconds: what has not moved for so long stands still, on a busy phone too. */
const REST_MS = 300
/** A finger that stays for so long clicks nothing. */
const HOLD_MS = 500

/**
 * While a list glides on after a swipe, Chromium takes the next tap for its end, wherever it falls: Back and the
 * tabs would not answer. A tap beside the list gets its click here, in the place of the browser's own.
 */
export function answerTapsBesideGlides(): void {
  let lastScroll: Pick<Event, 'target' | 'timeStamp'> = { target: null, timeStamp: -Infinity }
  let tap: TouchEvent | undefined

  function begin(event: TouchEvent) {
    const glides = event.timeStamp - lastScroll.timeStamp < REST_MS
    const isBeside = glides && !movesWith(lastScroll.target, event.target as Element)
    tap = isBeside && event.touches.length === 1 ? event : undefined
  }

  function end(event: TouchEvent) {
    if (!tap || event.timeStamp - tap.timeStamp > HOLD_MS) return
    // Then the browser sends none.
    event.preventDefault()
    const target = event.composedPath()[0] as HTMLElement
    if (target.matches(':read-write')) target.focus()
    const { clientX, clientY } = event.changedTouches[0]!
    const click = { bubbles: true, cancelable: true, composed: true, detail: 1, clientX, clientY }
    target.dispatchEvent(new MouseEvent('click', click))
  }

  const options = { capture: true, passive: true }
  window.addEventListener('scroll', (event) => (lastScroll = event), options)
  window.addEventListener('touchstart', begin, options)
  window.addEventListener('touchmove', () => (tap = undefined), options)
  // Comes last: a touch that somebody else has stopped is no tap.
  window.addEventListener('touchend', end, { passive: false })
}

/** What is pinned to the edge of a list, such as the bar with Back, stays where it is. */
function movesWith(list: EventTarget | null, touched: Element): boolean {
  for (let element: Element | null = touched; element;) {
    if (element === list) return true
    const { position } = getComputedStyle(element)
    if (/sticky|fixed/.test(position)) return false
    // It may hang on something around the list. An SVG doesn't say on what.
    element =
      (position === 'absolute' && (element as HTMLElement).offsetParent) || element.parentElement
  }
  return false
}
