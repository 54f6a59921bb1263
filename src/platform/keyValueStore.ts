export type StoredValue = string | number | boolean | readonly string[]

/**
 * The phone's preference store, and in a second instance its secure store. It changes in the order in which it
 * is told to, however slow it is: not everybody waits for it.
 */
export interface KeyValueStore {
  /** A new map each time, for whoever asks to keep. */
  readAll(): Promise<Map<string, StoredValue>>
  write(key: string, value: StoredValue): Promise<void>
  remove(key: string): Promise<void>
  clear(): Promise<void>
}
