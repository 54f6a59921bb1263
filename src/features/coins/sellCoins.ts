import type { App } from '../../core/app'
import { viewerIdAtom } from '../../core/viewer'
import { textsOf } from '../../i18n/locale'
import { topPage } from '../../navigation/stack'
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
import { creditedCountAtom, hasUnusedCoinsAtom } from './knownPayments'
import type { CoinOrder, CoinPurchaseSource } from './reportCoinPurchase'

interface Sale extends CoinOrder, Pick<CoinPurchaseOptions, 'isNeedless' | 'whenCredited'> {
  /** The page doesn't show by itself that somebody pays. */
  readonly dims?: boolean
}

/** What a tap on a pack does. Whatever fails is told, and coins that are paid already come first. */
export async function sellCoins(app: App, { source, plan, dims, ...options }: Sale): Promise<void> {
  const pay = (work: () => Promise<CoinPurchaseResult>) => (dims ? dimWhile(app, work) : work())
  const hasUnusedCoins = ({ kind }: CoinPurchaseResult) =>
    kind === 'unusedCoins' || (kind === 'failed' && app.store.get(hasUnusedCoinsAtom))

  let result = await pay(() => buyCoins(app, source, plan, options))
  while (hasUnusedCoins(result)) {
    if (!(await wantsToUseCoins(app))) return
    result = await pay(() => creditUnusedCoins(app, options.whenCredited))
  }
  tellOfFailure(app, source, result)
}

/** Also true when the coins come while the viewer is asked, unless they have gone elsewhere. */
async function wantsToUseCoins(app: App): Promise<boolean> {
  const { store } = app
  const isUnused = () => store.get(hasUnusedCoinsAtom)
  const viewer = store.get(viewerIdAtom)
  const page = topPage(app)
  const { title, body, positive_button, negative_button } =
    textsOf(store).purchase_coin.retry_dialog
  const question = {
    title,
    message: body,
    primaryLabel: positive_button,
    secondaryLabel: negative_button,
  }
  const choice = isUnused() ? await showAppDialog(app, question, hasUnusedCoinsAtom) : undefined
  if (choice) return choice === 'primary'
  return !isUnused() && store.get(viewerIdAtom) === viewer && topPage(app) === page
}

/** Also of an order that is still to be paid. */
function tellOfFailure(app: App, source: CoinPurchaseSource, result: CoinPurchaseResult): void {
  const { custom_dialog, purchase_coin } = textsOf(app.store)
  const isForEpisode = source === 'episodeUnlockSheet'
  const closeLabel = isForEpisode ? purchase_coin.retry_dialog.negative_button : custom_dialog.ok
  if (result.kind === 'failed')
    void showPurchaseFailure(app, result.error, creditedCountAtom, closeLabel)
  if (result.kind === 'pending') void showNotice(app, purchase_coin.payment_pending)
}
