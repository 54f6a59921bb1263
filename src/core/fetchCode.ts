import type { App } from './app'
import { askPort } from './askPort'
import { awaited } from './awaited'
import { sleep } from './clock'

const RETRY_MS = 1000
/** For the look whether there is a new release. */
const PATIENCE_MS = 15_000

/**
 * Runs an `import()` until the connection lets the file through, or a new release starts instead. `pause`
 * tells when to try again.
 */
export async function fetchCode<T>(
  app: App,
  load: () => Promise<T>,
  pause = (_failures: number): Promise<unknown> => sleep(app.clock, RETRY_MS),
): Promise<T> {
  for (let failures = 1; ; failures += 1) {
    try {
      return await awaited(app, load)
    } catch {
      const startNewest = () => app.platform.release.startNewest()
      await askPort(app, 'A new release', startNewest, { within: PATIENCE_MS, or: undefined })
      await pause(failures)
    }
  }
}
