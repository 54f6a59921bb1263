import { atom } from 'jotai'
import { startTransition, type ReactNode } from 'react'

import type { App } from '../core/app'
import { systemStatusAtom } from '../core/systemStatus'
import { hubIsInJapan } from './hubCountry'
import { redirect } from './redirect'
import type { Location, Route } from './route'

interface Entry {
  /** A higher one lies above. */
  readonly id: number
  readonly name: string
  /** Settles when the entry is closed for any reason. */
  readonly result: Promise<unknown>
  readonly settle: (result?: unknown) => void
}

export interface PageEntry extends Entry {
  readonly kind: 'page'
  readonly location: Location
  readonly openedAt: Date
}

export interface OverlayEntry extends Entry {
  readonly kind: 'overlay'
  readonly dismissible: boolean
  readonly coversTabs: boolean
  readonly staysBelow?: readonly Route[]
  readonly render: () => ReactNode
}

export type StackEntry = PageEntry | OverlayEntry

export interface OverlayHandle<T> {
  readonly id: number
  close(result?: T): void
  readonly result: Promise<T | undefined>
}

/** All open pages and overlays, the lowest first. Only the functions below change it. */
export const stackAtom = atom<readonly StackEntry[]>([])

/** Changes when another hub takes the place of one; undefined while there is none. */
export const hubIdAtom = atom((get) => {
  const [lowest] = get(stackAtom)
  return lowest?.kind === 'page' && lowest.location.route.tab ? lowest.id : undefined
})

/** The names of the hub's tabs are out of reach, also for keys and screen readers. */
export const areTabsCoveredAtom = atom((get) =>
  get(stackAtom).some((entry) => entry.kind === 'overlay' && entry.coversTabs),
)

const DOUBLE_TAP_MS = 500
let lastId = 0

/**
 * Opens a page above all others. The promise always settles: with the result that the page was
 * closed with, or undefined when the viewer went back or another navigation took it away.
 */
export function push<Args, Result>(
  app: App,
  location: Location<Args, Result>,
): Promise<Result | undefined> {
  if (isRedirected(app, location)) return Promise.resolve(undefined)
  const top = topPage(app)
  if (top?.location.text === location.text && isOnTop(app, top.id)) {
    const age = app.clock.now().getTime() - top.openedAt.getTime()
    if (age < DOUBLE_TAP_MS) return top.result as Promise<Result | undefined>
  }
  const entry = openPage(app, location)
  change(app, (entries) => [...entries.filter((open) => staysBelow(open, entry)), entry])
  return entry.result as Promise<Result | undefined>
}

function staysBelow(entry: StackEntry, { location }: PageEntry): boolean {
  return entry.kind === 'page' || (entry.staysBelow?.includes(location.route) ?? true)
}

/** Closes the uppermost page or overlay; false when only the lowest page is left. */
export function pop(app: App, result?: unknown): boolean {
  const [, ...above] = app.store.get(stackAtom)
  const top = above.at(-1)
  if (top) close(app, top.id, result)
  return top !== undefined
}

/** What Back of the phone does: closes the uppermost page or overlay, if it lets itself be closed. */
export function goBack(app: App): void {
  const top = app.store.get(stackAtom).at(-1)
  const handler = app.store
    .get(interceptorsAtom)
    .findLast(({ id }) => id === top?.id || id === 'all')
  if (handler) handler.onBack()
  else if (top?.kind === 'page' || top?.dismissible) pop(app)
}

/**
 * Calls a function instead of letting Back close the entry, or any entry for 'all'. The returned function
 * ends that.
 */
export function interceptBack(app: App, id: number | 'all', onBack: () => void): () => void {
  const interceptor = { id, onBack }
  app.store.set(interceptorsAtom, (all) => [...all, interceptor])
  return () => app.store.set(interceptorsAtom, (all) => all.filter((one) => one !== interceptor))
}

const interceptorsAtom = atom<readonly { id: number | 'all'; onBack: () => void }[]>([])

/** How many Backs the app takes before the next one leaves it: refused ones count as one. */
export const backsAtom = atom((get) => {
  const [lowest, ...above] = get(stackAtom)
  const isRefused = get(interceptorsAtom).some(({ id }) => id === lowest?.id || id === 'all')
  return above.length || Number(isRefused)
})

/** Closes all pages and opens this one. The hub keeps its tabs when the location is one of them. */
export function go(app: App, wanted: Location): void {
  const location = redirected(app, wanted)
  change(app, ([lowest]) => [
    lowest?.kind === 'page' && isSamePage(lowest.location, location)
      ? { ...lowest, location, name: location.route.pageName }
      : openPage(app, location),
  ])
}

function isSamePage(one: Location, other: Location): boolean {
  return one.text === other.text || (one.route.tab && other.route.tab)
}

