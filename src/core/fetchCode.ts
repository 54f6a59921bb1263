import { loadNewRelease } from '../platform/browser/release'

const RETRY_MS = 1000

/** Runs an `import()` until the connection lets the file through, or a new release starts instead. */
export async function fetchCode<T>(load: () => Promise<T>): Promise<T> {
  for (;;) {
    try {
      return await load()
    } catch {
      await loadNewRelease().catch(() => {})
      await new Promise((resolve) => setTimeout(resolve, RETRY_MS))
    }
  }
}
