/*
 * Serves a key-value store from one section of the storage. The section answers at once; callers
 * get promises all the same.
 */
import type { KeyValueStore, StoredValue } from '../keyValueStore'
import type { Section } from './storage'

export function browserKeyValueStore(kept: Section): KeyValueStore {
  return {
    readAll: async () => new Map(kept.keys().map((key) => [key, kept.get<StoredValue>(key)!])),
    write: async (key, value) => kept.set(key, value),
    remove: async (key) => kept.remove(key),
    clear: async () => kept.clear(),
  }
}
