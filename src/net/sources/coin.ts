import type { App } from '../../core/app'
import { holdingCoinAtom } from '../../core/holdingCoin'
import { viewerAtom } from '../../core/viewer'
import {
  RequestPurchaseEpisodeRequestBody,
  ResponseCoinBalanceGetResponseBodyV2,
} from '../../models/api/coins'
import type { CoinBalance } from '../../models/coins'
import { dataSource } from '../dataSource'
import { rest } from '../rest'

const getBalance = rest({
  method: 'GET',
  path: '/v2/coin-balance',
  headers: { 'Time-Zone': 'Asia/Tokyo' },
  answer: ResponseCoinBalanceGetResponseBodyV2,
  result: (balance): CoinBalance => ({
    totalCoin: balance.totalBalance,
    freeCoin: balance.freeCoinBalance,
    purchasedCoin: balance.paidCoinBalance,
    nearestExpirationAt: balance.nearestExpirationAt,
    nearestExpiringAmount: balance.nearestExpiringAmount,
  }),
})

/** An answer that was overtaken, or is about another viewer, renews nothing. */
const latestRequestAtom = viewerAtom<object | null>(null)

export const CoinRemoteDataSource = dataSource('CoinRemoteDataSource', {
  /** Also renews `holdingCoinAtom`. */
  async getCoinBalance(app: App): Promise<CoinBalance> {
    const request = {}
    app.store.set(latestRequestAtom, request)
    const balance = await getBalance(app)
    const { totalCoin, freeCoin, purchasedCoin } = balance
    if (app.store.get(latestRequestAtom) === request)
      app.store.set(holdingCoinAtom, { totalCoin, freeCoin, purchasedCoin })
    return balance
  },

  /** Succeeds without cost for an episode that is open already. `coin` is its price. */
  purchaseEpisode: rest({
    method: 'POST',
    path: '/v1/episodes/purchased',
    body: RequestPurchaseEpisodeRequestBody,
  }),
})
