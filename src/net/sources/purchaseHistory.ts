/*
 * Reads two histories, of coins received and of episodes bought, and brings both to amounts split
 * into free and purchased coins. The coin history comes in pages, and the episodes in one reply.
 * The two split in opposite directions: a purchase sums its two parts, while a grant has one
 * amount and a type that says where it belongs.
 */
import {
  ResponseCoinAcquisitionHistoriesGetResponseBodyV2,
  ResponsePurchasedEpisodeHistoriesGetResponseBody,
  type ResponseCoinAcquisitionHistoryV2,
} from '../../models/api/coins'
import {
  CoinHistoryMethod,
  type CoinAcquisitionHistoryPage,
  type CoinHistory,
  type PurchasedEpisodeHistory,
} from '../../models/coins'
import { fallback, optional, readRecord, text } from '../../models/record'
import { dataSource } from '../dataSource'
import { rest } from '../rest'

export const PurchaseHistoryRemoteDataSource = dataSource('PurchaseHistoryRemoteDataSource', {
  /** The coins that the viewer got, latest first; the next page follows the cursor of the last one. */
  getCoinHistory: rest({
    method: 'GET',
    path: '/v2/coin-acquisition-histories',
    query: { cursor: optional(text), perPage: 20 },
    headers: { 'Time-Zone': 'Asia/Tokyo' },
    answer: optional(ResponseCoinAcquisitionHistoriesGetResponseBodyV2),
    // A null `nextCursor` means that there is no further page to ask for. A reply without a body
    // looks like a last page with no items.
    result: (page): CoinAcquisitionHistoryPage => ({
      items: page?.data.map(coinHistoryFromItem) ?? [],
      nextCursor: page?.meta.nextCursor ?? null,
    }),
  }),

  getPurchasedEpisodeHistory: rest({
    method: 'GET',
    path: '/v1/purchased-episode-history',
    answer: optional(ResponsePurchasedEpisodeHistoriesGetResponseBody),
    // The zeros stand in before the sum, as undefined plus a number would be NaN. A purchase with
    // `coin` 30 and `freeCoin` 20 has a `totalCoin` of 50; with `freeCoin` missing it has 30.
    result: (history) =>
      (history?.purchasedEpisodeHistory ?? []).map(
        ({ coin = 0, freeCoin = 0, ...purchase }): PurchasedEpisodeHistory => ({
          id: purchase.id ?? '',
          totalCoin: coin + freeCoin,
          freeCoin,
          purchasedCoin: coin,
          createdAt: purchase.createdAt ?? '',
          seasonName: purchase.seasonName ?? '',
          episodeNumber: purchase.episodeNumber ?? 0,
        }),
      ),
  }),
})

function coinHistoryFromItem(item: ResponseCoinAcquisitionHistoryV2): CoinHistory {
  const { coinType, grantedAmount, sourceCode } = item
  // A grant of 100 with type "free" gives 100 free and 0 purchased coins, and "paid" the reverse.
  // With another type both parts are 0 while the total remains 100.
  return {
    id: item.id,
    totalCoin: grantedAmount,
    freeCoin: coinType === 'free' ? grantedAmount : 0,
    purchasedCoin: coinType === 'paid' ? grantedAmount : 0,
    createdAt: item.grantedAt.toISOString(),
    method: readRecord(fallback(CoinHistoryMethod), sourceCode),
    expirationAt: item.expiresAt,
    isExpired: item.isExpired,
    remainingAmount: item.remainingAmount,
    sourceDisplayName: item.sourceDisplayName,
  }
}
