import { StoreError } from '../platform/store'
import type { App } from './app'
import { AppError, type AppErrorKind } from './appError'
import { sleep } from './clock'

const connectionKinds: readonly AppErrorKind[] = ['NoConnection', 'Timeout']
/** A gateway answers with an error of its own when it has lost the service's answer. */
const openKinds: readonly AppErrorKind[] = [...connectionKinds, 'ServerError', 'Maintenance']

/** Such a failure goes away by itself. */
export function isConnectionLost(error: unknown): boolean {
  return error instanceof AppError && connectionKinds.includes(error.kind)
}

/** Whether what was asked for may be done all the same, because perhaps only the answer was lost. */
export function isOutcomeOpen(error: unknown): boolean {
  if (error instanceof StoreError) return error.code === 'network'
  return error instanceof AppError && openKinds.includes(error.kind)
}

/**
 * Runs a call that must neither be told as failed nor sent again once it has worked. Where perhaps only
 * its answer was lost, `find` looks for what it did, and gives that as the answer, or false:
 *
 *     await evenIfAnswerLost(() => buy(order), async () => (await findPayment(order)) ?? false)
 */
export async function evenIfAnswerLost<T>(
  call: () => Promise<T>,
  find: () => Promise<T | false>,
): Promise<T> {
  try {
    return await call()
  } catch (error) {
    if (!isOutcomeOpen(error)) throw error
    const found = await find().catch(() => false as const)
    if (found === false) throw error
    return found
  }
}

/** Nobody is kept waiting for longer, and a phone without any network has its answer after a few tries. */
const PATIENCE_MS = 9_000
const TRIES = 3

/** For what can be asked twice, where money is at stake: a bad connection loses several answers in a row. */
export async function askPatiently<T>(app: App, ask: () => Promise<T>): Promise<T> {
  const { clock, platform } = app
  const end = clock.now().getTime() + PATIENCE_MS
  for (let tries = 1; ; tries++) {
    try {
      return await ask()
    } catch (error) {
      const mayCome = clock.now().getTime() < end && platform.connection.isOnline()
      if (!isOutcomeOpen(error) || (tries >= TRIES && !mayCome)) throw error
      await sleep(clock, Math.min(tries, TRIES) * 1_000)
    }
  }
}
