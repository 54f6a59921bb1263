import { atom, type Atom, type PrimitiveAtom } from 'jotai'

import { equal } from '../models/equal'
import { PlatformError } from '../platform/platformError'
import type { App } from './app'
import { AppError } from './appError'
import { reportError } from './detach'
import { viewerAtom } from './viewer'

export type Loadable<T> =
  | { readonly state: 'idle'; readonly data?: undefined; readonly error?: undefined }
  /** With an error, the last try has failed: the data is older than that. */
  | { readonly state: 'loading'; readonly data?: T; readonly error?: unknown }
  | { readonly state: 'data'; readonly data: T; readonly error?: undefined }
  | { readonly state: 'error'; readonly data?: T; readonly error: unknown }

/** What a view needs to show something that is loaded: see `LoadedView`. */
export interface LoadableSource<T> {
  readonly atom: Atom<Loadable<T>>
  /** Loads data that is neither there nor loading, that failed or that is too old. */
  ensure(app: App): Promise<void>
  /** Loads again with the last arguments; what is shown stays. */
  retry(app: App): Promise<void>
}

export interface LoadableState<T, Arguments extends unknown[]> {
  readonly atom: Atom<Loadable<T>>
  ensure(app: App, ...args: Arguments): Promise<void>
  retry(app: App): Promise<void>
  /**
   * Fetches and publishes. Never rejects: a failure becomes the state 'error'. Of several answers to the
   * same question the newest stays, whatever becomes of the others; those to an earlier one are dropped.
   */
  load(app: App, ...args: Arguments): Promise<void>
  /** As `load`, but what is shown stays until the new data is there, also when that fails. */
  refresh(app: App, ...args: Arguments): Promise<void>
  /** As `refresh`, for somebody who needs this very answer: it is handed over, and a failure rejects. */
  read(app: App, ...args: Arguments): Promise<T>
  /** Writes the data itself, such as after an edit; a running load is ignored. */
  set(app: App, data: T): void
  reset(app: App): void
}

export interface LoadableOptions {
  /** For data of one viewer: the next one starts without it, and late answers for the former are dropped. */
  readonly ofViewer?: boolean
  /** Milliseconds after which the data is old. */
  readonly freshFor?: number
}

/** The same state with the data changed. */
export function mapData<T, U>(from: Loadable<T>, change: (data: T) => U): Loadable<U> {
  if (from.data === undefined) return from as Loadable<never>
  return { ...from, data: change(from.data) } as Loadable<U>
}

type DataOf<S> = S extends LoadableSource<infer T> ? T : never

/**
 * Several sources as one, for a view that needs them all: there is data when each has its own, and the
 * first failure is that of all.
 *
 *     const purse = together({ balance: coinBalance, grants: coinGrants })
 */
export function together<S extends Readonly<Record<string, LoadableSource<unknown>>>>(
  sources: S,
): LoadableSource<{ readonly [N in keyof S]: DataOf<S[N]> }> {
  const names = Object.keys(sources)
  const all = Object.values(sources)
  return {
    atom: atom((get) => {
      const parts = all.map((source) => get(source.atom))
      const state =
        (['error', 'loading', 'idle'] as const).find((one) =>
          parts.some((part) => part.state === one),
        ) ?? 'data'
      const data = parts.every((part) => part.data !== undefined)
        ? Object.fromEntries(parts.map((part, index) => [names[index], part.data]))
        : undefined
      const error = parts.find((part) => part.state === 'error')?.error
      return { state, data, error } as Loadable<never>
    }),
    ensure: async (app) => void (await Promise.all(all.map((source) => source.ensure(app)))),
    retry: async (app) => void (await Promise.all(all.map((source) => source.retry(app)))),
  }
}

/** A fetch that has something to show before it is done yields it piece by piece. */
export type Fetch<T, Arguments extends unknown[]> = (
  app: App,
  ...args: Arguments
) => Promise<T> | AsyncIterable<T>

type Outcome<T> = { readonly data: T } | { readonly error: unknown }

interface Asked<T, Arguments> {
  /** The same object while the same is asked for. */
  readonly question: object
  readonly args: Arguments
  readonly at: number
  /** Counts the requests. */
  readonly turn: number
  /** The newest one, by the turn of its request. */
  readonly answer?: { readonly turn: number; readonly data: T }
}

