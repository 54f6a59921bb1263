import type { App } from './app'
import { viewerAtom } from './viewer'

export interface SharedAnswer<T> {
  /** The answer that is on its way, or has come less than `newerThan` milliseconds ago; else a new one. */
  read(app: App, newerThan?: number): Promise<T>
  /** Something has changed: the next one who asks gets a new answer. */
  forget(app: App): void
  /** The answer has become known without being asked for. */
  set(app: App, data: T): void
}

interface Asked<T> {
  readonly answer: Promise<T>
  /** When it came, in milliseconds. */
  readonly at?: number
}

/**
 * One call for all who ask the same at a time, for one viewer:
 *
 *     const offers = sharedAnswer((app) => getOffers(app))
 *     const newest = await offers.read(app)
 *     const recent = await offers.read(app, 60_000)
 *
 * `isWanted` tells `ask` whether anything was forgotten meanwhile. A failure is for those who wait for it.
 */
export function sharedAnswer<T>(
  ask: (app: App, isWanted: () => boolean) => Promise<T>,
): SharedAnswer<T> {
  const askedAtom = viewerAtom<Asked<T> | null>(null)
  return {
    async read(app, newerThan = 0) {
      const { store, clock } = app
      const now = () => clock.now().getTime()
      const last = store.get(askedAtom)
      // The phone's clock may have gone back since.
      const isNew = (at: number) => at <= now() && now() - at < newerThan
      if (last && (last.at === undefined || isNew(last.at))) return last.answer

      const isWanted = () => store.get(askedAtom) === mine
      const mine: Asked<T> = { answer: Promise.resolve().then(() => ask(app, isWanted)) }
      store.set(askedAtom, mine)
      try {
        await mine.answer
        if (isWanted()) store.set(askedAtom, { ...mine, at: now() })
      } catch {
        if (isWanted()) store.set(askedAtom, null)
      }
      return mine.answer
    },
    forget: ({ store }) => store.set(askedAtom, null),
    set({ store, clock }, data) {
      store.set(askedAtom, { answer: Promise.resolve(data), at: clock.now().getTime() })
    },
  }
}
