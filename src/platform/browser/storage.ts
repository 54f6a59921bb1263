/** What the ports keep between two starts, as JSON, each under a prefix of its own. */
export interface Section {
  get<T>(key: string): T | undefined
  set(key: string, value: unknown): void
  remove(key: string): void
  keys(): string[]
  clear(): void
}

export function section(storage: Storage, name: string): Section {
  const prefix = `dorv/${name}/`
  const keys = () =>
    keysOf(storage)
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
export function pageStorage(): Storage {
  const overflow = memoryStorage()
  let stored: Storage
  try {
    stored = localStorage
  } catch {
    return overflow
  }
  const keys = () => [...new Set([...keysOf(stored), ...keysOf(overflow)])]
  return {
    get length() {
      return keys().length
    },
    key: (index) => keys()[index] ?? null,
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
    clear() {
      stored.clear()
      overflow.clear()
    },
  }
}

export function memoryStorage(): Storage {
  const values = new Map<string, string>()
  return {
    get length() {
      return values.size
    },
    key: (index) => [...values.keys()][index] ?? null,
    getItem: (key) => values.get(key) ?? null,
    setItem: (key, value) => void values.set(key, value),
    removeItem: (key) => void values.delete(key),
    clear: () => values.clear(),
  }
}

const keysOf = (storage: Storage) =>
  Array.from({ length: storage.length }, (_, index) => storage.key(index)!)
