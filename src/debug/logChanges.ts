import type { App } from '../core/app'

/** Writes into the log which atom got another value; the value itself may be a secret. */
export function logChanges({ store, logger }: App): void {
  const { set } = store
  store.set = (atom, ...args) => {
    const { debugLabel, debugPrivate } = atom
    if (!debugLabel || debugPrivate) return set(atom, ...args)
    const before = store.get(atom)
    const result = set(atom, ...args)
    if (store.get(atom) !== before)
      logger.logRecord({ level: 'debug', kind: 'state', message: `[State] ${debugLabel}` })
    return result
  }
}
