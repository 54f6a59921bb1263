import { perApp } from '../core/app'
import { isStrayTap, nextPress, noPress, type Press } from './isStrayTap'
import { stackAtom } from './stack'

/** A finger that is on its way lands within this time, and nobody can aim at something new in less. */
const GLANCE_MS = 300
/** What is marked by `data-resting` may still get a stray tap. */
const RESTING_MS = 500
/** A page, dialog or sheet that has been closed takes the taps on it as long as it can be seen. */
const LEAVING = '[data-place=right], [data-closing] [role=dialog]'

/**
 * Drops taps that were meant for what was there before: the second of two quick taps, or one that comes
 * before the viewer can have seen what has just opened. Fingers that swipe or scroll, keys, screen readers
 * and Back are never held up.
 */
export const strayTaps = perApp(({ store }) => {
  /** Belongs to the stack for all that is in it, and to single pieces of a page. */
  const newUntil = new WeakMap<Element, number>()
  let stack: HTMLElement | null = null
  /** The entry of the stack that lies uppermost on the screen. */
  let drawn: number | undefined
  let press = noPress

  function rest(element: Element, until: number) {
    newUntil.set(element, until)
    element.toggleAttribute('data-resting', true)
    setTimeout(() => {
      if (newUntil.get(element) === until) element.toggleAttribute('data-resting', false)
    }, RESTING_MS)
  }

  /** Counted from when the viewer can see it, however long that takes. */
  function restFromSight(element: Element, glance: number) {
    newUntil.set(element, Infinity)
    element.toggleAttribute('data-resting', true)
    requestAnimationFrame(() => rest(element, performance.now() + glance))
  }

  function isStray(target: Element) {
    // A slow phone still shows the old page when a tap has opened the next.
    if (store.get(stackAtom).at(-1)?.id !== drawn) return true
    if (stack && [...stack.querySelectorAll(LEAVING)].some((layer) => isOn(layer, press)))
      return true
    for (let element: Element | null = target; element; element = element.parentElement)
      if (isStrayTap(press, newUntil.get(element) ?? 0)) return true
    return false
  }

  function onPress(event: PointerEvent | TouchEvent) {
    if ('pointerId' in event)
      press = nextPress(press, { x: event.clientX, y: event.clientY, at: event.timeStamp })
    // What bears this mark answers as soon as a finger touches it; all else waits for the tap.
    const slider = (event.target as Element).closest('[data-takes-press]')
    if (slider && isStray(slider)) event.stopPropagation()
  }

  function onTap(event: MouseEvent) {
    // Keys and screen readers click without a press, and so does the window for a web page that is touched.
    if (!event.detail || !stack) return
    const target = event.target as Element
    const isInStack = stack.contains(target)
    if (isInStack && isStray(target)) {
      event.preventDefault()
      event.stopPropagation()
      return
    }
    // What lies over the stack, such as an ad or the phone's store, may go with any tap, and what bears this
    // mark moves: then a quick repeat would fall on something else. A tap can begin and end at one time.
    const changing = isInStack ? target.closest('[data-moves]') : stack
    if (changing && event.type === 'click') rest(changing, event.timeStamp + 1)
  }

  return {
    /** Call it once something else is drawn; `top` is the id of the entry that lies uppermost now. */
    dropUntilSeen(top = drawn) {
      // The viewer knows what has been uncovered; and below the lowest page there was nothing to tap.
      const isKnown = top! < drawn! || store.get(stackAtom).length === 1
      drawn = top
      if (stack) restFromSight(stack, isKnown ? 0 : GLANCE_MS)
    },
    /**
     * Made to be the `ref` of what comes into a page by itself, or in the place of something else: it rests,
     * while all that stood there before goes on taking taps.
     */
    dropUntilSeenIn(element: Element | null) {
      if (element) restFromSight(element, GLANCE_MS)
    },
    /** Keeps the taps from what stands in the stack's element; made to be its `ref`. */
    watch(element: HTMLElement | null) {
      stack = element
      const stop = new AbortController()
      const options = { capture: true, signal: stop.signal }
      // On the window, since dialogs listen on the document.
      for (const type of ['pointerdown', 'touchstart'] as const)
        window.addEventListener(type, onPress, options)
      // Touches become these only when they are taps.
      for (const type of ['mousedown', 'click'] as const)
        window.addEventListener(type, onTap, options)
      return () => stop.abort()
    },
  }
})

function isOn(element: Element, { x, y }: Press): boolean {
  const { left, right, top, bottom } = element.getBoundingClientRect()
  return x >= left && x <= right && y >= top && y <= bottom
}
