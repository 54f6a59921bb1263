import type { App } from '../../core/app'
import { textsOf } from '../../i18n/locale'
import { dimWhile } from '../../ui/layers/dimming'
import { showAppDialog } from '../../ui/layers/showAppDialog'
import { showNotice } from '../../ui/layers/showNotice'
import { showPurchaseFailure } from '../store/showPurchaseFailure'
import {
  buyCoins,
  creditUnusedCoins,
  type CoinPurchaseOptions,
  type CoinPurchaseResult,
} from './buyCoins'
import type { CoinOrder } from './reportCoinPurchase'
import { creditedPaymentsAtom } from './uncreditedPayments'

interface Sale extends CoinOrder, Pick<CoinPurchaseOptions, 'isNeedless' | 'whenCredited'> {
  /** The page doesn't show by itself that somebody pays. */
  readonly dims?: boolean
}

/** What a tap on a pack does. Whatever fails is told, and coins of an earlier payment come first. */
export async function sellCoins(app: App, { source, plan, dims, ...options }: Sale): Promise<void> {
  const pay = (work: () => Promise<CoinPurchaseResult>) => (dims ? dimWhile(app, work) : work())
  const result = await pay(() => buyCoins(app, source, plan, options))
  const hasUnusedCoins =
    result.kind === 'unusedCoins' ||
    (result.kind === 'failed' && result.error.code === 'purchaseConfirmationFailed')
  if (!hasUnusedCoins) tellOfFailure(app, result)
  else if (await wantsToUseCoins(app))
    tellOfFailure(app, await pay(() => creditUnusedCoins(app, options.whenCredited)))
}

async function wantsToUseCoins(app: App): Promise<boolean> {
  const { title, body, positive_button, negative_button } = textsOf(app.store).purchase_coin
    .retry_dialog
  const choice = await showAppDialog(app, {
    title,
    message: body,
    primaryLabel: positive_button,
    secondaryLabel: negative_button,
  })
  return choice === 'primary'
}

/** Also of an order that is still to be paid. */
function tellOfFailure(app: App, result: CoinPurchaseResult): void {
  if (result.kind === 'failed') void showPurchaseFailure(app, result.error, creditedPaymentsAtom)
  if (result.kind === 'pending')
    void showNotice(app, textsOf(app.store).purchase_coin.payment_pending)
}
