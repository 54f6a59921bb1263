import { perApp, type App } from '../../core/app'
import { queue } from '../../core/queue'

const queues = perApp(() => queue())

/**
 * Purchases and restores run one after another, whichever screen began them. One that is begun within
 * another would wait for itself.
 */
export function inStoreQueue<T>(app: App, work: () => Promise<T>): Promise<T> {
  return queues(app)(work)
}
