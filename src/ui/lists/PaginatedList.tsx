import {
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
  type ReactElement,
  type RefObject,
} from 'react'
import { Virtualizer, type VirtualizerHandle } from 'virtua'

import { useApp } from '../../core/useApp'
import { usePage } from '../../navigation/usePage'
import { LoadingFooter } from './LoadingFooter'
import styles from './PaginatedList.module.css'

/** Until then the heights of new rows are a guess. */
const MEASURED = 100

interface Props {
  itemCount: number
  renderItem: (index: number) => ReactElement
  hasMore: boolean
  isLoading: boolean
  /** Why the next page failed. It is asked for again by a button, or by coming back to the end. */
  error?: unknown
  onLoadMore: () => void
  /** Told which rows are in view when the list rests or moves. */
  onShown?: (first: number, last: number) => void
  /** The part of the way down at which the next page is asked for. */
  loadThreshold?: number
  /** What scrolls the list; the page when absent. */
  scroller?: RefObject<HTMLElement | null>
}

/** A long list that asks for its next page near its end. It draws only the rows on screen. */
export function PaginatedList({
  itemCount,
  renderItem,
  hasMore,
  isLoading,
  error,
  onLoadMore,
  onShown,
  loadThreshold = 0.8,
  scroller,
}: Props) {
  const app = useApp()
  const page = usePage()
  const scrollRef = scroller ?? page.scroller
  const list = useRef<HTMLDivElement>(null)
  const virtualizer = useRef<VirtualizerHandle>(null)
  const rows = useMemo(() => ({ length: itemCount }), [itemCount])
  const startMargin = useStartMargin(list, scrollRef)
  /** Since the last page was asked for, the end of the list was out of view. */
  const wasElsewhere = useRef(true)

  const check = useEffectEvent(() => {
    const area = scrollRef.current
    if (!area || isLoading) return
    const rowAt = (offset: number) => virtualizer.current!.findItemIndex(offset)
    onShown?.(rowAt(area.scrollTop), rowAt(area.scrollTop + area.clientHeight))
    if (!hasMore) return
    const extent = area.scrollHeight - area.clientHeight
    if (extent > 1 && area.scrollTop < loadThreshold * extent) {
      wasElsewhere.current = true
      return
    }
    // The message of a failure moves the list, which is no wish to try again.
    if (error !== undefined && !wasElsewhere.current) return
    wasElsewhere.current = false
    onLoadMore()
  })

  useEffect(() => {
    const area = scrollRef.current
    const onScroll = () => check()
    area?.addEventListener('scroll', onScroll, { passive: true })
    return () => area?.removeEventListener('scroll', onScroll)
  }, [scrollRef])

  // Without deps: a list that is too short to scroll would never ask; nor would one that,
  // at its end, got shorter or was read anew.
  useEffect(() => app.clock.after(MEASURED, () => check()))

  return (
    <div ref={list} className={styles.list}>
      <Virtualizer ref={virtualizer} scrollRef={scrollRef} startMargin={startMargin} data={rows}>
        {(_row, index) => renderItem(index)}
      </Virtualizer>
      <LoadingFooter visible={hasMore} error={error} onRetry={onLoadMore} />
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
