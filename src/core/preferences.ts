import type { KeyValueStore, StoredValue } from '../platform/keyValueStore'
import type { Clock } from './clock'
import { inTime } from './inTime'

/**
 * The app's small settings and marks. Reads come from memory; a write is done when the phone has
 * stored it. A value of another kind counts as absent.
 */
export interface PreferenceStore {
  text(key: string): string | undefined
  number(key: string): number | undefined
  flag(key: string): boolean | undefined
  texts(key: string): readonly string[] | undefined
  set(key: string, value: StoredValue): Promise<void>
  remove(key: string): Promise<void>
  keys(): readonly string[]
  clear(): Promise<void>
}

const PATIENCE_MS = 10_000

/** One load for everybody who asks; a failed load is forgotten, so that the next one tries again. */
export function preferenceLoader(
  store: KeyValueStore,
  clock: Clock,
): () => Promise<PreferenceStore> {
  let loading: Promise<PreferenceStore> | undefined
  return () => {
    loading ??= inTime(clock, PATIENCE_MS, loadPreferences(store)).catch((error: unknown) => {
      loading = undefined
      throw error
    })
    return loading
  }
}

async function loadPreferences(store: KeyValueStore): Promise<PreferenceStore> {
  const values = await store.readAll()

  function read<T extends StoredValue>(key: string, is: (value: unknown) => value is T) {
    const value = values.get(key)
    return is(value) ? value : undefined
  }

  return {
    text: (key) => read(key, isText),
    number: (key) => read(key, isNumber),
    flag: (key) => read(key, (value) => typeof value === 'boolean'),
    texts: (key) => read(key, (value) => Array.isArray(value) && value.every(isText)),
    async set(key, value) {
      if (Number.isNaN(value)) throw new TypeError(`NaN for the preference ${key}`)
      values.set(key, value)
      await store.write(key, value)
    },
    async remove(key) {
      values.delete(key)
      await store.remove(key)
    },
    keys: () => [...values.keys()],
    async clear() {
      values.clear()
      await store.clear()
    },
  }
}

const isText = (value: unknown) => typeof value === 'string'
const isNumber = (value: unknown) => typeof value === 'number'
