import { loadable } from '../../core/loadable'
import { perPage } from '../../navigation/perPage'
import { FreePromoRemoteDataSource } from '../../net/sources/freePromo'

/** The promotion that an event page is about; null when it is over. */
export const freePromoEventPage = perPage((_, args: { freePromoId: string }) =>
  loadable(async (app) => ({
    promo: await FreePromoRemoteDataSource.getFreePromoDetail(app, args),
  })),
)
