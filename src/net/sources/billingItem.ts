import { ResponseBillingItemsGetResponseBody } from '../../models/api/coins'
import type { BillingItem } from '../../models/coins'
import { bool } from '../../models/record'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { rest } from '../rest'

export const BillingItemRemoteDataSource = dataSource('BillingItemRemoteDataSource', {
  /** What the back end gives for each product of the store; sales stand among the hidden items. */
  getBillingItems: rest({
    method: 'GET',
    path: '/v1/billing-items',
    query: { isShowHideItem: bool },
    answer: ResponseBillingItemsGetResponseBody,
    result: ({ billingItems }) =>
      present(billingItems).map(({ id, coin, bonusCoin }): BillingItem => ({
        productId: present(id),
        coin: present(coin),
        bonusCoin: bonusCoin || undefined,
      })),
  }),
})
