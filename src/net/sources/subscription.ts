import type { App } from '../../core/app'
import {
  RequestRestoreSubscriptionHistoryCreateRequest,
  type RequestRestoreSubscriptionHistoryCreateRequestEventEnum,
} from '../../models/api/subscription'
import { dataSource } from '../dataSource'
import { rest } from '../rest'

const report = rest({
  method: 'POST',
  path: '/v1/restore-subscription-histories',
  body: RequestRestoreSubscriptionHistoryCreateRequest,
})

export const SubscriptionRemoteDatasource = dataSource('SubscriptionRemoteDatasource', {
  /** Tells that the store begins to restore what the viewer bought, or has answered. */
  restoreSubscriptionHistories: (
    app: App,
    event: RequestRestoreSubscriptionHistoryCreateRequestEventEnum,
  ): Promise<void> => report(app, { body: { event, eventAt: localTime(app.clock.now()) } }),
})

/** The phone's own time with its distance from UTC: "2026-06-01T12:00:00+09:00". */
export function localTime(now: Date, minutesEast = -now.getTimezoneOffset()): string {
  const time = new Date(now.getTime() + minutesEast * 60_000).toISOString().slice(0, 19)
  const distance = Math.abs(minutesEast)
  const [hours, minutes] = [Math.floor(distance / 60), distance % 60].map((part) =>
    String(part).padStart(2, '0'),
  )
  return `${time}${minutesEast < 0 ? '-' : '+'}${hours}:${minutes}`
}
