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
  /** Begins anew at the first page; what is shown stays until that is there. */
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
 *     <PaginatedList {...paginated(app, grants, data)} renderItem={…} />
 *
 * A page that arrives after a refresh is dropped. With `idOf` an item that has moved from one page to
 * the next while they were read shows once.
 */
export function pagedList<T, Cursor>(
  fetchPage: (app: App, cursor: Cursor | undefined) => Promise<Page<T, Cursor>>,
  { idOf, ...options }: LoadableOptions & { readonly idOf?: (item: T) => unknown } = {},
): PagedList<T> {
  const pages = loadable<Page<T, Cursor>>((app) => fetchPage(app, undefined), options)
  /** The page on its way, or why it failed; both belong to the list that it continues. */
  type More = { readonly after: unknown; readonly error?: unknown; readonly isLoading: boolean }
  const none: More = { after: undefined, isLoading: false }
  const moreAtom: PrimitiveAtom<More> = options.ofViewer ? viewerAtom(none) : atom(none)

  const shown: Atom<Loadable<PagedItems<T>>> = atom((get) =>
    mapData(get(pages.atom), (page) => {
      const more = get(moreAtom)
      const isCurrent = more.after === page
      return {
        items: page.items,
        hasMore: page.next !== undefined,
        isLoadingMore: isCurrent && more.isLoading,
        moreError: isCurrent ? more.error : undefined,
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
      const { state, data } = store.get(pages.atom)
      if (state === 'loading' || data?.next === undefined) return
      if (store.get(moreAtom).after === data && store.get(moreAtom).isLoading) return
      store.set(moreAtom, { after: data, isLoading: true })
      const isWanted = () =>
        store.get(moreAtom).after === data && store.get(pages.atom).data === data
      try {
        const page = await fetchPage(app, data.next)
        if (isWanted()) pages.set(app, { ...page, items: joined(data.items, page.items, idOf) })
      } catch (error) {
        if (isWanted()) store.set(moreAtom, { after: data, error, isLoading: false })
      }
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
