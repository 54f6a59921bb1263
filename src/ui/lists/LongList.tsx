import {
  useEffect,
  useMemo,
  useRef,
  useState,
  type ReactElement,
  type Ref,
  type RefObject,
} from 'react'
import { Virtualizer, type VirtualizerHandle } from 'virtua'

import { usePage } from '../../navigation/usePage'

export type LongListHandle = VirtualizerHandle

interface Props {
  itemCount: number
  renderItem: (index: number) => ReactElement
  /** What scrolls the list; the page when absent. */
  scroller?: RefObject<HTMLElement | null>
  ref?: Ref<LongListHandle>
}

/** A list that draws only the rows on screen. */
export function LongList({ itemCount, renderItem, scroller, ref }: Props) {
  const page = usePage()
  const scrollRef = scroller ?? page.scroller
  const list = useRef<HTMLDivElement>(null)
  const rows = useMemo(() => ({ length: itemCount }), [itemCount])
  const startMargin = useStartMargin(list, scrollRef)
  return (
    <div ref={list}>
      <Virtualizer ref={ref} scrollRef={scrollRef} startMargin={startMargin} data={rows}>
        {(_row, index) => renderItem(index)}
      </Virtualizer>
    </div>
  )
}

/** How far below the top of the scrolled area the list begins. */
function useStartMargin(
  list: RefObject<HTMLElement | null>,
  scroller: RefObject<HTMLElement | null>,
): number {
  const [margin, setMargin] = useState(0)
  useEffect(() => {
    const area = scroller.current
    if (!area) return undefined
    const element = list.current!
    const sizes = new ResizeObserver(() => {
      const top = element.getBoundingClientRect().top - area.getBoundingClientRect().top
      setMargin(Math.round(top + area.scrollTop))
    })
    // Elements above the list may grow, appear or vanish at any depth of the page.
    const additions = new MutationObserver(watch)
    function watch() {
      // Told of its own removal, before this effect is cleaned up.
      if (!element.isConnected) return
      let around: Element = element
      do {
        around = around.parentElement!
        additions.observe(around, { childList: true })
        for (const child of around.children) sizes.observe(child)
      } while (around !== area)
    }
    watch()
    return () => {
      sizes.disconnect()
      additions.disconnect()
    }
  }, [list, scroller])
  return margin
}
