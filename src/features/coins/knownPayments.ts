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

/** For one that is claimed, this phone has asked for the coins: it counts the revenue. */
const states = ['paid', 'claimed', 'credited'] as const
type PaymentState = (typeof states)[number]

export interface KnownPayment extends Payment {
  readonly state: PaymentState
}

const knownAtom = viewerAtom<ReadonlyMap<string, KnownPayment>>(new Map())

/** What the viewer has paid for coins, by transaction, as far as it was seen since the app has started. */
export const knownPaymentsAtom: Atom<ReadonlyMap<string, Payment>> = knownAtom

const uncreditedAtom = atom((get) =>
  [...get(knownAtom).values()].filter(({ state }) => state !== 'credited'),
)

/** Whether coins are paid that the viewer doesn't have yet, as far as is known. */
export const hasUnusedCoinsAtom = atom((get) => get(uncreditedAtom).length > 0)

/** Changes when coins have come that were paid. */
export const creditedCountAtom = atom((get) => get(knownAtom).size - get(uncreditedAtom).length)

/** Whoever knows a transaction can claim its coins: it is kept where the phone keeps secrets. */
const notes = perApp((app) => preferenceLoader(app.platform.secureStore, app.clock))

const noteName = ({ store }: App, transactionId = '') =>
  `payment_in_doubt_${store.get(viewerIdAtom)}_${transactionId}`

/** False when the payment was known to be as far, or further: that changes nothing. */
export function notePayment(app: App, payment: Payment, state: PaymentState): boolean {
  const { transactionId } = payment
  const known = app.store.get(knownAtom)
  const before = known.get(transactionId)
  if (before && states.indexOf(before.state) >= states.indexOf(state)) return false
  app.store.set(knownAtom, new Map(known).set(transactionId, { ...payment, state }))
  if (state === 'paid') return true
  const name = noteName(app, transactionId)
  // The app may end before the coins have come.
  detach(app, 'Noting a payment', async () => {
    const kept = await notes(app)()
    await (state === 'claimed' ? kept.set(name, JSON.stringify(payment)) : kept.remove(name))
  })
  return true
}

/** A phone that can't tell what it has noted keeps nobody from buying. */
const PATIENCE_MS = 2_000

/** The viewer's payments of which nobody has said that they are credited, those of earlier starts included. */
export async function notedPayments(app: App): Promise<readonly KnownPayment[]> {
  const kept = await askPort(app, 'Noted payments', () => readNotes(app), {
    within: PATIENCE_MS,
    or: [],
  })
  return [...kept, ...app.store.get(uncreditedAtom)]
}

async function readNotes(app: App): Promise<readonly KnownPayment[]> {
  const all = await notes(app)()
  return all
    .keys()
    .filter((key) => key.startsWith(noteName(app)))
    .map((key) => ({ ...(JSON.parse(all.text(key)!) as Payment), state: 'claimed' }))
}
