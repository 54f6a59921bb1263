import type { App } from '../../core/app'
import { countryIsJapanAtom } from '../../core/country'
import { currentUserAtom } from '../../core/currentUser'
import { loadable } from '../../core/loadable'
import { refreshUser } from '../../net/signedInUser'
import type { OfferWallContent } from '../../platform/offerWall'

/** What the vendor has to offer to this viewer, ready to be shown. Another viewer gets a wall of their own. */
export const vendorOffers = loadable(loadOffers, { ofViewer: true })

async function loadOffers(app: App): Promise<OfferWallContent> {
  const { offerWall } = app.platform
  const { id } = app.store.get(currentUserAtom) ?? (await refreshUser(app))
  if (!(await offerWall.isConnected())) await offerWall.connect(app.environment.offerWallKey)
  await offerWall.setUserId(id)
  return offerWall.load('Prod_OfferWall')
}

/** In Japan the wall is a web page. */
export function preloadVendorOffers(app: App): void {
  if (!app.store.get(countryIsJapanAtom)) void vendorOffers.ensure(app)
}
