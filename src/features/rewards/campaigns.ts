import { countryIsJapanAtom } from '../../core/country'
import { loadable } from '../../core/loadable'
import { OfferWallRemoteDataSource } from '../../net/sources/offerWall'

/** Offers of the wall on the web that lead straight to what is to be done; it is there in Japan only. */
export const campaigns = loadable(
  async (app) =>
    app.store.get(countryIsJapanAtom) ? OfferWallRemoteDataSource.getGfrCampaigns(app) : [],
  // What was done meanwhile is gone from the list.
  { ofViewer: true, freshFor: 0 },
)
