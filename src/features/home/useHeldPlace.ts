import { useEffect, type RefObject } from 'react'

/**
 * What the viewer looks at stays where it is when a section comes in above, such as the one of begun films
 * after the first. Safari before 27 doesn't see to that itself.
 */
export function useHeldPlace(scroller: RefObject<HTMLElement | null>): void {
  useEffect(() => {
    const area = scroller.current
    if (!area || CSS.supports('overflow-anchor', 'auto')) return undefined
    const heights = new WeakMap<Element, number>()
    const sizes = new ResizeObserver((entries) => {
      for (const { target } of entries) {
        const { top, height } = target.getBoundingClientRect()
        if (top < area.getBoundingClientRect().top)
          area.scrollTop += height - (heights.get(target) ?? 0)
        heights.set(target, height)
      }
    })
    const additions = new MutationObserver((changes) => {
      for (const added of changes.flatMap(({ addedNodes }) => [...addedNodes]))
        if (added instanceof Element) sizes.observe(added)
    })
    additions.observe(area, { childList: true })
    return () => {
      additions.disconnect()
      sizes.disconnect()
    }
  }, [scroller])
}
