import { atom, useAtomValue } from 'jotai'

import type { App } from '../../core/app'

const namesAtom = atom<ReadonlyMap<string, string>>(new Map())

/** Keeps the names that an answer brought, by the ids of works and seasons. */
export function learnWorkNames({ store }: App, names: Iterable<readonly [string, string]>): void {
  const known = store.get(namesAtom)
  const news = [...names].filter(([id, name]) => known.get(id) !== name)
  if (news.length > 0) store.set(namesAtom, new Map([...known, ...news]))
}

interface Target {
  readonly workId: string
  readonly seasonId?: string
}

/**
 * The name of a season, or else of its work, for screen readers: some answers hold only pictures. Unknown are
 * those that no screen has named yet.
 */
export function workNameOf({ store }: App, target: Target): string | undefined {
  return nameIn(store.get(namesAtom), target)
}

/** Finds them as they become known. */
export function useWorkNames(): (target: Target) => string | undefined {
  const names = useAtomValue(namesAtom)
  return (target) => nameIn(names, target)
}

function nameIn(names: ReadonlyMap<string, string>, { workId, seasonId = '' }: Target) {
  return names.get(seasonId) ?? names.get(workId)
}