/**
 * State that is fetched:
 *
 *     export const news = loadable((app) => getNews(app))
 *     <LoadedView source={news} skeleton={<NewsSkeleton />}>{(list) => …}</LoadedView>
 *
 * Data equal to what is shown leaves it untouched: a refresh that finds nothing new redraws nothing.
 */
export function loadable<T, Arguments extends unknown[] = []>(
  fetch: Fetch<T, Arguments>,
  { ofViewer = false, freshFor = Infinity }: LoadableOptions = {},
): LoadableState<T, Arguments> {
  const own = <V>(initial: V): PrimitiveAtom<V> => (ofViewer ? viewerAtom(initial) : atom(initial))
  const value = own<Loadable<T>>({ state: 'idle' })
  const asked = own<Asked<T, Arguments> | null>(null)

  async function run(app: App, args: Arguments, keep: boolean): Promise<Outcome<T>> {
    const { store } = app
    const last = store.get(asked)
    const question = last && equal(last.args, args) ? last.question : {}
    const answer = question === last?.question ? last.answer : undefined
    const turn = (last?.turn ?? 0) + 1
    store.set(asked, { question, args, turn, answer, at: app.clock.now().getTime() })
    const { data: before, error: lastError } = store.get(value)
    store.set(
      value,
      keep ? { state: 'loading', data: before, error: lastError } : { state: 'loading' },
    )

    /** Until a newer answer is there, or something else was asked. */
    function isWanted() {
      const now = store.get(asked)
      return now?.question === question && (now.answer?.turn ?? 0) < turn
    }
    const isLast = () => isWanted() && store.get(asked)?.turn === turn
    function publish(state: 'loading' | 'data', fetched: T) {
      const shown = store.get(value).data
      store.set(value, { state, data: equal(shown, fetched) ? (shown as T) : fetched })
    }
    function finish(data: T) {
      if (!isWanted()) return
      const isNewerRunning = !isLast() && store.get(value).state === 'loading'
      store.set(asked, (now) => now && { ...now, answer: { turn, data } })
      publish(isNewerRunning ? 'loading' : 'data', data)
    }
    try {
      const fetched = fetch(app, ...args)
      if (Symbol.asyncIterator in fetched) {
        let newest: { readonly data: T } | undefined
        for await (const data of fetched) {
          if (!isWanted()) return { error: new Error('Something else was asked for') }
          newest = { data }
          // A refresh shows the old data until the new is complete.
          if (isLast() && (!keep || before === undefined)) publish('loading', data)
        }
        if (!newest) throw new Error('Nothing was fetched')
        finish(newest.data)
        return newest
      }
      const data = await fetched
      finish(data)
      return { data }
    } catch (error) {
      noteFailure(app, error)
      if (!isLast()) return { error }
      const other = store.get(asked)?.answer
      // An earlier request was answered meanwhile.
      if (other && other !== answer) store.set(value, { state: 'data', data: other.data })
      // The pieces of an answer that broke off are dropped.
      else store.set(value, { state: 'error', error, data: keep ? before : undefined })
      return { error }
    }
  }

  /** What was asked before counts no more. */
  function write(app: App, next: Loadable<T>) {
    app.store.set(asked, (last) => last && { ...last, question: {}, answer: undefined })
    app.store.set(value, next)
  }

  return {
    atom: value,
    load: async (app, ...args) => void (await run(app, args, false)),
    refresh: async (app, ...args) => void (await run(app, args, true)),
    async read(app, ...args) {
      const outcome = await run(app, args, true)
      if ('error' in outcome) throw outcome.error
      return outcome.data
    },
    async ensure(app, ...args) {
      const { state } = app.store.get(value)
      const age = app.clock.now().getTime() - (app.store.get(asked)?.at ?? 0)
      // The phone's clock may have gone back since.
      const isOld = state === 'data' && (age > freshFor || age < 0)
      if (state === 'idle' || state === 'error' || isOld) await run(app, args, true)
    },
    async retry(app) {
      const last = app.store.get(asked)
      if (last) await run(app, last.args, true)
    },
    set: (app, data) => write(app, { state: 'data', data }),
    reset: (app) => write(app, { state: 'idle' }),
  }
}

/** Failed calls have told of themselves. A phone's service that fails is no fault of the app. */
function noteFailure(app: App, error: unknown): void {
  if (error instanceof AppError) return
  app.logger.warning('Loading failed', error)
  if (!(error instanceof PlatformError))
    reportError(app, error, { reason: 'Loading', fatal: false })
}
