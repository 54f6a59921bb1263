import type { App } from '../../core/app'
import { localeAtom, textsOf } from '../../i18n/locale'
import type { Location } from '../../navigation/route'
import { paymentMethodLocation, subscriptionFaqLocation } from '../../navigation/routes'
import { push } from '../../navigation/stack'
import { syncAnew } from './syncSubscription'

/** When and how a plan is paid for, and how it is ended. */
export function openPaymentMethodPage(app: App): void {
  const title = textsOf(app.store).subscription.payment_and_method_cancellation
  const url = helpPageUrl(app, 'payment-method')
  openHelpPage(app, paymentMethodLocation({ entry: { title, url } }))
}

/** How a plan is ended, changed and restored. */
export function openSubscriptionFaq(app: App): void {
  const { title } = textsOf(app.store).subscription
  const url = helpPageUrl(app, 'subscription-faq')
  openHelpPage(app, subscriptionFaqLocation({ entry: { title, url } }))
}

/** Both lead on to the store's own page, where plans are ended and paid for. */
function openHelpPage(app: App, location: Location): void {
  void push(app, location).then(() => syncAnew(app))
}

function helpPageUrl({ environment, store }: App, page: string): string {
  return `${environment.frontEndOrigin}/help/${store.get(localeAtom)}/${page}`
}
