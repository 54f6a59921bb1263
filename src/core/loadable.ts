import { atom, type Atom } from 'jotai'

import type { App } from './app'

export type Loadable<T> =
  | { readonly state: 'idle'; readonly data?: undefined; readonly error?: undefined }
  | { readonly state: 'loading'; readonly data?: T; readonly error?: undefined }
  | { readonly state: 'data'; readonly data: T; readonly error?: undefined }
  | { readonly state: 'error'; readonly data?: T; readonly error: unknown }

export interface LoadableState<T, Arguments extends unknown[]> {
  readonly atom: Atom<Loadable<T>>
  /**
   * Fetches and publishes. Never rejects: a failure becomes the state 'error'. Of two loads only the
   * one that began last writes.
   */
  load(app: App, ...args: Arguments): Promise<void>
  /** As `load`, but what is shown stays until the new data is there. */
  refresh(app: App, ...args: Arguments): Promise<void>
  /** Loads again with the last arguments. */
  retry(app: App): Promise<void>
  /** Writes the data itself, such as after an edit; a running load is ignored. */
  set(app: App, data: T): void
  reset(app: App): void
}

/**
 * State that is fetched:
 *
 *     export const news = loadable((app) => getNews(app))
 *     const { state, data } = useAtomValue(news.atom)
 */
export function loadable<T, Arguments extends unknown[]>(
  fetch: (app: App, ...args: Arguments) => Promise<T>,
): LoadableState<T, Arguments> {
  const value = atom<Loadable<T>>({ state: 'idle' })
  /** The arguments of the request that may write; a new object for each request. */
  const latest = atom<{ args: Arguments } | null>(null)

  async function run(app: App, args: Arguments, keep: boolean) {
    const request = { args }
    const { store } = app
    store.set(latest, request)
    const data = keep ? store.get(value).data : undefined
    store.set(value, { state: 'loading', data })
    const result = await fetch(app, ...args).then(
      (fetched): Loadable<T> => ({ state: 'data', data: fetched }),
      (error: unknown): Loadable<T> => ({ state: 'error', error, data }),
    )
    if (store.get(latest) === request) store.set(value, result)
  }

  function write(app: App, next: Loadable<T>) {
    const last = app.store.get(latest)
    app.store.set(latest, last && { args: last.args })
    app.store.set(value, next)
  }

  return {
    atom: value,
    load: (app, ...args) => run(app, args, false),
    refresh: (app, ...args) => run(app, args, true),
    retry(app) {
      const last = app.store.get(latest)
      if (!last) throw new Error('Nothing was loaded yet')
      return run(app, last.args, false)
    },
    set: (app, data) => write(app, { state: 'data', data }),
    reset: (app) => write(app, { state: 'idle' }),
  }
}
