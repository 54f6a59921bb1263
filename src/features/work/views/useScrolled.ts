import { useEffect, type RefObject } from 'react'

import { usePage } from '../../../navigation/usePage'

/** Gives an element `--scrolled`, the way that its page has gone, where no animation can follow that. */
export function useScrolled(element: RefObject<HTMLElement | null>): void {
  const { scroller } = usePage()
  useEffect(() => {
    if (CSS.supports('animation-timeline: scroll()')) return undefined
    const page = scroller.current!
    const tell = () => element.current!.style.setProperty('--scrolled', `${page.scrollTop}px`)
    tell()
    page.addEventListener('scroll', tell)
    return () => page.removeEventListener('scroll', tell)
  }, [element, scroller])
}
