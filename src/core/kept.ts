import type { StoredValue } from '../platform/keyValueStore'
import type { App } from './app'
import { cancelAllReminders } from './reminders'

interface Kinds {
  readonly text: string
  readonly number: number
  readonly flag: boolean
  readonly texts: readonly string[]
}

export interface Kept<T> {
  /** Undefined for nothing, and for a value of another kind. */
  read(app: App): Promise<T | undefined>
  /** Done when the phone has stored it; whoever reads finds it before. */
  write(app: App, value: T): Promise<void>
  remove(app: App): Promise<void>
}

export interface KeptEach<T> {
  of(id: string): Kept<T>
  /** By their ids. */
  readAll(app: App): Promise<ReadonlyMap<string, T>>
  removeAll(app: App): Promise<void>
}

interface Options {
  /** It goes when another viewer signs in; the rest belongs to the phone. */
  readonly ofViewer?: boolean
}

/**
 * Declares a small thing that the phone keeps when the app ends. The name is the one under which it is
 * stored. Declare it once, beside the feature that owns it:
 *
 *     const shownIds = kept('savedModalIds', 'texts')
 *     await shownIds.write(app, ['1'])
 */
export function kept<K extends keyof Kinds>(
  name: string,
  kind: K,
  { ofViewer = false }: Options = {},
): Kept<Kinds[K]> {
  return entry(name, kind, ofViewer ? name : undefined)
}

/** The same for each of many things, such as episodes: the id of one follows the name. */
export function keptEach<K extends keyof Kinds>(
  name: string,
  kind: K,
  { ofViewer = false }: Options = {},
): KeptEach<Kinds[K]> {
  const of = (id: string) => entry(name + id, kind, ofViewer ? name : undefined)
  return {
    of,
    async readAll(app) {
      const preferences = await app.preferences()
      const all = new Map<string, Kinds[K]>()
      for (const key of preferences.keys()) {
        const value = key.startsWith(name) ? preferences[kind](key) : undefined
        if (value !== undefined) all.set(key.slice(name.length), value as Kinds[K])
      }
      return all
    },
    removeAll: (app) => removeNamed(app, [name]),
  }
}

function entry<K extends keyof Kinds>(
  key: string,
  kind: K,
  nameOfViewer: string | undefined,
): Kept<Kinds[K]> {
  return {
    read: async (app) => (await app.preferences())[kind](key) as Kinds[K] | undefined,
    async write(app, value) {
      const preferences = await app.preferences()
      const noted = nameOfViewer === undefined ? undefined : noteOfViewer(app, nameOfViewer)
      await Promise.all([preferences.set(key, value as StoredValue), noted])
    },
    remove: async (app) => (await app.preferences()).remove(key),
  }
}

/** Whose the viewer's things are. */
const viewerId = kept('keptForViewer', 'text')
/** How they begin. The phone knows it itself: the files that declare them may not be loaded yet. */
const viewerNames = kept('keptNamesOfViewer', 'texts')

async function noteOfViewer(app: App, name: string) {
  const names = (await viewerNames.read(app)) ?? []
  if (!names.includes(name)) await viewerNames.write(app, [...names, name])
}

/** Call it with whoever is signed in: what was kept for another viewer goes, and what they would be told. */
export async function keepForViewer(app: App, id: string): Promise<void> {
  const before = await viewerId.read(app)
  if (before === id) return
  if (before !== undefined) {
    await removeNamed(app, (await viewerNames.read(app)) ?? [])
    await cancelAllReminders(app)
  }
  // Last, so that the next start ends what broke off.
  await viewerId.write(app, id)
}

async function removeNamed(app: App, names: readonly string[]) {
  const preferences = await app.preferences()
  const keys = preferences.keys().filter((key) => names.some((name) => key.startsWith(name)))
  await Promise.all(keys.map((key) => preferences.remove(key)))
}
