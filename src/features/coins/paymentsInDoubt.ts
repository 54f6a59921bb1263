import { perApp, type App } from '../../core/app'
import { detach } from '../../core/detach'
import { preferenceLoader } from '../../core/preferences'
import { viewerIdAtom } from '../../core/viewer'
import type { CoinOrder } from './reportCoinPurchase'

export interface Payment {
  readonly transactionId: string
  readonly productId: string
  /** Unknown for one that was made before this start of the app. */
  readonly order?: CoinOrder
}

/** Whoever knows a transaction can claim its coins: it is kept where the phone keeps secrets. */
const notes = perApp((app) => preferenceLoader(app.platform.secureStore, app.clock))

const noteName = ({ store }: App, transactionId = '') =>
  `payment_in_doubt_${store.get(viewerIdAtom)}_${transactionId}`

/** The viewer's payments that may have been credited though no answer has said so. */
export async function paymentsInDoubt(app: App): Promise<readonly Payment[]> {
  const all = await notes(app)()
  return all
    .keys()
    .filter((key) => key.startsWith(noteName(app)))
    .map((key) => JSON.parse(all.text(key)!) as Payment)
}

/** The app may end before an answer comes. */
export function noteDoubt(app: App, payment: Payment): void {
  const name = noteName(app, payment.transactionId)
  detach(app, 'Noting a payment', async () =>
    (await notes(app)()).set(name, JSON.stringify(payment)),
  )
}

export function forgetDoubt(app: App, { transactionId }: Payment): void {
  const name = noteName(app, transactionId)
  detach(app, 'Forgetting a payment', async () => (await notes(app)()).remove(name))
}
