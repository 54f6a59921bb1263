/*
 * Reports the steps of restoring purchases to the back end, with one POST for each call. The
 * caller names only the event; its moment is read from the app's clock when the call is made and
 * written by `localTime`.
 */
import type { App } from '../../core/app'
import {
  RequestRestoreSubscriptionHistoryCreateRequest,
  type RequestRestoreSubscriptionHistoryCreateRequestEventEnum,
} from '../../models/api/subscription'
import { localTime } from '../../models/instant'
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
