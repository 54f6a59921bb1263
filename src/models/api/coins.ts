import {
  bool,
  enumeration,
  instant,
  int,
  key,
  list,
  nullable,
  optional,
  record,
  secret,
  text,
  type RecordOf,
} from '../record'

export const ResponseCoinBalanceGetResponseBodyV2 = record('ResponseCoinBalanceGetResponseBodyV2', {
  freeCoinBalance: key('free_coin_balance', int),
  nearestExpirationAt: key('nearest_expiration_at', nullable(instant)),
  nearestExpiringAmount: key('nearest_expiring_amount', nullable(int)),
  paidCoinBalance: key('paid_coin_balance', int),
  snapshotAt: key('snapshot_at', instant),
  totalBalance: key('total_balance', int),
})

export const ResponseCoinAcquisitionHistoryV2CoinTypeEnum = enumeration(
  'ResponseCoinAcquisitionHistoryV2CoinTypeEnum',
  ['paid', 'free'],
)

export const ResponseCoinAcquisitionHistoryV2 = record('ResponseCoinAcquisitionHistoryV2', {
  coinType: key('coin_type', ResponseCoinAcquisitionHistoryV2CoinTypeEnum),
  expiresAt: key('expires_at', nullable(instant)),
  grantedAmount: key('granted_amount', int),
  grantedAt: key('granted_at', instant),
  id: text,
  isExpired: key('is_expired', bool),
  remainingAmount: key('remaining_amount', nullable(int)),
  sourceCode: key('source_code', text),
  sourceDisplayName: key('source_display_name', text),
})
export type ResponseCoinAcquisitionHistoryV2 = RecordOf<typeof ResponseCoinAcquisitionHistoryV2>

export const ResponseCoinAcquisitionHistoryMetaV2 = record('ResponseCoinAcquisitionHistoryMetaV2', {
  hasNext: key('has_next', bool),
  nextCursor: key('next_cursor', nullable(text)),
  pageSize: key('page_size', int),
})

export const ResponseCoinAcquisitionHistoriesGetResponseBodyV2 = record(
  'ResponseCoinAcquisitionHistoriesGetResponseBodyV2',
  {
    data: list(ResponseCoinAcquisitionHistoryV2),
    meta: ResponseCoinAcquisitionHistoryMetaV2,
  },
)

export const ResponseBillingItem = record('ResponseBillingItem', {
  bonusCoin: optional(int),
  coin: optional(int),
  id: optional(text),
  price: optional(int),
})

export const ResponseBillingItemsGetResponseBody = record('ResponseBillingItemsGetResponseBody', {
  billingItems: optional(list(ResponseBillingItem)),
})

/** Whoever confirms the identifier gets the coins. */
export const ConfirmPurchaseInput = record('ConfirmPurchaseInput', {
  storeTransactionIdentifier: secret(text),
})

export const RequestPurchaseEpisodeRequestBody = record('RequestPurchaseEpisodeRequestBody', {
  coin: optional(int),
  episodeId: text,
})

export const ResponsePurchasedEpisodeHistory = record('ResponsePurchasedEpisodeHistory', {
  coin: optional(int),
  createdAt: optional(text),
  episodeId: optional(text),
  episodeName: optional(text),
  episodeNumber: optional(int),
  freeCoin: optional(int),
  id: optional(text),
  seasonId: optional(text),
  seasonName: optional(text),
})

export const ResponsePurchasedEpisodeHistoriesGetResponseBody = record(
  'ResponsePurchasedEpisodeHistoriesGetResponseBody',
  {
    purchasedEpisodeHistory: optional(list(ResponsePurchasedEpisodeHistory)),
  },
)
