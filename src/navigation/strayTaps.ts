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
 * Drops taps that were meant for what was there before. What has just opened or been uncovered takes none
 * that comes before the viewer can have seen it, and none of a series of quick taps in one place that began
 * before. Fingers that swipe or scroll, keys, screen readers and Back are never held up.
 */
export const strayTaps = perApp(({ store }) => {
  const uppermost = () => store.get(stackAtom).at(-1)?.id
  let stack: HTMLElement | null = null
  let drawn: number | undefined
  let drawnAt = 0
  /** The dialogs and sheets that have just closed. */
  let closed: readonly DOMRect[] = []
  /** For what came into a page that stood there already. */
  const cameAt = new WeakMap<Element, number>()
  let hasControls = false
  let hadControls = false
  let resting = 0
  let isPressDropped = false
  let last = { x: 0, y: 0, at: -Infinity, seriesBegan: -Infinity }

  function noteTap({ clientX: x, clientY: y, timeStamp: at }: MouseEvent) {
    const isAgain = at - last.at < QUICK_MS && Math.hypot(x - last.x, y - last.y) < PLACE
    last = { x, y, at, seriesBegan: isAgain ? last.seriesBegan : at }
  }

  /** Since when the viewer can see what stands there. */
  function seenSince(target: EventTarget | null) {
    let since = drawnAt
    for (let element = target as Element | null; element; element = element.parentElement)
      since = Math.max(since, cameAt.get(element) ?? 0)
    return since
  }

  /** Around a dialog or sheet the viewer has seen the page all along, and may know where to go next. */
  function isBesideClosed({ clientX: x, clientY: y }: MouseEvent) {
    const isInside = (place: DOMRect) =>
      x >= place.left && x <= place.right && y >= place.top && y <= place.bottom
    return closed.length > 0 && !closed.some(isInside)
  }

  function isMeantForOther(event: MouseEvent) {
    noteTap(event)
    const seen = seenSince(event.target)
    const isAgain = last.seriesBegan < last.at
    if (seen === drawnAt && !isAgain && isBesideClosed(event)) return false
    const meantAt = last.at < seen + SERIES_MS ? last.seriesBegan : last.at
    // While the app starts there is nothing to tap, and no finger is on its way to it.
    return meantAt < seen + (hadControls ? GLANCE_MS : 0)
  }

  function drop(event: MouseEvent) {
    const isInside = event.target instanceof Node && stack?.contains(event.target)
    if (!isInside) return uncoverBy(event)
    // A slow phone still shows the old page when a tap has opened the next.
    const isLate = uppermost() !== drawn
    // Keys and screen readers click without a press.
    const isTooSoon = event.detail > 0 && isMeantForOther(event)
    if (!isLate && !isTooSoon) return
    event.preventDefault()
    event.stopPropagation()
  }

  /** What is marked by `data-takes-press` answers as soon as a finger touches it, and tells of no tap. */
  function dropPress(event: PointerEvent | TouchEvent) {
    const isTaken = event.target instanceof Element && event.target.closest('[data-takes-press]')
    if (!isTaken) return
    // The touch is the same one as the pointer before it.
    if ('pointerId' in event) isPressDropped = isMeantForOther(event)
    if (isPressDropped) event.stopPropagation()
  }

  /** What lies over the stack, such as an ad or the phone's store, goes with any tap. */
  function uncoverBy(event: MouseEvent) {
    noteTap(event)
    // The viewer knows what lies below: only a quick repeat in the same place was not meant for it.
    hadControls = false
    drawnAt = Math.max(drawnAt, event.timeStamp + 1)
  }

  /** Counted from when the viewer can see it, however long that takes. */
  function rest(noteSeen: (at: number) => void) {
    resting += 1
    stack?.toggleAttribute('data-resting', true)
    requestAnimationFrame(() => {
      noteSeen(performance.now())
      setTimeout(() => {
        resting -= 1
        if (resting === 0) stack?.toggleAttribute('data-resting', false)
      }, QUICK_MS)
    })
  }

  return {
    /** Call it once something new is drawn; `top` is the id of the entry that lies uppermost now. */
    dropUntilSeen(top = drawn) {
      const isUncovered = top !== undefined && drawn !== undefined && top < drawn
      closed = isUncovered && stack ? closingLayers(stack) : []
      drawn = top
      drawnAt = Infinity
      hadControls = hasControls
      rest((at) => {
        drawnAt = at
        hasControls = Boolean(stack?.querySelector('button:not([inert] *)'))
      })
    },
    /**
     * Made to be the `ref` of what comes into a page by itself, or in the place of something else: it rests,
     * while all that stood there before goes on taking taps.
     */
    dropUntilSeenIn(element: Element | null) {
      if (!element) return
      cameAt.set(element, Infinity)
      rest((at) => cameAt.set(element, at))
    },
    /** Keeps the taps from what stands in the stack's element; made to be its `ref`. */
    watch(element: HTMLElement | null) {
      stack = element
      const stop = new AbortController()
      const options = { capture: true, signal: stop.signal }
      // Touches become these only when they are taps. On the window, since dialogs listen on the document.
      for (const type of ['mousedown', 'click'] as const)
        window.addEventListener(type, drop, options)
      for (const type of ['pointerdown', 'touchstart'] as const)
        window.addEventListener(type, dropPress, options)
      return () => stop.abort()
    },
  }
})

/** None while a page leaves: it has covered everything. */
function closingLayers(stack: HTMLElement): DOMRect[] {
  if (stack.querySelector('[data-place=right]')) return []
  const layers = [...stack.querySelectorAll('[inert] [role=dialog]')]
  return layers.map((layer) => layer.getBoundingClientRect())
}
