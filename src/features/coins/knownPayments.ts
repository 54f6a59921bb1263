import { atom, type Atom } from 'jotai'

import { perApp, type App } from '../../core/app'
import { askPort } from '../../core/askPort'
import { detach } from '../../core/detach'
import { preferenceLoader } from '../../core/preferences'
import { viewerAtom, viewerIdAtom } from '../../core/viewer'
import type { CoinOrder } from './reportCoinPurchase'

export interface Payment {
  readonly transactionId: string
  readonly productId: string
  /** Unknown for one that was made before this start of the app. */
  readonly order?: CoinOrder
}

interface KnownPayment extends Payment {
  readonly state: 'paid' | 'credited'
}

const knownAtom = viewerAtom<ReadonlyMap<string, KnownPayment>>(new Map())

/** What the viewer has paid for coins, by transaction, as far as it was seen since the app has started. */
export const knownPaymentsAtom: Atom<ReadonlyMap<string, Payment>> = knownAtom

/** Whether coins are paid that the viewer doesn't have yet, as far as is known. */
export const hasUnusedCoinsAtom = atom((get) =>
  [...get(knownAtom).values()].some(({ state }) => state === 'paid'),
)

/** Whoever knows a transaction can claim its coins: it is kept where the phone keeps secrets. */
const notes = perApp((app) => preferenceLoader(app.platform.secureStore, app.clock))

const noteName = ({ store }: App, transactionId = '') =>
  `payment_in_doubt_${store.get(viewerIdAtom)}_${transactionId}`

/** A payment is 'paid' at first, and 'credited' for good. False when that is no news, and changes nothing. */
export function notePayment(app: App, payment: Payment, state: KnownPayment['state']): boolean {
  const { transactionId } = payment
  const known = app.store.get(knownAtom)
  const before = known.get(transactionId)?.state
  if (before === 'credited' || before === state) return false
  app.store.set(knownAtom, new Map(known).set(transactionId, { ...payment, state }))
  const name = noteName(app, transactionId)
  // The app may end before the coins have come.
  detach(app, 'Noting a payment', async () => {
    const kept = await notes(app)()
    await (state === 'paid' ? kept.set(name, JSON.stringify(payment)) : kept.remove(name))
  })
  return true
}

/** A phone that can't tell what it has noted keeps nobody from buying. */
const PATIENCE_MS = 2_000

/** The viewer's payments of which nobody has said that they are credited, those of earlier starts included. */
export async function paidPayments(app: App): Promise<readonly Payment[]> {
  const kept = await askPort(app, 'Noted payments', () => readNotes(app), {
    within: PATIENCE_MS,
    or: [],
  })
  const known = [...app.store.get(knownAtom).values()]
  return [...kept, ...known.filter(({ state }) => state === 'paid')]
}

async function readNotes(app: App): Promise<readonly Payment[]> {
  const all = await notes(app)()
  return all
    .keys()
    .filter((key) => key.startsWith(noteName(app)))
    .map((key) => JSON.parse(all.text(key)!) as Payment)
}
