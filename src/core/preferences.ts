import type { KeyValueStore, StoredValue } from '../platform/keyValueStore'

/**
 * The app's small settings and marks. Reads come from memory; a write is done when the phone has
 * stored it. A read of a value of another kind fails.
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

/** One load for everybody who asks; a failed load is forgotten, so that the next one tries again. */
export function preferenceLoader(store: KeyValueStore): () => Promise<PreferenceStore> {
  let loading: Promise<PreferenceStore> | undefined
  return () => {
    loading ??= loadPreferences(store).catch((error: unknown) => {
      loading = undefined
      throw error
    })
    return loading
  }
}

async function loadPreferences(store: KeyValueStore): Promise<PreferenceStore> {
  const values = new Map(Object.entries(await store.readAll()))

  function read<T extends StoredValue>(
    key: string,
    kind: string,
    is: (value: StoredValue) => boolean,
  ) {
    const value = values.get(key)
    if (value !== undefined && !is(value)) throw new TypeError(`Preference ${key} is no ${kind}`)
    return value as T | undefined
  }

  return {
    text: (key) => read<string>(key, 'text', (value) => typeof value === 'string'),
    number: (key) => read<number>(key, 'number', (value) => typeof value === 'number'),
    flag: (key) => read<boolean>(key, 'flag', (value) => typeof value === 'boolean'),
    texts: (key) => read<readonly string[]>(key, 'list of texts', Array.isArray),
    set(key, value) {
      values.set(key, value)
      return store.write(key, value)
    },
    remove(key) {
      values.delete(key)
      return store.remove(key)
    },
    keys: () => [...values.keys()],
    clear() {
      values.clear()
      return store.clear()
    },
  }
}
