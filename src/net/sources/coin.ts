/*
 * Reads the viewer's coin balance and buys episodes through two declared REST calls. The balance
 * is reshaped into the app's own model, while the purchase declares no answer and so resolves to
 * undefined on success.
 */
import {
  RequestPurchaseEpisodeRequestBody,
  ResponseCoinBalanceGetResponseBodyV2,
} from '../../models/api/coins'
import type { CoinBalance } from '../../models/coins'
import { dataSource } from '../dataSource'
import { rest } from '../rest'

export const CoinRemoteDataSource = dataSource('CoinRemoteDataSource', {
  getCoinBalance: rest({
    method: 'GET',
    path: '/v2/coin-balance',
    headers: { 'Time-Zone': 'Asia/Tokyo' },
    answer: ResponseCoinBalanceGetResponseBodyV2,
    // The total is taken from the answer as it stands, not added up from free and paid coins.
    result: (balance): CoinBalance => ({
      totalCoin: balance.totalBalance,
      freeCoin: balance.freeCoinBalance,
      purchasedCoin: balance.paidCoinBalance,
      nearestExpirationAt: balance.nearestExpirationAt,
      nearestExpiringAmount: balance.nearestExpiringAmount,
    }),
  }),

  /** Succeeds without cost for an episode that is open already. `coin` is its price. */
  purchaseEpisode: rest({
    method: 'POST',
    path: '/v1/episodes/purchased',
    body: RequestPurchaseEpisodeRequestBody,
  }),
})
