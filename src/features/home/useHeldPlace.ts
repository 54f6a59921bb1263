import { useLayoutEffect, useRef, type RefObject } from 'react'

/**
 * What the viewer looks at stays where it is when a section comes in above, such as the one of begun films
 * after the first. Safari before 27 doesn't see to that itself, and no browser does while a page is covered.
 */
export function useHeldPlace(scroller: RefObject<HTMLElement | null>): void {
  /** What there was when the page was last covered. */
  const before = useRef<ReadonlySet<Element>>(undefined)
  useLayoutEffect(() => {
    const area = scroller.current!
    const isHeld = CSS.supports('overflow-anchor', 'auto')
    const heights = new WeakMap<Element, number>()
    const sizes = new ResizeObserver((entries) => {
      for (const { target, contentRect } of entries) {
        const { height } = contentRect
        if (target.getBoundingClientRect().top < area.getBoundingClientRect().top)
          area.scrollTop += height - (heights.get(target) ?? 0)
        heights.set(target, height)
        if (isHeld) sizes.unobserve(target)
      }
    })
    const additions = new MutationObserver((changes) => {
      for (const added of changes.flatMap(({ addedNodes }) => [...addedNodes]))
        if (added instanceof Element) sizes.observe(added)
    })
    if (!isHeld) additions.observe(area, { childList: true })
    for (const section of area.children)
      if (before.current && !before.current.has(section)) sizes.observe(section)
    return () => {
      before.current = new Set(area.children)
      additions.disconnect()
      sizes.disconnect()
    }
  }, [scroller])
}
