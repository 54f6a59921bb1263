/**
 * One value for each key, made when it is first asked for, such as the state of each tab:
 * `const topicsTab = perKey((tabId: string) => loadable((app) => getTopics(app, tabId)))`.
 */
export function perKey<K, T>(make: (key: K) => T): (key: K) => T {
  const made = new Map<K, T>()
  return (key) => {
    if (!made.has(key)) made.set(key, make(key))
    return made.get(key)!
  }
}
