import type { App } from '../../core/app'
import { localeAtom, textsOf } from '../../i18n/locale'
import { open } from '../../navigation/open'
import { paymentMethodLocation, subscriptionFaqLocation } from '../../navigation/routes'

/** When and how a plan is paid for, and how it is ended. */
export function openPaymentMethodPage(app: App): void {
  const title = textsOf(app.store).subscription.payment_and_method_cancellation
  open(app, paymentMethodLocation({ entry: { title, url: helpPageUrl(app, 'payment-method') } }))
}

/** How a plan is ended, changed and restored. */
export function openSubscriptionFaq(app: App): void {
  const { title } = textsOf(app.store).subscription
  open(
    app,
    subscriptionFaqLocation({ entry: { title, url: helpPageUrl(app, 'subscription-faq') } }),
  )
}

function helpPageUrl({ environment, store }: App, page: string): string {
  return `${environment.frontEndOrigin}/help/${store.get(localeAtom)}/${page}`
}
