/*
 * Sends analytics events through two channels, a POST to the back end and a GET to the event log,
 * whose URL carries the whole event. Each app has one queue for each channel, so a slow upload in
 * one does not delay the other. User and time are fixed when the event is handed over, not when
 * its turn comes. A failed upload ends as a warning in the log, not as an error for the caller.
 */
import { perApp, type App } from '../core/app'
import { currentUserIdAtom } from '../core/currentUser'
import type { HttpRequest } from '../platform/http'
import { eventLogSegments } from './eventLogSegments'
import { snakeCase, type DorvAnalyticsEventName, type EventParameters } from './eventNames'
import { send } from './networkLog'
import { queueWhileSeen } from './queueWhileSeen'
import { errorForStatus, isSuccess } from './remoteCall'

/** Browsers open few connections to a host: events take one of them for each channel, and no longer. */
const TIME_LIMIT_MS = 5_000
const inTurn = perApp((app) => ({ backEnd: queueWhileSeen(app), eventLog: queueWhileSeen(app) }))

/** Keeps all events back until then, or until the viewer leaves. */
export function holdEvents(app: App, until: Promise<unknown>): void {
  const { backEnd, eventLog } = inTurn(app)
  // The wait takes a turn in the queue like an upload, so it holds back only what is queued after
  // it.
  void backEnd(() => until)
  void eventLog(() => until)
}

/**
 * Sends one event to the back end and to the event log, side by side. Each may fail alone; nothing
 * is kept or sent again.
 */
export function uploadEvent(
  app: App,
  event: DorvAnalyticsEventName,
  parameters: EventParameters | undefined,
  userId = app.store.get(currentUserIdAtom) ?? 'anonymous',
): Promise<unknown> {
  // Taken before queueing, so an event that is held back keeps the time at which it happened, the
  // same in both channels.
  const timestamp = app.clock.now().getTime()
  return Promise.allSettled([
    inTurn(app).backEnd(() => toBackEnd(app, event, parameters, userId, timestamp)),
    inTurn(app).eventLog(() => toEventLog(app, event, parameters ?? {}, userId, timestamp)),
  ]).then((results) => {
    for (const result of results)
      if (result.status === 'rejected') app.logger.warning(`${event} was not sent`, result.reason)
  })
}

export const analyticsEventsUrl = ({ environment }: App): string =>
  new URL('/analytics_events', environment.apiBaseUrl).href

async function toBackEnd(
  app: App,
  event: DorvAnalyticsEventName,
  parameters: EventParameters | undefined,
  userId: string,
  timestamp: number,
) {
  // Without parameters `items` is undefined and JSON leaves the key out; an empty object gives an
  // empty list.
  const items =
    parameters &&
    Object.entries(parameters)
      .filter(([, value]) => value != null)
      .map(([name, value]) => ({ key: snakeCase(name), value: String(value) }))
  const body = { user_id: userId, events: [{ event_name: snakeCase(event), timestamp, items }] }
  const request: HttpRequest = {
    method: 'POST',
    url: analyticsEventsUrl(app),
    headers: [['content-type', 'application/json']],
    body: JSON.stringify(body),
  }
  await upload(app, request, body)
}

async function toEventLog(
  app: App,
  event: DorvAnalyticsEventName,
  parameters: EventParameters,
  userId: string,
  timestamp: number,
) {
  // An `imageTopicsSelectItem` with list a, no item and position 0 gives
  // image_topics_select_item/a!NULL!0.
  const path = `${snakeCase(event)}/${eventLogSegments(event, parameters).join('!')}`
  const query = `user_id=${encodeURIComponent(userId)}&received_at=${timestamp}`
  const url = `${app.environment.eventLogOrigin}/${path}?${query}`
  await upload(app, { method: 'GET', url, headers: [] })
}

async function upload(app: App, request: HttpRequest, body?: unknown) {
  const limited = { ...request, timeoutMs: TIME_LIMIT_MS, outlivesApp: true }
  const { status, statusText, text } = await send(app, limited, { url: request.url, body })
  // Nobody needs the text, but waiting for it keeps the turn in the queue until the answer has
  // arrived in full.
  await text()
  // An answer with an error status has to be thrown, or `uploadEvent` would count it as sent.
  if (!isSuccess(status)) throw errorForStatus(status, statusText)
}
