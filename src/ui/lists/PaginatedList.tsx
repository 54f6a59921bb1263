import { useEffect, useEffectEvent, useRef, type ComponentProps } from 'react'

import { useApp } from '../../core/useApp'
import { usePage } from '../../navigation/usePage'
import { LoadingFooter } from './LoadingFooter'
import { LongList, type LongListHandle } from './LongList'
import styles from './PaginatedList.module.css'

/** Until then the heights of new rows are a guess. */
const MEASURED_MS = 100

interface Props extends Omit<ComponentProps<typeof LongList>, 'ref'> {
  hasMore: boolean
  isLoading: boolean
  /** Why the next page failed. It is asked for again by a button, or by coming back to the end. */
  error?: unknown
  onLoadMore: () => void
  /** Told which rows are in view when the list rests or moves. */
  onShown?: (first: number, last: number) => void
  /** The part of the way down at which the next page is asked for. */
  loadThreshold?: number
}

/** A long list that asks for its next page near its end. */
export function PaginatedList({
  hasMore,
  isLoading,
  error,
  onLoadMore,
  onShown,
  loadThreshold = 0.8,
  ...rows
}: Props) {
  const app = useApp()
  const page = usePage()
  const scrollRef = rows.scroller ?? page.scroller
  const list = useRef<LongListHandle>(null)
  /** Since the last page was asked for, the end of the list was out of view. */
  const wasElsewhere = useRef(true)

  const check = useEffectEvent(() => {
    const area = scrollRef.current
    if (!area || isLoading) return
    const rowAt = (offset: number) => list.current!.findItemIndex(offset)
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
  useEffect(() => app.clock.after(MEASURED_MS, () => check()))

  return (
    <div className={styles.list}>
      <LongList ref={list} {...rows} />
      <LoadingFooter visible={hasMore} error={error} onRetry={onLoadMore} />
    </div>
  )
}
