// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render } from '@testing-library/react'
import { createRef } from 'react'
import { afterEach, expect, test, vi } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { AppProvider } from '../../core/AppProvider'
import { PageContext, type Page } from '../../navigation/usePage'
import { PaginatedList } from './PaginatedList'

afterEach(cleanup)

async function openList(contentHeight: number) {
  const { app, clock } = createTestApp()
  const scroller = createRef<HTMLDivElement>()
  const onLoadMore = vi.fn<() => void>()
  const page = { scroller } as unknown as Page
  const draw = (itemCount: number, isLoading: boolean, hasMore = true) => (
    <AppProvider app={app}>
      <PageContext value={page}>
        <div
          ref={(area) => {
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
            onLoadMore={onLoadMore}
          />
        </div>
      </PageContext>
    </AppProvider>
  )
  const { rerender } = render(draw(10, false))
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
  scrollTo(900)
  await update(20, false, false)
  scrollTo(1000)
  expect(onLoadMore).toHaveBeenCalledTimes(1)
})

test('a list too short to scroll asks by itself, but not again after a failure', async () => {
  const { onLoadMore, update } = await openList(300)
  expect(onLoadMore).toHaveBeenCalledTimes(1)
  await update(10, true)
  await update(10, false)
  expect(onLoadMore).toHaveBeenCalledTimes(1)
  await update(15, true)
  await update(15, false)
  expect(onLoadMore).toHaveBeenCalledTimes(2)
})
