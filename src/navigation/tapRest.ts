import { perApp } from '../core/app'
import { stackAtom } from './stack'

/** Of two quick taps, the second comes up to half a second after the first. */
const REST_MS = 500

/**
 * Whatever has just opened or been uncovered takes no tap for a moment: the second of two quick taps was
 * meant for what was there before. Fingers that swipe or scroll, keys, screen readers and Back are never
 * held up.
 */
export const tapRest = perApp(({ store }) => {
  const uppermost = () => store.get(stackAtom).at(-1)?.id
  let stack: HTMLElement | null = null
  let drawn: number | undefined
  let end = 0

  function drop(event: MouseEvent) {
    if (!(event.target instanceof Node && stack?.contains(event.target))) return
    // A slow phone still shows the old page when a tap has opened the next.
    const isLate = uppermost() !== drawn
    // Keys and screen readers click without a press.
    const isTooSoon = event.detail > 0 && event.timeStamp < end
    if (!isLate && !isTooSoon) return
    event.preventDefault()
    event.stopPropagation()
  }

  function endLater() {
    end = performance.now() + REST_MS
    setTimeout(() => {
      if (performance.now() >= end) stack?.toggleAttribute('data-resting', false)
    }, REST_MS + 1)
  }

  return {
    /** Call it once something new is drawn; `top` is the id of the entry that lies uppermost now. */
    begin(top = drawn) {
      drawn = top
      end = Infinity
      stack?.toggleAttribute('data-resting', true)
      // Counted from when the viewer can see it, however long that takes.
      requestAnimationFrame(() => setTimeout(endLater))
    },
    /** Keeps the taps from what stands in the stack's element; made to be its `ref`. */
    watch(element: HTMLElement | null) {
      stack = element
      const stop = new AbortController()
      // Touches become these only when they are taps. On the window, since dialogs listen on the document.
      for (const type of ['mousedown', 'click'] as const)
        window.addEventListener(type, drop, { capture: true, signal: stop.signal })
      return () => stop.abort()
    },
  }
})
