import type { StoredValue } from '../platform/keyValueStore'
import { perApp, type App } from './app'
import { askPort } from './askPort'
import type { PreferenceStore } from './preferences'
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
  /** Done when the phone has stored it, or can't; whoever reads finds it before, and until the app ends. */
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

/** How all begin that belong to the viewer, as far as the files are loaded that declare them. */
const namesOfViewer = new Set<string>()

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
  if (ofViewer) namesOfViewer.add(name)
  return entry(name, kind, ofViewer)
}

/** The same for each of many things, such as episodes: the id of one follows the name. */
export function keptEach<K extends keyof Kinds>(
  name: string,
  kind: K,
  { ofViewer = false }: Options = {},
): KeptEach<Kinds[K]> {
  if (ofViewer) namesOfViewer.add(name)
  return {
    of: (id) => entry(name + id, kind, ofViewer),
    async readAll(app) {
      const preferences = await app.preferences()
      const all = new Map<string, Kinds[K]>()
      for (const key of preferences.keys()) {
        const value = key.startsWith(name) ? preferences[kind](key) : undefined
        if (value !== undefined) all.set(key.slice(name.length), value as Kinds[K])
      }
      return all
    },
    async removeAll(app) {
      const preferences = await app.preferences()
      await persist(app, () => removeNamed(preferences, [name]))
    },
  }
}

function entry<K extends keyof Kinds>(key: string, kind: K, ofViewer: boolean): Kept<Kinds[K]> {
  return {
    read: async (app) => (await app.preferences())[kind](key) as Kinds[K] | undefined,
    async write(app, value) {
      const preferences = await app.preferences()
      await persist(app, async () => {
        const written = preferences.set(key, value as StoredValue)
        await Promise.all([written, ofViewer && rememberNames(preferences)])
      })
    },
    async remove(app) {
      const preferences = await app.preferences()
      await persist(app, () => preferences.remove(key))
    },
  }
}

/** Longer than a healthy phone takes. */
const PATIENCE_MS = 1_000
const lastWrites = perApp(() => ({ areStored: true }))

/** A phone that can store nothing more holds up nobody: after a failure none is waited for until one works. */
async function persist(app: App, work: () => Promise<unknown>): Promise<void> {
  const last = lastWrites(app)
  const store = () => work().then(() => true)
  const limit = { within: PATIENCE_MS, or: false }
  const stored = askPort(app, 'Storing', store, limit).then((isStored) => {
    last.areStored = isStored
  })
  if (last.areStored) await stored
}

const viewerKey = 'keptForViewer'
const namesKey = 'keptNamesOfViewer'

/** Another run may not load the files that declare them before another viewer signs in. */
async function rememberNames(preferences: PreferenceStore) {
  const known = preferences.texts(namesKey) ?? []
  const all = new Set([...known, ...namesOfViewer])
  if (all.size > known.length) await preferences.set(namesKey, [...all])
}

/** Call it with whoever is signed in: what was kept for another viewer goes, and what they would be told. */
export async function keepForViewer(app: App, id: string): Promise<void> {
  const preferences = await app.preferences()
  const before = preferences.text(viewerKey)
  if (before === id) return
  if (before !== undefined) {
    await removeNamed(preferences, [...(preferences.texts(namesKey) ?? []), ...namesOfViewer])
    await cancelAllReminders(app)
  }
  // Last, so that the next start ends what broke off.
  await preferences.set(viewerKey, id)
}

async function removeNamed(preferences: PreferenceStore, names: readonly string[]) {
  const keys = preferences.keys().filter((key) => names.some((name) => key.startsWith(name)))
  await Promise.all(keys.map((key) => preferences.remove(key)))
}
