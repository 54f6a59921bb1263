import { atom, type Atom } from 'jotai'

import type { App } from '../../core/app'
import { AppError } from '../../core/appError'
import { askPort } from '../../core/askPort'
import { detach } from '../../core/detach'
import { inTime } from '../../core/inTime'
import { askPatiently, evenIfAnswerLost } from '../../core/lostAnswer'
import { onReturn } from '../../core/runState'
import { tryAgain } from '../../core/tryAgain'
import { viewerAtom } from '../../core/viewer'
import { imagePath } from '../../i18n/images'
import { textsOf } from '../../i18n/locale'
import { ConfirmPurchaseRemoteDatasource } from '../../net/sources/confirmPurchase'
import { showToast } from '../../ui/layers/toasts'
import { askStore } from '../store/askStore'
import { recountCoins } from './coinBalance'
import { forgetDoubt, noteDoubt, paymentsInDoubt, type Payment } from './paymentsInDoubt'
import { reportCoinPurchase } from './reportCoinPurchase'

/** How often it was left open whether something is paid, or credited. */
const doubtCountAtom = viewerAtom(0)

/** Has the app look for payments until the store answers. */
export const keepLookingForPayments = ({ store }: App): void =>
  store.set(doubtCountAtom, (count) => count + 1)

const creditedAtom = viewerAtom<readonly Payment[]>([])

/** Since the app has started. The viewer knows of them. */
export const creditedPaymentsAtom: Atom<readonly Payment[]> = creditedAtom

/** The transactions that are known to be paid, credited ones included. */
const paidAtom = viewerAtom<ReadonlySet<string>>(new Set())

/** Whether coins are paid that the viewer doesn't have yet, as far as is known. */
export const hasUnusedCoinsAtom = atom((get) => {
  const credited = new Set(get(creditedAtom).map(({ transactionId }) => transactionId))
  return [...get(paidAtom)].some((transactionId) => !credited.has(transactionId))
})

function notePaid({ store }: App, payments: readonly Payment[]): void {
  const found = payments.map(({ transactionId }) => transactionId)
  store.set(paidAtom, (known) => new Set([...known, ...found]))
}

/** A phone that can't tell of its doubts keeps nobody from buying. */
const PATIENCE_MS = 2_000

/** Coins that are paid and were not credited. The store keeps them in mind, whatever ends the app. */
export async function uncreditedPayments(app: App): Promise<readonly Payment[]> {
  // Before the store is asked: what is paid meanwhile is missing in its answer, and not credited.
  const inDoubt = await askPort(app, 'Payments in doubt', () => paymentsInDoubt(app), {
    within: PATIENCE_MS,
    or: [],
  })
  const payments = await askStore(app, (store) => store.openPayments())
  const open = payments.filter(({ isPaid }) => isPaid)
  notePaid(app, open)
  const isOpen = ({ transactionId }: Payment) =>
    open.some((payment) => payment.transactionId === transactionId)
  announce(
    app,
    inDoubt.filter((payment) => !isOpen(payment)),
  )
  return open
}

/** Gives the viewer the coins of each payment, once however often it is asked. False if some are missing. */
export async function credit(app: App, payments: readonly Payment[]): Promise<boolean> {
  notePaid(app, payments)
  const answers = await Promise.all(payments.map((payment) => creditOne(app, payment)))
  announce(
    app,
    payments.filter((_, index) => answers[index]),
  )
  return answers.every((isCredited) => isCredited)
}

/** The app is dimmed meanwhile. Coins that take longer come by themselves. */
const CONFIRMATION_MS = 10_000

async function creditOne(app: App, payment: Payment): Promise<boolean> {
  const { transactionId } = payment
  const input = { storeTransactionIdentifier: transactionId }
  noteDoubt(app, payment)
  try {
    return await evenIfAnswerLost(
      () =>
        inTime(
          app.clock,
          CONFIRMATION_MS,
          ConfirmPurchaseRemoteDatasource.confirmPurchase(app, { input }),
        ),
      async () => {
        const open = await askPatiently(app, () => uncreditedPayments(app))
        return open.every((one) => one.transactionId !== transactionId)
      },
    )
  } catch (error) {
    // All else may go away by itself, and the coins may come by another phone.
    if (error instanceof AppError && error.kind === 'ClientError') forgetDoubt(app, payment)
    else keepLookingForPayments(app)
    return false
  }
}

/** Tells the viewer of new coins, whoever had them credited and whatever they were bought for. */
function announce(app: App, payments: readonly Payment[]): void {
  payments.forEach((payment) => forgetDoubt(app, payment))
  const known = app.store.get(creditedAtom)
  const news = payments.filter(({ transactionId }) =>
    known.every((one) => one.transactionId !== transactionId),
  )
  if (news.length === 0) return
  app.store.set(creditedAtom, [...known, ...news])
  recountCoins(app)
  const { coin_bought } = textsOf(app.store).purchase_coin
  showToast(app, coin_bought, { iconPath: imagePath('success') })
  for (const payment of news)
    detach(app, 'Reporting bought coins', reportCoinPurchase(app, payment.productId, payment.order))
}

/**
 * Credits what an earlier run of the app left open, and what is paid later in a shop. It is not in the store
 * queue: whoever wants to pay must not wait for it.
 */
export function watchUncreditedPayments(app: App): () => void {
  const settling = tryAgain(app.clock, settle)
  function settle() {
    detach(app, 'Crediting what was paid', async () => {
      const open = await uncreditedPayments(app).catch(() => undefined)
      if (!open) settling.later()
      else if (await credit(app, open)) settling.stop()
    })
  }
  settle()
  const stops = [
    app.platform.store.onPendingSettled(settle),
    onReturn(app, settle),
    app.store.sub(doubtCountAtom, settling.later),
  ]
  return () => {
    stops.forEach((stop) => stop())
    settling.stop()
  }
}
