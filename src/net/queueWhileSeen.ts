import type { App } from '../core/app'
import type { queue } from '../core/queue'
import { appRunStateAtom } from '../core/runState'

/**
 * As `queue`, but all that waits begins at once when the app leaves the screen, which may be the last that
 * is seen of it.
 */
export function queueWhileSeen({ store }: App): ReturnType<typeof queue> {
  const waiting = new Set<() => void>()
  const isLeft = () => !['resumed', null].includes(store.get(appRunStateAtom).lifecycle)
  store.sub(appRunStateAtom, () => {
    if (isLeft()) for (const begin of waiting) begin()
  })
  let last: Promise<unknown> = Promise.resolve()
  return (work) => {
    const turn = new Promise<void>((resolve) => {
      function begin() {
        waiting.delete(begin)
        resolve()
      }
      waiting.add(begin)
      last.then(begin, begin)
      if (isLeft()) begin()
    })
    const result = turn.then(work)
    last = result
    return result
  }
}
