/*
 * Lists the coin packs on offer, turns a paid store payment into coins, and keeps what phones
 * report about restoring. The state of the payment decides whether coins flow: confirming goes on
 * from 'paid' alone, closes the payment as 'credited', and then grants the pack and its bonus
 * separately. The reports are a part of the viewer's account, cut to the latest ones.
 */
import { record, text } from '../../src/models/record'
import { partOf } from '../accounts'
import { coinPacks } from '../catalogue/coinPacks'
import type { Backend, Caller, Domain } from '../domain'
import { closePayment, packOf, paymentOf } from '../store/payments'
import { grantCoins } from '../wallet'

/** What came of a phone's restoring. */
const Report = record({ event: text, eventAt: text })
const keptReports = 50

/** What the store sold becomes the viewer's. */
export const billing = ({ data, now }: Backend): Domain => ({
  rest: {
    'GET /v1/billing-items': ({ query }) => ({
      billingItems: coinPacks
        .filter(({ isSale }) => !isSale || query('isShowHideItem') === 'true')
        .map(({ id, coins, bonus, price }) => ({ id, coin: coins, bonusCoin: bonus, price })),
    }),

    async 'POST /v1/restore-subscription-histories'({ body, viewer }) {
      const report = await body(Report)
      const reports = partOf<object[]>(viewer(), 'restoreReports', () => [])
      reports.push(report)
      // With 51 reports this removes one, the oldest. With 3 the count is -47, which `splice`
      // takes as zero, so nothing goes.
      reports.splice(0, reports.length - keptReports)
    },
  },

  schema: /* GraphQL */ `
    input ConfirmPurchaseInput {
      storeTransactionIdentifier: String!
    }
    extend type Mutation {
      confirmPurchase(input: ConfirmPurchaseInput!): Boolean!
    }
  `,
  resolvers: {
    Mutation: {
      /** Whoever confirms a payment first gets the coins; asked again, it stays at that. */
      confirmPurchase(
        _,
        { input }: { input: { storeTransactionIdentifier: string } },
        { viewer }: Caller,
      ) {
        const account = viewer()
        const transactionId = input.storeTransactionIdentifier
        const payment = paymentOf(data, transactionId)
        const pack = payment && packOf(payment)
        // A payment without a pack, such as one for a plan, brings no coins here.
        if (!payment || !pack) return false
        // 'credited' answers true without a second grant; 'ordered' and 'dropped' answer false.
        if (payment.state !== 'paid') return payment.state === 'credited'
        // Nothing is awaited between the check of the state and this call, so two confirmations at
        // once can't both get past the check.
        closePayment(data, transactionId, 'credited')
        // Pack and bonus are two grants because each has its own source in the history, and the
        // bonus expires while bought coins don't.
        grantCoins(account, 'purchase', pack.coins, now())
        grantCoins(account, 'coin_purchase_bonus', pack.bonus, now())
        return true
      },
    },
  },
})
