/** What the ports keep between two starts, as JSON, each under a prefix of its own. */
export interface Section {
  get<T>(key: string): T | undefined
  set(key: string, value: unknown): void
  remove(key: string): void
  keys(): string[]
  clear(): void
}

/** Texts under their keys. The keys come as one list, since asking for each of thousands takes seconds. */
export interface TextStorage {
  getItem(key: string): string | null
  setItem(key: string, value: string): void
  removeItem(key: string): void
  keys(): string[]
}

export function section(storage: TextStorage, name: string): Section {
  const prefix = `dorv/${name}/`
  const keys = () =>
    storage
      .keys()
      .filter((key) => key.startsWith(prefix))
      .map((key) => key.slice(prefix.length))
  return {
    get(key) {
      const text = storage.getItem(prefix + key)
      if (text === null) return undefined
      try {
        return JSON.parse(text) ?? undefined
      } catch {
        // A damaged value must not keep the app from starting for ever.
        return undefined
      }
    },
    set: (key, value) => storage.setItem(prefix + key, JSON.stringify(value)),
    remove: (key) => storage.removeItem(prefix + key),
    keys,
    clear: () => keys().forEach((key) => storage.removeItem(prefix + key)),
  }
}

/**
 * The page's own storage. What finds no space in it, and all where a page may keep nothing, as in some
 * private windows, lives for one visit.
 */
export function pageStorage(): TextStorage {
  const overflow = memoryStorage()
  let stored: Storage
  try {
    stored = localStorage
  } catch {
    return overflow
  }
  return {
    // `Object.keys` would look up every value, too.
    keys: () => [...new Set([...Object.getOwnPropertyNames(stored), ...overflow.keys()])],
    getItem: (key) => overflow.getItem(key) ?? stored.getItem(key),
    setItem(key, value) {
      try {
        stored.setItem(key, value)
        overflow.removeItem(key)
      } catch {
        overflow.setItem(key, value)
      }
    },
    removeItem(key) {
      stored.removeItem(key)
      overflow.removeItem(key)
    },
  }
}

export function memoryStorage(): TextStorage {
  const values = new Map<string, string>()
  return {
    keys: () => [...values.keys()],
    getItem: (key) => values.get(key) ?? null,
    setItem: (key, value) => void values.set(key, value),
    removeItem: (key) => void values.delete(key),
  }
}
