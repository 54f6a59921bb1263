// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { createRef } from 'react'
import { afterEach, expect, test, vi } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { AppProvider } from '../../core/AppProvider'
import { PageContext, type Page } from '../../navigation/usePage'
import { PaginatedList } from './PaginatedList'

afterEach(cleanup)

/**
 * Draws a list in an area 500 high whose heights are set by hand, since the test DOM does no
 * layout. A content height of 1500 leaves 1000 to scroll, so the default threshold of 0.8 lies at
 * 800.
 */
async function openList(contentHeight: number) {
  const { app, clock } = createTestApp()
  const scroller = createRef<HTMLDivElement>()
  const onLoadMore = vi.fn<() => void>()
  const page = { scroller } as unknown as Page
  const draw = (itemCount: number, isLoading: boolean, hasMore = true, error?: unknown) => (
    <AppProvider app={app}>
      <PageContext value={page}>
        <div
          ref={(area) => {
            // Each draw passes a new function, so React calls the former one with null and this
            // one with the element again.
            scroller.current = area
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
            error={error}
            onLoadMore={onLoadMore}
          />
        </div>
      </PageContext>
    </AppProvider>
  )
  const { rerender } = render(draw(10, false))
  // The list checks its position 100 ms after each draw; this lets that check run.
  const settle = () => act(() => clock.advance(100))
  await settle()
  return {
    onLoadMore,
    async update(...state: Parameters<typeof draw>) {
      rerender(draw(...state))
      await settle()
    },
    scrollTo(top: number) {
      scroller.current!.scrollTop = top
      fireEvent.scroll(scroller.current!)
    },
  }
}

test('the next page is asked for at 80 % of the way, one at a time', async () => {
  const { onLoadMore, update, scrollTo } = await openList(1500)
  scrollTo(799)
  expect(onLoadMore).toHaveBeenCalledTimes(0)
  scrollTo(800)
  expect(onLoadMore).toHaveBeenCalledTimes(1)
  await update(10, true)
  // Past the threshold, but a page is being loaded, so nothing is asked for.
  scrollTo(900)
  await update(20, false, false)
  scrollTo(1000)
  expect(onLoadMore).toHaveBeenCalledTimes(1)
})

test('a page that failed is asked for by the button or on coming back to the end', async () => {
  const { onLoadMore, update, scrollTo } = await openList(1500)
  scrollTo(1000)
  await update(10, true)
  await update(10, false, true, new Error('Offline'))
  // Still beyond 800 since the last request, so the failure isn't tried again by this movement.
  scrollTo(990)
  expect(onLoadMore).toHaveBeenCalledTimes(1)
  // The button calls `onLoadMore` directly, past the check, so the list must still leave its end
  // before scrolling asks again.
  fireEvent.click(screen.getByRole('link'))
  expect(onLoadMore).toHaveBeenCalledTimes(2)
  // 500 is below 800, which counts as having left the end; 900 then asks despite the error.
  scrollTo(500)
  scrollTo(900)
  expect(onLoadMore).toHaveBeenCalledTimes(3)
  await update(10, true)
  await update(10, false, true, new Error('Offline'))
  expect(onLoadMore).toHaveBeenCalledTimes(3)
  // The list was read anew, and its end is still in view.
  await update(10, false)
  // With the error gone, the check after the draw asks although the end was never left.
  expect(onLoadMore).toHaveBeenCalledTimes(4)
})

test.each([
  ['too short to scroll', 300],
  ['that got shorter at its end', 1500],
])('a list %s asks by itself', async (_, contentHeight) => {
  const { onLoadMore, update, scrollTo } = await openList(contentHeight)
  // At 300 the content is shorter than the area, so the check after the first draw has already
  // asked.
  if (contentHeight > 500) scrollTo(1000)
  expect(onLoadMore).toHaveBeenCalledTimes(1)
  await update(10, true)
  await update(9, false)
  expect(onLoadMore).toHaveBeenCalledTimes(2)
})
