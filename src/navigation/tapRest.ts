import { perApp } from '../core/app'
import { stackAtom } from './stack'

/** A finger that is on its way lands within this time, and nobody can aim at something new in less. */
const GLANCE_MS = 300
/** Of two quick taps, the second comes up to half a second after the first. */
const QUICK_MS = 500
/** In pixels: quick taps that lie further apart are meant for two things. */
const PLACE = 48
/** By then, whoever taps again and again has seen what is there now. */
const SERIES_MS = 1_000

/**
 * What has just opened or been uncovered takes no tap that was meant for what was there before: none that
 * comes before the viewer can have seen it, and none of a series of quick taps in one place that began
 * before. Fingers that swipe or scroll, keys, screen readers and Back are never held up.
 */
export const tapRest = perApp(({ store }) => {
  const uppermost = () => store.get(stackAtom).at(-1)?.id
  let stack: HTMLElement | null = null
  let drawn: number | undefined
  let drawnAt = 0
  let hasControls = false
  let hadControls = false
  let last = { x: 0, y: 0, at: -Infinity, seriesBegan: -Infinity }

  /** While the app starts there is nothing to tap, and no finger is on its way to it. */
  const restEnd = () => drawnAt + (hadControls ? GLANCE_MS : 0)

  /** When the first of the quick taps in this place came. */
  function seriesOf({ clientX: x, clientY: y, timeStamp: at }: MouseEvent) {
    const isAgain = at - last.at < QUICK_MS && Math.hypot(x - last.x, y - last.y) < PLACE
    last = { x, y, at, seriesBegan: isAgain ? last.seriesBegan : at }
    return at < drawnAt + SERIES_MS ? last.seriesBegan : at
  }

  function drop(event: MouseEvent) {
    if (!(event.target instanceof Node && stack?.contains(event.target))) return
    // A slow phone still shows the old page when a tap has opened the next.
    const isLate = uppermost() !== drawn
    // Keys and screen readers click without a press.
    const isTooSoon = event.detail > 0 && seriesOf(event) < restEnd()
    if (!isLate && !isTooSoon) return
    event.preventDefault()
    event.stopPropagation()
  }

  function noteDrawn() {
    drawnAt = performance.now()
    hasControls = Boolean(stack?.querySelector('button:not([inert] *)'))
    setTimeout(endRest, QUICK_MS + 1)
  }

  function endRest() {
    if (performance.now() >= drawnAt + QUICK_MS) stack?.toggleAttribute('data-resting', false)
  }

  return {
    /** Call it once something new is drawn; `top` is the id of the entry that lies uppermost now. */
    begin(top = drawn) {
      drawn = top
      drawnAt = Infinity
      hadControls = hasControls
      stack?.toggleAttribute('data-resting', true)
      // Counted from when the viewer can see it, however long that takes.
      requestAnimationFrame(noteDrawn)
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
