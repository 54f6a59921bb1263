// @vitest-environment happy-dom
import { cleanup, fireEvent, render } from '@testing-library/react'
import { createRef } from 'react'
import { afterEach, expect, test, vi } from 'vitest'

import { PageContext, type Page } from '../navigation/usePage'
import { PaginatedList } from './PaginatedList'

afterEach(cleanup)

/**
 * The test DOM lays nothing out, so the heights are set by hand: the content's by the caller, the
 * visible part's always 500.
 */
function openList(contentHeight: number) {
  const scroller = createRef<HTMLDivElement>()
  const onLoadMore = vi.fn<() => void>()
  const page = { scroller } as unknown as Page
  const draw = (itemCount: number, isLoading: boolean, hasMore = true) => (
    <PageContext value={page}>
      <div
        ref={(area) => {
          scroller.current = area
          // The ref is a new function at each draw, so React first calls the old one with null.
          if (!area) return
          Object.defineProperties(area, {
            scrollHeight: { value: contentHeight, configurable: true },
            clientHeight: { value: 500, configurable: true },
          })
        }}
      >
        <PaginatedList
          itemCount={itemCount}
          renderItem={(index) => <p>{index}</p>}
          hasMore={hasMore}
          isLoading={isLoading}
          onLoadMore={onLoadMore}
        />
      </div>
    </PageContext>
  )
  const { rerender } = render(draw(10, false))
  return {
    onLoadMore,
    update: (...state: Parameters<typeof draw>) => rerender(draw(...state)),
    scrollTo(top: number) {
      scroller.current!.scrollTop = top
      fireEvent.scroll(scroller.current!)
    },
  }
}

test('the next page is asked for at 80 % of the way, one at a time', () => {
  // 1500 of content in 500 leaves 1000 to scroll: 799 is just short of 80 %, 800 reaches it.
  const { onLoadMore, update, scrollTo } = openList(1500)
  scrollTo(799)
  expect(onLoadMore).toHaveBeenCalledTimes(0)
  scrollTo(800)
  expect(onLoadMore).toHaveBeenCalledTimes(1)
  // Past the mark, 900 asks for nothing while a page loads, nor does 1000 once `hasMore` is false.
  update(10, true)
  scrollTo(900)
  update(20, false, false)
  scrollTo(1000)
  expect(onLoadMore).toHaveBeenCalledTimes(1)
})

test('a list too short to scroll asks by itself, but not again after a failure', () => {
  // 300 of content in 500 can't scroll, so the first request must come without a scroll event.
  const { onLoadMore, update } = openList(300)
  expect(onLoadMore).toHaveBeenCalledTimes(1)
  // Loading that ends with still 10 items counts as a failure; asking again would loop.
  update(10, true)
  update(10, false)
  expect(onLoadMore).toHaveBeenCalledTimes(1)
  // With 15 items the list has grown but is still too short, so one more request follows.
  update(15, true)
  update(15, false)
  expect(onLoadMore).toHaveBeenCalledTimes(2)
})
