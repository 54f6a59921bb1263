import type { App } from '../../core/app'
import { viewerAtom } from '../../core/viewer'
import { readInstant } from '../../models/instant'

interface Watched {
  readonly seasonId: string
  readonly lastViewingAt: string
}

/** Every screen asks for at least so many. */
const COMPARED = 20

const latestAtom = viewerAtom<string | null>(null)

/**
 * Notes what was watched last, the latest first, as the back end has just told it. True when no screen had
 * heard of it before: it may have been watched or removed on another phone.
 */
export function noteHistory({ store }: App, history: readonly Watched[]): boolean {
  const latest = history
    .slice(0, COMPARED)
    .map(({ seasonId, lastViewingAt }) => `${seasonId} ${readInstant(lastViewingAt)?.getTime()}`)
    .join()
  const isNews = latest !== store.get(latestAtom)
  store.set(latestAtom, latest)
  return isNews
}
