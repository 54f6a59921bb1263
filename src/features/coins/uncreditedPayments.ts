import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { onReturn } from '../../core/runState'
import { imagePath } from '../../i18n/images'
import { textsOf } from '../../i18n/locale'
import { CoinRemoteDataSource } from '../../net/sources/coin'
import { ConfirmPurchaseRemoteDatasource } from '../../net/sources/confirmPurchase'
import type { StorePayment } from '../../platform/store'
import { showToast } from '../../ui/layers/toasts'
import { inStoreQueue } from '../store/storeQueue'

export type Payment = Pick<StorePayment, 'transactionId'>

/** Coins that are paid and were not credited. The store keeps them in mind, whatever ends the app. */
export async function uncreditedPayments({ platform }: App): Promise<readonly StorePayment[]> {
  const payments = await platform.store.openPayments()
  return payments.filter(({ isPaid }) => isPaid)
}

/** Gives the viewer the coins of each payment, once however often it is asked. False if some are missing. */
export async function credit(app: App, payments: readonly Payment[]): Promise<boolean> {
  if (payments.length === 0) return true
  const answers = await Promise.all(payments.map((payment) => creditOne(app, payment)))
  detach(app, 'Reading the new balance', CoinRemoteDataSource.getCoinBalance(app))
  return answers.every((isCredited) => isCredited)
}

async function creditOne(app: App, { transactionId }: Payment): Promise<boolean> {
  try {
    return await ConfirmPurchaseRemoteDatasource.confirmPurchase(app, {
      input: { storeTransactionIdentifier: transactionId },
    })
  } catch {
    // The answer alone may have been lost: then the payment is no longer open.
    const open = await uncreditedPayments(app).catch(() => undefined)
    return open?.every((payment) => payment.transactionId !== transactionId) ?? false
  }
}

/** Credits what an earlier run of the app left open, and what is paid later in a shop. */
export function watchUncreditedPayments(app: App): () => void {
  const settle = () =>
    detach(app, 'Crediting what was paid', async () => {
      const hasNewCoins = await inStoreQueue(app, async () => {
        // What is out of reach now is tried again when the viewer comes back.
        const open = await uncreditedPayments(app).catch(() => [])
        return open.length > 0 && (await credit(app, open))
      })
      if (!hasNewCoins) return
      const { coin_bought: message } = textsOf(app.store).purchase_coin
      showToast(app, message, { iconPath: imagePath('success') })
    })
  settle()
  const stops = [app.platform.store.onPendingSettled(settle), onReturn(app, settle)]
  return () => stops.forEach((stop) => stop())
}
