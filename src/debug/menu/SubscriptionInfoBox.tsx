/*
 * Shows the state of the subscription as one line of text, taken from subscriptionStatusAtom and
 * rendered again when that changes.
 */
import { useAtomValue } from 'jotai'

import { subscriptionStatusAtom, type SubscriptionStatus } from '../../core/subscriber'
import { readInstant } from '../../models/instant'
import { formatDate } from '../../ui/texts/formatDate'
import { Card } from '../kit/cards'

export function SubscriptionInfoBox() {
  return (
    <Card title="サブスク情報">
      <p>{statusLine(useAtomValue(subscriptionStatusAtom))}</p>
    </Card>
  )
}

function statusLine({ lastSync, error, known }: SubscriptionStatus): string {
  // The expiry date is read in this case alone, and each step to it may be missing. A status
  // matched by none of the checks ends as not yet fetched.
  if (lastSync === 'synced')
    return `次回更新日時（端末時刻）: ${renewalTime(known?.paidSubscription?.expirationDate)}`
  if (lastSync === 'notSubscribed') return 'サブスク状態: 未加入'
  if (lastSync === 'error') return `取得エラー: Failed to sync subscription status: ${error}`
  return 'サブスク状態: 未取得'
}

function renewalTime(text?: string): string {
  if (!text) return 'なし'
  const at = readInstant(text)
  // Text that cannot be read as an instant is shown raw, so the tester sees what came in.
  return at ? formatDate(at, 'yyyy/MM/dd HH:mm') : `解析不可 (${text})`
}
