import { perApp, type App } from '../core/app'
import { askPort } from '../core/askPort'
import type { Platform } from '../platform/platform'

/** For all who ask in one run: a service that is slow each time must not hold up each call. */
const PATIENCE_MS = 2_000

interface Fact<T> {
  readonly ask: (platform: Platform) => Promise<T>
  /** Holds until there is an answer. */
  readonly none: T
  /** Once it is known, nobody asks again. */
  readonly isLasting?: boolean
}

/** The newest answer, however late it came. It never fails. */
function fact<T>(what: string, { ask, none, isLasting }: Fact<T>): (app: App) => Promise<T> {
  const newest = perApp(() => ({ answer: none, waitedMs: 0 }))
  return async (app) => {
    const known = newest(app)
    if (isLasting && known.answer !== none) return known.answer
    const learn = async () => void (known.answer = await ask(app.platform))
    if (known.waitedMs >= PATIENCE_MS) {
      learn().catch(() => {})
      return known.answer
    }
    const now = () => app.clock.now().getTime()
    const since = now()
    await askPort(app, what, learn, { within: PATIENCE_MS, or: undefined })
    known.waitedMs += Math.abs(now() - since)
    return known.answer
  }
}

export const deviceId = fact("The phone's id", {
  ask: ({ device }) => device.deviceId(),
  none: '',
  isLasting: true,
})

export const packageInfo = fact('The facts of the package', {
  ask: ({ device }) => device.packageInfo(),
  none: { packageName: '', version: '', buildNumber: '' },
  isLasting: true,
})

export const timeZone = fact('The time zone', {
  ask: ({ device }) => device.timeZone(),
  none: '',
})

export const advertisingId = fact('The advertising id', {
  ask: ({ device }) => device.advertisingId(),
  none: '',
})

export const attributionId = fact('The attribution id', {
  ask: async ({ attribution }) => (await attribution.deviceId()) ?? '',
  none: '',
})
