import { atom, type Atom, type PrimitiveAtom } from 'jotai'

import { equal } from '../models/equal'
import type { App } from './app'
import {
  loadable,
  mapData,
  type Loadable,
  type LoadableOptions,
  type LoadableSource,
  type LoadableState,
} from './loadable'
import { viewerAtom } from './viewer'
import { whenAtom } from './whenAtom'

interface Page<T, Cursor> {
  readonly items: readonly T[]
  /** What the next page is asked for with; undefined after the last one. */
  readonly next?: Cursor
}

export interface PagedItems<T> {
  readonly items: readonly T[]
  readonly hasMore: boolean
  readonly isLoadingMore: boolean
  /** Why the last page failed; the list stays, and the next `more` asks for it again. */
  readonly moreError?: unknown
}

export interface PagedList<T> extends LoadableSource<PagedItems<T>> {
  /** Loads again as much as is shown, which stays until then. */
  refresh(app: App): Promise<void>
  /** Fetches the next page, unless one is on its way or there is none. */
  more(app: App): Promise<void>
  /** Tells which rows are in view: those that may be out of date are read again. */
  show(app: App, first: number, last: number): Promise<void>
  /** Takes items away that are gone. */
  remove(app: App, isGone: (item: T) => boolean): void
}

/**
 * A list that comes page by page:
 *
 *     export const grants = pagedList((app, cursor?: string) => getGrants(app, { cursor }), { idOf: ({ id }) => id })
 *     <PaginatedList onLoadMore={() => grants.more(app)} onShown={(...rows) => grants.show(app, ...rows)} … />
 *
 * Whoever comes back to it costs one call: the first page is read, and only where it holds other items
 * than before are the others read again, as they come into view. An item that has moved from one page to
 * another shows once.
 */
export function pagedList<T, Cursor>(
  fetchPage: (app: App, cursor: Cursor | undefined) => Promise<Page<T, Cursor>>,
  { idOf, ...options }: LoadableOptions & { readonly idOf: (item: T) => unknown },
): PagedList<T> {
  interface ReadPage extends Page<T, Cursor> {
    /** What it was asked for with. */
    readonly cursor?: Cursor
    /** Something before it has changed since. */
    readonly isOld?: boolean
  }
  type Pages = readonly ReadPage[]

  const pages: LoadableState<Pages, [extent?: 'all']> = loadable(async (app, extent) => {
    const shown = app.store.get(pages.atom).data ?? []
    const first = await fetchPage(app, undefined)
    if (extent !== 'all') return withPage(shown, 0, first)
    const all: ReadPage[] = [first]
    for (let cursor = first.next; cursor !== undefined && all.length < shown.length;) {
      const page = await fetchPage(app, cursor)
      all.push({ ...page, cursor })
      cursor = page.next
    }
    return all
  }, options)

  /** The pages with one that was just read, in its place or after the last. */
  function withPage(all: Pages, index: number, page: ReadPage): Pages {
    const before = all[index]
    const start = [...all.slice(0, index), page]
    if (!before || page.next === undefined) return start
    const rest = all.slice(index + 1)
    const ids = page.items.map(idOf)
    const idsBefore = before.items.map(idOf)
    const movedOn = before.items.slice(idsBefore.findLastIndex((id) => ids.includes(id)) + 1)
    const following = rest[0]?.items.map(idOf) ?? []
    const isKnown = movedOn.every((item) => following.includes(idOf(item)))
    if (isKnown && equal(ids, idsBefore.slice(0, ids.length))) return [...start, ...rest]
    return [
      ...start,
      ...rest.map((old, place) => ({
        ...old,
        items: place === 0 ? [...movedOn, ...old.items] : old.items,
        isOld: true,
      })),
    ]
  }

  /** What is shown, and the number of the page that it stands on. */
  function rowsOf(all: Pages): readonly { readonly item: T; readonly page: number }[] {
    const known = new Set<unknown>()
    return all.flatMap(({ items }, page) =>
      items
        .filter((item) => !known.has(idOf(item)) && known.add(idOf(item)))
        .map((item) => ({ item, page })),
    )
  }

  interface Reading {
    readonly isRunning: boolean
    /** The list for which a page failed. */
    readonly failedFor?: Pages
    readonly error?: unknown
  }
  const idle: Reading = { isRunning: false }
  const readingAtom: PrimitiveAtom<Reading> = options.ofViewer ? viewerAtom(idle) : atom(idle)

  /** Reads one page, chosen from what is shown; undefined for none. */
  async function read(app: App, choose: (all: Pages) => number | undefined): Promise<void> {
    const { store } = app
    const chosen = () => choose(store.get(pages.atom).data ?? [])
    if (store.get(readingAtom).isRunning || chosen() === undefined) return
    const run: Reading = { isRunning: true }
    store.set(readingAtom, run)
    const isWanted = () => store.get(readingAtom) === run
    let end = idle
    while (isWanted()) {
      // A page that was added now would end a refresh.
      const { data } = await whenAtom(app, pages.atom, ({ state }) => state !== 'loading')
      const index = choose(data ?? [])
      if (!data || index === undefined) break
      const before = data[index - 1]
      const cursor = before && !before.isOld ? before.next : data[index]?.cursor
      try {
        const page = await fetchPage(app, cursor)
        const shown = store.get(pages.atom)
        // The page belongs to a list that has changed since.
        if (shown.data !== data || shown.state === 'loading') continue
        if (isWanted()) pages.set(app, withPage(data, index, { ...page, cursor }))
      } catch (error) {
        end = { isRunning: false, failedFor: data, error }
      }
      break
    }
    if (isWanted()) store.set(readingAtom, end)
  }

  /** Nobody knows whether a list ends with an old page. */
  function nextOf(all: Pages): number | undefined {
    const last = all.at(-1)
    if (last?.isOld) return all.length - 1
    return last?.next === undefined ? undefined : all.length
  }

  const shown: Atom<Loadable<PagedItems<T>>> = atom((get) =>
    mapData(get(pages.atom), (all) => {
      const { isRunning, failedFor, error } = get(readingAtom)
      const hasMore = nextOf(all) !== undefined
      return {
        items: rowsOf(all).map(({ item }) => item),
        hasMore,
        isLoadingMore: isRunning,
        moreError: hasMore && failedFor === all ? error : undefined,
      }
    }),
  )

  const refresh = (app: App) => pages.refresh(app, 'all')
  return {
    atom: shown,
    ensure: (app) => pages.ensure(app),
    retry: refresh,
    refresh,
    more: (app) => read(app, nextOf),
    async show(app, first, last) {
      await read(app, (all) => {
        if (all === app.store.get(readingAtom).failedFor) return undefined
        if (!all.some(({ isOld }) => isOld)) return undefined
        return rowsOf(all)
          .slice(first, last + 1)
          .find(({ page }) => all[page]!.isOld)?.page
      })
    },
    remove(app, isGone) {
      const { data = [] } = app.store.get(pages.atom)
      const rows = rowsOf(data).map(({ item }) => item)
      const left = rows.filter((item) => !isGone(item))
      if (left.length === rows.length) return
      // The others move up, and what follows the last of them is still to be read.
      const filled = data
        .map((page) => ({ ...page, items: left.splice(0, page.items.length) }))
        .filter(({ items }, index) => index === 0 || items.length > 0)
      const last = filled.at(-1)!
      const isOld = last.isOld || last.next !== undefined
      pages.set(app, [...filled.slice(0, -1), { ...last, isOld }])
    },
  }
}
