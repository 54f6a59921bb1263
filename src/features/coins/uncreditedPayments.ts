import type { App } from '../../core/app'
import { AppError } from '../../core/appError'
import { detach } from '../../core/detach'
import { inTime } from '../../core/inTime'
import { askPatiently, evenIfAnswerLost } from '../../core/lostAnswer'
import { onReturn, whenThere } from '../../core/runState'
import { tryAgain } from '../../core/tryAgain'
import { viewerAtom, viewerIdAtom } from '../../core/viewer'
import { imagePath } from '../../i18n/images'
import { textsOf } from '../../i18n/locale'
import { ConfirmPurchaseRemoteDatasource } from '../../net/sources/confirmPurchase'
import { StoreError } from '../../platform/store'
import { showToast } from '../../ui/layers/toasts'
import { askStore } from '../store/askStore'
import { recountCoins } from './coinBalance'
import { notePayment, notedPayments, type KnownPayment, type Payment } from './knownPayments'
import { reportCoinPurchase } from './reportCoinPurchase'

/** How often it was left open whether something is paid, or credited. */
const doubtCountAtom = viewerAtom(0)

/** Has the app look for payments until the store answers. */
export const keepLookingForPayments = ({ store }: App): void =>
  store.set(doubtCountAtom, (count) => count + 1)

/** What is asked for one viewer counts for no other who has signed in meanwhile. */
export async function forThisViewer<T>(app: App, ask: () => Promise<T>): Promise<T> {
  const viewer = () => app.store.get(viewerIdAtom)
  const before = viewer()
  const answer = await ask()
  // Nobody was signed in before the first viewer.
  if (before === undefined || before === viewer()) return answer
  throw new StoreError('cancelled', 'Somebody else has signed in')
}

/** Coins that are paid and were not credited. The store keeps them in mind, whatever ends the app. */
export async function uncreditedPayments(app: App): Promise<readonly Payment[]> {
  const [before, payments] = await forThisViewer(app, async () => [
    // Before the store is asked: what is paid meanwhile is missing in its answer, and not credited.
    await notedPayments(app),
    await askStore(app, (store) => store.openPayments()),
  ])
  // The store doesn't know what the order was.
  const orderOf = (id: string) => before.find(({ transactionId }) => transactionId === id)?.order
  const open = payments
    .filter(({ isPaid }) => isPaid)
    .map((payment) => ({ ...payment, order: orderOf(payment.transactionId) }))
  // First, or it would seem for a moment that no paid coins are still to come.
  open.forEach((payment) => notePayment(app, payment, 'paid'))
  const isOpen = ({ transactionId }: Payment) =>
    open.some((payment) => payment.transactionId === transactionId)
  announce(
    app,
    before.filter((payment) => !isOpen(payment)),
  )
  return open
}

/** Gives the viewer the coins of each payment, once however often it is asked. False if some are missing. */
export async function credit(app: App, payments: readonly Payment[]): Promise<boolean> {
  payments.forEach((payment) => notePayment(app, payment, 'claimed'))
  const answers = await forThisViewer(app, () =>
    Promise.all(payments.map((payment) => creditOne(app, payment))),
  )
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
  const confirm = () =>
    inTime(
      app.clock,
      CONFIRMATION_MS,
      ConfirmPurchaseRemoteDatasource.confirmPurchase(app, { input }),
    )
  async function isCredited() {
    const open = await askPatiently(app, () => uncreditedPayments(app))
    return open.every((one) => one.transactionId !== transactionId)
  }
  try {
    return await evenIfAnswerLost(confirm, isCredited)
  } catch (error) {
    // All else may go away by itself, and the coins may come by another phone.
    const isRefused = error instanceof AppError && error.kind === 'ClientError'
    if (!isRefused) keepLookingForPayments(app)
    return false
  }
}

/** Tells the viewer of new coins, whoever had them credited and whatever they were bought for. */
function announce(app: App, payments: readonly (Payment & Partial<KnownPayment>)[]): void {
  detach(app, 'Telling of new coins', async () => {
    // What was not told before the app ends is told at its next start.
    await whenThere(app)
    const news = payments.filter((payment) => notePayment(app, payment, 'credited'))
    if (news.length === 0) return
    recountCoins(app)
    const { coin_bought } = textsOf(app.store).purchase_coin
    showToast(app, coin_bought, { iconPath: imagePath('success') })
    for (const { productId, order, state } of news)
      // What was only seen as paid here was claimed by another phone, which reports it.
      if (state !== 'paid')
        detach(app, 'Reporting bought coins', reportCoinPurchase(app, productId, order))
  })
}

const creditOpenPayments = async (app: App): Promise<boolean> =>
  credit(app, await uncreditedPayments(app))

/** For a page that sells coins: nobody should pay again whose coins are still to come. */
export function lookForPayments(app: App): void {
  const looking = creditOpenPayments(app).catch(() => keepLookingForPayments(app))
  detach(app, 'Crediting what was paid', looking)
}

/**
 * Credits what an earlier run of the app left open, and what is paid later in a shop. It is not in the store
 * queue: whoever wants to pay must not wait for it.
 */
export function watchUncreditedPayments(app: App): () => void {
  const settling = tryAgain(app.clock, settle)
  function settle() {
    detach(app, 'Crediting what was paid', async () => {
      const doubtCount = app.store.get(doubtCountAtom)
      const isDone = await creditOpenPayments(app).catch(() => undefined)
      if (isDone === undefined) settling.later()
      // What has come into doubt since is still to be looked for.
      else if (isDone && app.store.get(doubtCountAtom) === doubtCount) settling.stop()
    })
  }
  settle()
  const stops = [
    app.platform.store.onPendingSettled(settle),
    onReturn(app, settle),
    app.store.sub(viewerIdAtom, settle),
    app.store.sub(doubtCountAtom, settling.later),
  ]
  return () => {
    stops.forEach((stop) => stop())
    settling.stop()
  }
}
