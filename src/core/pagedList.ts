import { atom, type Atom, type PrimitiveAtom } from 'jotai'

import type { App } from './app'
import {
  loadable,
  mapData,
  type Loadable,
  type LoadableOptions,
  type LoadableSource,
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
  /** Changes the items that are shown, such as after a removal. */
  edit(app: App, change: (items: readonly T[]) => readonly T[]): void
}

/**
 * A list that comes page by page:
 *
 *     export const grants = pagedList((app, cursor?: string) => getGrants(app, { cursor }), { ofViewer: true })
 *     <PaginatedList onLoadMore={() => grants.more(app)} error={data.moreError} … />
 *
 * A page that arrives after the list has changed is dropped, and what follows now is fetched. With `idOf`
 * an item that has moved from one page to the next while they were read shows once.
 */
export function pagedList<T, Cursor>(
  fetchPage: (app: App, cursor: Cursor | undefined) => Promise<Page<T, Cursor>>,
  { idOf, ...options }: LoadableOptions & { readonly idOf?: (item: T) => unknown } = {},
): PagedList<T> {
  const pages = loadable<Page<T, Cursor>>(async (app) => {
    const shown = app.store.get(pages.atom).data?.items.length ?? 0
    let page = await fetchPage(app, undefined)
    while (page.next !== undefined && page.items.length < shown) page = await longer(app, page)
    return page
  }, options)

  async function longer(app: App, page: Page<T, Cursor>): Promise<Page<T, Cursor>> {
    const following = await fetchPage(app, page.next)
    return { ...following, items: joined(page.items, following.items, idOf) }
  }

  interface More {
    readonly isLoading: boolean
    /** Why the page after this list failed. */
    readonly error?: unknown
    readonly after?: Page<T, Cursor>
  }
  const idle: More = { isLoading: false }
  const moreAtom: PrimitiveAtom<More> = options.ofViewer ? viewerAtom(idle) : atom(idle)

  const shown: Atom<Loadable<PagedItems<T>>> = atom((get) =>
    mapData(get(pages.atom), (page) => {
      const { isLoading, error, after } = get(moreAtom)
      return {
        items: page.items,
        hasMore: page.next !== undefined,
        isLoadingMore: isLoading,
        moreError: after === page ? error : undefined,
      }
    }),
  )

  return {
    atom: shown,
    ensure: (app) => pages.ensure(app),
    retry: (app) => pages.refresh(app),
    refresh: (app) => pages.refresh(app),
    async more(app) {
      const { store } = app
      if (store.get(moreAtom).isLoading || store.get(pages.atom).data?.next === undefined) return
      const run: More = { isLoading: true }
      store.set(moreAtom, run)
      const isWanted = () => store.get(moreAtom) === run
      let end = idle
      while (isWanted()) {
        // A page that was added now would end a refresh.
        const { data } = await whenAtom(app, pages.atom, ({ state }) => state !== 'loading')
        if (data?.next === undefined) break
        try {
          const page = await longer(app, data)
          const shown = store.get(pages.atom)
          // It follows a list that has changed since.
          if (shown.data !== data || shown.state === 'loading') continue
          if (isWanted()) pages.set(app, page)
        } catch (error) {
          end = { isLoading: false, error, after: data }
        }
        break
      }
      if (isWanted()) store.set(moreAtom, end)
    },
    edit(app, change) {
      const { data } = app.store.get(pages.atom)
      if (data) pages.set(app, { ...data, items: change(data.items) })
    },
  }
}

function joined<T>(
  before: readonly T[],
  added: readonly T[],
  idOf: ((item: T) => unknown) | undefined,
): readonly T[] {
  if (!idOf) return [...before, ...added]
  const known = new Set(before.map(idOf))
  return [...before, ...added.filter((item) => !known.has(idOf(item)))]
}
