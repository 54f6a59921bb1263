import type { App } from '../core/app'
import { useApp } from '../core/useApp'
import { usePage, type Page } from './usePage'

export interface PageLife {
  readonly id: number
  /** Aborts when the page has left the stack: whatever goes on for it ends then. */
  readonly signal: AbortSignal
}

export interface PageState<T> {
  /** Of the page that is handed over; in a sheet `usePage()` is the sheet and no page. */
  of(app: App, page: Page): T
}

/**
 * State that belongs to one open page. It is made when the page first asks for it, and stays while other
 * pages cover it:
 *
 *     export const workPage = perPage((app, { workId }: WorkDetailArguments, life) => ({
 *       work: loadable(() => getWork(app, workId)),
 *     }))
 *     const { work } = usePageState(workPage)
 *
 * Hand it on to sheets and dialogs of the page.
 */
export function perPage<T, Args = unknown>(
  make: (app: App, args: Args, life: PageLife) => T,
): PageState<T> {
  // By the promise that each entry of the stack keeps: what is left of a closed page goes with it.
  const made = new WeakMap<Promise<unknown>, T>()
  return {
    of(app, { id, location, closed }) {
      if (!location) throw new Error('A dialog or sheet has no state of its own')
      if (!made.has(closed)) {
        const end = new AbortController()
        void closed.then(() => end.abort())
        made.set(closed, make(app, location.args as Args, { id, signal: end.signal }))
      }
      return made.get(closed)!
    },
  }
}

export function usePageState<T>(state: PageState<T>): T {
  return state.of(useApp(), usePage())
}
