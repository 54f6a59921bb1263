import type { App } from '../../core/app'
import { countryIsJapanAtom } from '../../core/country'
import { currentUserAtom } from '../../core/currentUser'
import { inTime } from '../../core/inTime'
import { loadable } from '../../core/loadable'
import { refreshUser } from '../../net/signedInUser'
import type { OfferWallContent } from '../../platform/offerWall'

/** What the vendor has to offer to this viewer, ready to be shown. Another viewer gets a wall of their own. */
export const vendorOffers = loadable(loadOffers, { ofViewer: true })

const PATIENCE_MS = 20_000

async function loadOffers(app: App): Promise<OfferWallContent> {
  const { id } = app.store.get(currentUserAtom) ?? (await refreshUser(app))
  return inTime(app.clock, PATIENCE_MS, askVendor(app, id))
}

async function askVendor({ platform, environment }: App, userId: string) {
  const { offerWall } = platform
  if (!(await offerWall.isConnected())) await offerWall.connect(environment.offerWallKey)
  await offerWall.setUserId(userId)
  return offerWall.load('Prod_OfferWall')
}

/** In Japan the wall is a web page. */
export function preloadVendorOffers(app: App): void {
  if (!app.store.get(countryIsJapanAtom)) void vendorOffers.ensure(app)
}
