export type StoredValue = string | number | boolean | readonly string[]

/** The phone's preference store, and in a second instance its secure store. */
export interface KeyValueStore {
  readAll(): Promise<Record<string, StoredValue>>
  write(key: string, value: StoredValue): Promise<void>
  remove(key: string): Promise<void>
  clear(): Promise<void>
}
