import type { App } from '../core/app'
import { useApp } from '../core/useApp'
import { usePage, type Page } from './usePage'

export interface PageLife {
  readonly id: number
  /** Aborts when the page has left the stack, to end the work that goes on for it. */
  readonly signal: AbortSignal
  /** Calls these in their order once the page has left the stack: `life.atEnd(store.sub(newsAtom, follow))`. */
  atEnd(...stops: readonly (() => void)[]): void
}

export interface PageState<T> {
  /** The state of a page; of `usePage()`, unless that is a dialog or sheet. */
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
 * Dialogs and sheets of the page can't ask for it: hand it over to them.
 */
export function perPage<T, Args = unknown>(
  make: (app: App, args: Args, life: PageLife) => T,
): PageState<T> {
  // Keyed by the promise that each entry of the stack has, so that the state of a closed page is freed.
  const made = new WeakMap<Promise<unknown>, T>()
  return {
    of(app, { id, location, closed }) {
      if (!location) throw new Error('A dialog or sheet has no state of its own')
      if (!made.has(closed)) {
        const end = new AbortController()
        void closed.then(() => end.abort())
        const life: PageLife = {
          id,
          signal: end.signal,
          atEnd: (...stops) => stops.forEach((stop) => void closed.then(() => stop())),
        }
        made.set(closed, make(app, location.args as Args, life))
      }
      return made.get(closed)!
    },
  }
}

export function usePageState<T>(state: PageState<T>): T {
  return state.of(useApp(), usePage())
}
