const pageKeys = ['PageDown', 'PageUp']
const allKeys = [...pageKeys, 'ArrowDown', 'ArrowUp', 'Home', 'End', ' ']

/**
 * Keys scroll only what lies around the focus. Where nothing does, as beside the names of tabs, the focus
 * goes to the list in the middle of the screen before the browser answers to the key.
 */
export function aimScrollKeys({ key, target, defaultPrevented }: KeyboardEvent): void {
  const focused = target as HTMLElement
  // A button has a use for the others.
  const keys = focused.matches("body, [tabindex='-1']") ? allKeys : pageKeys
  if (defaultPrevented || !keys.includes(key) || focused.matches('input, select, textarea')) return
  if (scrollerAround(focused)) return
  const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
  const scroller = middle && scrollerAround(middle)
  if (!scroller) return
  scroller.tabIndex = -1
  scroller.focus({ preventScroll: true })
}

function scrollerAround(place: Element): HTMLElement | undefined {
  for (let element: Element | null = place; element; element = element.parentElement) {
    if (element instanceof HTMLIFrameElement) return element
    const isLonger = element.scrollHeight > element.clientHeight
    if (isLonger && /auto|scroll/.test(getComputedStyle(element).overflowY))
      return element as HTMLElement
  }
  return undefined
}
