import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { kept } from '../../core/kept'
import { activeSubscriptionAtom } from '../../core/subscriber'
import {
  myPageLocation,
  purchaseCoinLocation,
  subscriptionDetailLocation,
  workListLocation,
} from '../../navigation/routes'
import { stackAtom, topPage } from '../../navigation/stack'
import { formatDate } from '../../ui/texts/formatDate'
import { recentSubscription } from './syncSubscription'

/** On which day. */
export const renewalFailureShownAt = kept('keyRenewFailDialogShownAt', 'text')

/** Never over a work: a viewer who watches is left in peace. */
const places = [workListLocation, myPageLocation, purchaseCoinLocation, subscriptionDetailLocation]

/**
 * Tells the viewer that their plan could not be renewed, once a day and on the way to one of these pages;
 * going back to one does not count. Returns the way to stop.
 */
export function followRenewals(app: App): () => void {
  const check = () => detach(app, 'Looking for a failed renewal', tellOfFailure(app))
  let last = topPage(app)
  check()
  return app.store.sub(stackAtom, () => {
    const before = last
    last = topPage(app)
    const isNew = last && last.location !== before?.location && last.id >= (before?.id ?? 0)
    if (isNew && isInPlace(app)) check()
  })
}

function isInPlace(app: App): boolean {
  const route = topPage(app)?.location.route
  return places.some((place) => place === route)
}

async function tellOfFailure(app: App): Promise<void> {
  const today = formatDate(app.clock.now(), 'yyyy-MM-dd')
  const isToldToday = async () => (await renewalFailureShownAt.read(app)) === today
  if (app.store.get(activeSubscriptionAtom) === null || (await isToldToday())) return

  const look = await recentSubscription(app)
  if (look.kind !== 'synced') return
  const { activeSubscriptions, billingIssueAt } = look.customer
  const isFailing = activeSubscriptions.some((id) => billingIssueAt[id])
  if (!isFailing || !isInPlace(app) || (await isToldToday())) return
  await renewalFailureShownAt.write(app, today)
  const { showRenewalFailure } = await import('./showRenewalFailure')
  showRenewalFailure(app)
}
