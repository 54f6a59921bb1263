import type { Atom } from 'jotai'

import type { App } from '../../core/app'
import { inTime } from '../../core/inTime'
import { askPatiently, evenIfAnswerLost, isOutcomeOpen } from '../../core/lostAnswer'
import { purchasing } from '../../core/purchasing'
import { whenAtom } from '../../core/whenAtom'
import { UserRemoteDataSource } from '../../net/sources/user'
import { StoreError, type StoreOrder, type StorePurchase } from '../../platform/store'

interface Traces<T> {
  /** Asks the store for what was bought by this purchase; false while there is nothing. */
  readonly find: () => Promise<T | false>
  /** Changes when the app has found something bought, as it does whenever the viewer comes back to it. */
  readonly newsAtom: Atom<unknown>
  /** Has the app ask the store until it answers. */
  readonly keepLooking: (error: unknown) => void
}

/**
 * Has the viewer pay. The store's answer may get lost, fail late or never come, though the money has gone
 * through: then what is found of the purchase takes its place. As long as nobody can tell, the purchase
 * fails, and what was paid comes by itself.
 */
export async function payAtStore<T>(
  app: App,
  order: StoreOrder,
  { find, newsAtom, keepLooking }: Traces<T>,
): Promise<StorePurchase | T> {
  const look = () => askPatiently(app, find)
  let stop = () => {}
  const found = new Promise<T>((resolve) => {
    stop = app.store.sub(newsAtom, async () => {
      const trace = await look().catch(() => false as const)
      if (trace !== false) resolve(trace)
    })
  })
  const answer = evenIfAnswerLost<StorePurchase | T>(() => app.platform.store.buy(order), look)
  async function lookLater(error?: unknown) {
    // A purchase that runs tells by itself of what is found meanwhile.
    await whenAtom(app, purchasing.atom, (isPaying) => !isPaying)
    keepLooking(error)
  }
  answer.catch((error: unknown) => {
    if (isOutcomeOpen(error)) void lookLater(error)
  })
  // The store's sheet may still be open by then, and the viewer pay there once more.
  void found
    .then(() => answer)
    .then(
      () => lookLater(),
      () => {},
    )
  try {
    return await Promise.race([answer, found])
  } finally {
    stop()
  }
}

const ACCOUNT_PATIENCE_MS = 5_000

/** Fails for an account that was deleted on another phone: the store would take the money all the same. */
export async function requireAccount(app: App): Promise<void> {
  const question = UserRemoteDataSource.isDeleted(app)
  const isDeleted = await inTime(app.clock, ACCOUNT_PATIENCE_MS, question).catch(() => false)
  if (isDeleted) throw new StoreError('notSignedIn', 'The account was deleted')
}
