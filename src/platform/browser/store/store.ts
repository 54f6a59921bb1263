import type { Authentication } from '../../authentication'
import type { Journal } from '../../journal'
import {
  StoreError,
  type Store,
  type StoreCustomer,
  type StoreFailure,
  type StoreOrder,
  type StorePayment,
} from '../../store'
import { randomId } from '../randomId'
import type { Section } from '../storage'

/** How the viewer pays. Cash is paid later in a shop; there is nothing on the empty card. */
export type PayBy = 'card' | 'cash' | 'emptyCard'

/**
 * Shows the viewer what they are about to buy. When they agree it calls `pay` and passes on what comes
 * of it; it gives null when they don't.
 */
export type Checkout = <T>(order: StoreOrder, pay: (by: PayBy) => Promise<T>) => Promise<T | null>

/** Another look at orders that are still to be paid. */
const LOOK_AGAIN_MS = 10_000
const TIME_LIMIT_MS = 15_000

/**
 * The store that the local back end plays. Nothing that was bought stands on the phone: only the name
 * of its store account does.
 */
export function browserStore(
  fetch: typeof globalThis.fetch,
  origin: string,
  kept: Section,
  authentication: Authentication,
  journal: Journal,
  checkout: Checkout,
): Store {
  const listeners = new Set<() => void>()
  let pending = new Set<string>()
  let looking: ReturnType<typeof setTimeout> | undefined
  let isBuying = false

  function account() {
    const name = kept.get<string>('account') ?? randomId(32)
    kept.set('account', name)
    return name
  }

  async function ask<T>(path: string, body?: object): Promise<T> {
    const token = await authentication.idToken().catch((error: unknown) => {
      throw new StoreError('network', 'Nobody could be signed in', { cause: error })
    })
    if (!token) throw new StoreError('notSignedIn', 'Nobody is signed in')
    const response = await fetch(`${origin}/store/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: {
        authorization: `Bearer ${token}`,
        'content-type': 'application/json',
        'store-account': account(),
      },
      body: body && JSON.stringify(body),
      signal: AbortSignal.timeout(TIME_LIMIT_MS),
    }).catch(lost)
    if (!response.ok) throw await refusal(response)
    return (await response.json().catch(lost)) as T
  }

  /** Whoever lost the answer asks again: the transaction's id makes it the same order. */
  async function pay({ product, option, replaces }: StoreOrder, payBy: PayBy) {
    const transactionId = randomId(32)
    const order = { transactionId, productId: product.id, optionId: option?.id, replaces, payBy }
    const send = () => ask<StoreCustomer>('purchases', order)
    const customer = await send().catch((error: unknown) => {
      if (error instanceof StoreError && error.code === 'network') return send()
      throw error
    })
    return { transactionId, customer }
  }

  async function openPayments() {
    const payments = await ask<readonly StorePayment[]>('payments')
    const still = new Set(payments.filter(({ isPaid }) => !isPaid).map((one) => one.transactionId))
    const isSettled = [...pending].some((id) => !still.has(id))
    pending = still
    lookAgain()
    if (isSettled) for (const listener of listeners) listener()
    return payments
  }

  function lookAgain() {
    clearTimeout(looking)
    if (pending.size === 0 || listeners.size === 0) return
    looking = setTimeout(() => openPayments().catch(lookAgain), LOOK_AGAIN_MS)
  }

  return {
    offerings: () => ask('offerings'),
    customerId: async () => (await authentication.currentUser())?.id ?? null,
    setAttributes: async (attributes) => journal.add('store', 'setAttributes', attributes),
    customer: () => ask('customer'),
    async buy(order) {
      if (isBuying) throw new StoreError('unknown', 'Another purchase is under way')
      isBuying = true
      try {
        const purchase = await checkout(order, (by) => pay(order, by))
        if (!purchase) throw new StoreError('cancelled', 'The viewer did not confirm')
        return purchase
      } catch (error) {
        if (error instanceof StoreError && error.code === 'paymentPending')
          // From now on the order is looked for until it is paid.
          await openPayments().catch(() => {})
        throw error
      } finally {
        isBuying = false
      }
    },
    restore: () => ask('restore', {}),
    openPayments,
    onPendingSettled(listener) {
      listeners.add(listener)
      lookAgain()
      return () => listeners.delete(listener)
    },
    async openSubscriptions() {
      window.open(`${origin}/store/account/subscriptions`, '_blank', 'noopener')
    },
  }
}

function lost(error: unknown): never {
  throw new StoreError('network', 'The store gave no answer', { cause: error })
}

const failures: Readonly<Record<string, StoreFailure>> = {
  cancelled: 'cancelled',
  paymentPending: 'paymentPending',
  alreadyOwned: 'alreadyOwned',
  storeProblem: 'storeProblem',
  notSignedIn: 'notSignedIn',
}

async function refusal(response: Response): Promise<StoreError> {
  const body = (await response.json().catch(() => null)) as Record<string, unknown> | null
  // A gateway's own error: the store may have done its work.
  const code = failures[String(body?.error)] ?? (response.status >= 500 ? 'network' : 'unknown')
  return new StoreError(code, `The store answered with ${response.status}: ${body?.message}`)
}
