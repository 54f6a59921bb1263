/*
 * Shows the dialog that offers coins on sale, with count and price on its main button, and leaves
 * the purchase to the caller's `onBuy`.
 */
import type { App } from '../../core/app'
import { textsOf } from '../../i18n/locale'
import type { AppDialogOptions } from '../../ui/layers/AppDialog'
import { showAppDialog } from '../../ui/layers/showAppDialog'

interface Offer extends Pick<AppDialogOptions, 'width' | 'keepInSafeArea'> {
  coins: string
  price: string
  onBuy: () => unknown
}

/** The sale that is offered once. */
export function showDiscountCoinDialog(app: App, { coins, price, onBuy, ...frame }: Offer) {
  const texts = textsOf(app.store).discount_coin_dialog
  // `frame` carries just the optional layout settings. A tap outside doesn't close the dialog, so
  // a stray touch can't lose the offer.
  return showAppDialog(app, {
    ...frame,
    title: texts.title,
    message: texts.description,
    primaryLabel: texts.purchase_button({ coins, price }),
    secondaryLabel: texts.close,
    onPrimary: onBuy,
    dismissOnBarrierTap: false,
  })
}
