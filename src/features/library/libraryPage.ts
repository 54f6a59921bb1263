import { atom, type Atom } from 'jotai'
import type { ReactNode } from 'react'

import type { App } from '../../core/app'
import type { LoadableSource } from '../../core/loadable'
import { evenIfAnswerLost } from '../../core/lostAnswer'
import { viewerAtom } from '../../core/viewer'
import { close, openOverlay, stackAtom } from '../../navigation/stack'
import { dimWhile } from '../../ui/layers/dimming'
import { favouriteSeasons, removeFavouriteSeasons } from './favouriteSeasons'
import { selection, type Selection } from './selection'
import { hideWatchedSeasons, watchedSeasons } from './watchedSeasons'

interface LibraryList {
  /** Of its entries, in their order. */
  readonly idsAtom: Atom<readonly string[]>
  readonly selection: Selection
  /** False when the back end took none of them away. */
  remove(app: App, ids: readonly string[]): Promise<boolean>
  refresh(app: App): Promise<void>
}

function libraryList<T>(
  source: LoadableSource<T>,
  idsIn: (data: T) => readonly string[],
  remove: LibraryList['remove'],
): LibraryList {
  const idsAtom = atom((get) => {
    const { data } = get(source.atom)
    return data === undefined ? [] : idsIn(data)
  })
  return { idsAtom, selection: selection(idsAtom), remove, refresh: source.retry }
}

/** The tabs of the library, in their order. */
export const libraryLists = {
  episodeHistories: libraryList(
    watchedSeasons,
    ({ items }) => items.map(({ id }) => id),
    hideWatchedSeasons,
  ),
  seasonFavorites: libraryList(
    favouriteSeasons,
    (seasons) => seasons.map(({ seasonId }) => seasonId),
    removeFavouriteSeasons,
  ),
}
export type LibraryPageTab = keyof typeof libraryLists
export const libraryPageTabs = Object.keys(libraryLists) as LibraryPageTab[]

export const currentTabAtom = viewerAtom<LibraryPageTab>('episodeHistories')

/** What lies above the hub while a list is edited. */
const EDITING = 'libraryEditing'

/** The tab in which a tap ticks an entry instead of opening it; undefined outside of editing. */
export const editedTabAtom = atom((get) =>
  get(stackAtom).some(({ name }) => name === EDITING) ? get(currentTabAtom) : undefined,
)

/** Back ends it, and so does another page in the place of the library. */
export function startEdit(app: App, renderBar: () => ReactNode): void {
  libraryLists[app.store.get(currentTabAtom)].selection.unselectAll(app)
  openOverlay(app, { name: EDITING, coversTabs: true, render: renderBar })
}

export function endEdit(app: App): void {
  const bar = app.store.get(stackAtom).find(({ name }) => name === EDITING)
  if (bar) close(app, bar.id)
}

/** Takes the ticked entries of a tab away. The result says whether they are gone. */
export function removeTicked(app: App, tab: LibraryPageTab): Promise<boolean> {
  const { selection, remove, refresh, idsAtom } = libraryLists[tab]
  const ids = app.store.get(selection.atom)
  async function areGone() {
    await refresh(app)
    const left = app.store.get(idsAtom)
    return !ids.some((id) => left.includes(id))
  }
  const removing = () =>
    // A repeated call finds nothing left to do.
    evenIfAnswerLost(async () => (await remove(app, ids)) || areGone(), areGone).catch(() => false)
  return dimWhile(app, removing, { isLight: true })
}
