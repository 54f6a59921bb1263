import { loadable, together } from '../../core/loadable'
import { pagedList } from '../../core/pagedList'
import type { Texts } from '../../i18n/texts'
import type { CoinHistory } from '../../models/coins'
import { readInstant } from '../../models/instant'
import { PurchaseHistoryRemoteDataSource } from '../../net/sources/purchaseHistory'
import { formatDate } from '../../ui/texts/formatDate'
import { coinBalance } from '../coins/coinBalance'

const whenSeen = { ofViewer: true, freshFor: 0 }

/** The coins that the viewer got, latest first. */
export const coinHistories = pagedList(
  async (app, cursor: string | undefined) => {
    const { items, nextCursor } = await PurchaseHistoryRemoteDataSource.getCoinHistory(app, {
      cursor,
    })
    return { items, next: nextCursor ?? undefined }
  },
  { ...whenSeen, idOf: ({ id }) => id },
)

/** What the viewer has, got and bought, read again whenever it comes into view. */
export const purchaseHistory = together({
  coinBalance,
  coinHistories,
  purchasedEpisodeHistories: loadable(
    (app) => PurchaseHistoryRemoteDataSource.getPurchasedEpisodeHistory(app),
    whenSeen,
  ),
})

/** What is said of coins that were given; bought ones never expire. */
export interface CoinExpiryInfo {
  readonly label?: string
  readonly isExpired: boolean
}

export function coinExpiryInfoFor(
  { method, isExpired, expirationAt }: CoinHistory,
  texts: Texts['purchase_history'],
): CoinExpiryInfo | undefined {
  if (method === 'purchase') return undefined
  if (isExpired) return { isExpired, label: texts.coin_expired }
  if (!expirationAt) return { isExpired }
  return { isExpired, label: texts.coin_expiry_at({ date: formatDate(expirationAt, withTime) }) }
}

/** A text that is no date stays as it is. */
export function formatHistoryDate(text: string): string {
  const date = readInstant(text)
  return date ? formatDate(date, withTime) : text
}

const withTime = 'yyyy/MM/dd HH:mm'
