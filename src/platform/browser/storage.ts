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
    Array.from({ length: storage.length }, (_, index) => storage.key(index) ?? '')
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

/** Where a page may keep nothing, as in some private windows, the app lives for one visit. */
export function pageStorage(): Storage {
  try {
    // There may be no space for more, but what is there counts.
    if (localStorage.length > 0) return localStorage
    const probe = 'dorv/probe'
    localStorage.setItem(probe, '')
    localStorage.removeItem(probe)
    return localStorage
  } catch {
    return memoryStorage()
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
