import type { App } from '../../core/app'
import { inTime } from '../../core/inTime'
import { HttpFailure } from '../../platform/http'
import { type Store, StoreError } from '../../platform/store'

const PATIENCE_MS = 10_000

/**
 * What the store tells without asking the viewer, such as `askStore(app, (store) => store.customer())`. A
 * silent store counts as one out of reach.
 */
export async function askStore<T>(app: App, ask: (store: Store) => Promise<T>): Promise<T> {
  try {
    return await inTime(app.clock, PATIENCE_MS, ask(app.platform.store))
  } catch (error) {
    if (!(error instanceof HttpFailure)) throw error
    throw new StoreError('network', 'The store keeps silent', { cause: error })
  }
}