function redirected(app: App, location: Location): Location {
  const { status } = app.store.get(systemStatusAtom)
  return redirect(location, { status, hasRankings: () => hubIsInJapan(app) })
}

/** Goes elsewhere when the location can't be opened now. */
function isRedirected(app: App, location: Location): boolean {
  const target = redirected(app, location)
  if (target === location) return false
  go(app, target)
  return true
}

/**
 * Opens a page in the place of the one that the caller names, which may lie below others by now. Does
 * nothing when that one is closed already.
 *
 *     const { id } = usePage()
 *     replace(app, accountDeletionCompletedLocation(), { page: id })
 */
export function replace<Args, Result>(
  app: App,
  location: Location<Args, Result>,
  { page }: { page: number },
): Promise<Result | undefined> {
  if (!isOpen(app, page) || isRedirected(app, location)) return Promise.resolve(undefined)
  const entries = app.store.get(stackAtom)
  const rest = without(entries, page)
  const at = entries.findIndex((entry) => entry.id === page)
  const entry = openPage(app, location)
  const above = rest[at]
  // The order of the ids is that of the pages.
  const placed = above ? { ...entry, id: (page + above.id) / 2 } : entry
  change(app, () => rest.toSpliced(at, 0, placed))
  return entry.result as Promise<Result | undefined>
}

/**
 * Opens a dialog, a sheet or a menu above the uppermost page, with which it closes. Back closes it
 * unless it is not dismissible.
 */
export function openOverlay<T = void>(
  app: App,
  overlay: {
    name: string
    dismissible?: boolean
    /** It lies over the names of the hub's tabs, and over nothing else. */
    coversTabs?: boolean
    /** It closes when a page opens above it that is none of these. Left out, it stays below all. */
    staysBelow?: readonly Route[]
    render: (handle: OverlayHandle<T>) => ReactNode
  },
): OverlayHandle<T> {
  const entry = newEntry(overlay.name)
  const handle: OverlayHandle<T> = {
    id: entry.id,
    close: (result) => close(app, entry.id, result),
    result: entry.result as Promise<T | undefined>,
  }
  const { dismissible = true, coversTabs = false, staysBelow } = overlay
  const render = () => overlay.render(handle)
  change(app, (entries) => [
    ...entries,
    { ...entry, kind: 'overlay', dismissible, coversTabs, staysBelow, render },
  ])
  return handle
}

/**
 * Closes one page or overlay, wherever it lies; a page takes its own overlays along. Does nothing
 * when it is closed already, or is the lowest page, which only another one can replace.
 */
export function close(app: App, id: number, result?: unknown): void {
  const [, ...above] = app.store.get(stackAtom)
  const entry = above.find((candidate) => candidate.id === id)
  if (!entry) return
  entry.settle(result)
  change(app, (entries) => without(entries, id))
}

/** The uppermost page, whatever dialogs and sheets lie above it. */
export function topPage(app: App): PageEntry | undefined {
  return app.store.get(stackAtom).findLast((entry) => entry.kind === 'page')
}

export function isOpen(app: App, id: number): boolean {
  return app.store.get(stackAtom).some((entry) => entry.id === id)
}

/** The returned function tells whether the viewer is still there, with nothing new above it. */
export function markPlace(app: App): () => boolean {
  const top = () => app.store.get(stackAtom).at(-1)
  const place = top()
  return () => top() === place
}

/** Whether nothing lies above it, not even a dialog. */
export function isOnTop(app: App, id: number): boolean {
  return app.store.get(stackAtom).at(-1)?.id === id
}

function openPage(app: App, location: Location): PageEntry {
  const entry = newEntry(location.route.pageName)
  return { ...entry, kind: 'page', location, openedAt: app.clock.now() }
}

function newEntry(name: string): Entry {
  const { promise, resolve } = withResolver()
  lastId += 1
  return { id: lastId, name, result: promise, settle: resolve }
}

function withResolver() {
  let resolve: (result?: unknown) => void = () => {}
  const promise = new Promise<unknown>((settle) => {
    resolve = settle
  })
  return { promise, resolve }
}

function without(entries: readonly StackEntry[], id: number): readonly StackEntry[] {
  const from = entries.findIndex((entry) => entry.id === id)
  const next = entries.findIndex((entry, index) => index > from && entry.kind === 'page')
  const isPage = entries[from]?.kind === 'page'
  const to = !isPage ? from + 1 : next === -1 ? entries.length : next
  return entries.toSpliced(from, to - from)
}

function change(app: App, make: (entries: readonly StackEntry[]) => readonly StackEntry[]) {
  const before = app.store.get(stackAtom)
  const after = make(before)
  startTransition(() => app.store.set(stackAtom, after))
  const open = new Set(after.map((entry) => entry.id))
  for (const entry of before) if (!open.has(entry.id)) entry.settle()
}
