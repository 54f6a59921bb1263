import { ConfirmPurchaseInput } from '../../models/api/coins'
import { bool, optional, record } from '../../models/record'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { graphql } from '../graphql'

export const ConfirmPurchaseRemoteDatasource = dataSource('ConfirmPurchaseRemoteDatasource', {
  /**
   * Has the back end credit a payment to the viewer. True also for one that it has credited before;
   * false for one that it doesn't know.
   */
  confirmPurchase: graphql({
    document: /* GraphQL */ `
      mutation ConfirmPurchase($input: ConfirmPurchaseInput!) {
        confirmPurchase(input: $input)
        __typename
      }
    `,
    variables: { input: ConfirmPurchaseInput },
    answer: record({ confirmPurchase: optional(bool) }),
    result: ({ confirmPurchase }) => present(confirmPurchase),
  }),
})
