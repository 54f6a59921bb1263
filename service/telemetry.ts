/*
 * Takes in two kinds of client events and hands them to the control panel: uploads with a JSON
 * body, and log entries that are wholly in the URL of a GET. Both are answered with an empty 204.
 */
import { Hono } from 'hono'

import { int, list, record, text } from '../src/models/record'
import { readBody } from './body'
import type { ControlPanel } from './controls'

/** Whether this is an entry of the event log: "/purchase/JPY!480!coin?user_id=…&received_at=…". */
export const isEventLogEntry = ({ searchParams }: URL): boolean => searchParams.has('received_at')

const Upload = record({
  user_id: text,
  events: list(
    record({
      event_name: text,
      timestamp: int,
      items: list(record({ key: text, value: text })),
    }),
  ),
})

/** Receives the events that clients upload; they are only there to be looked at. */
export function telemetryRoutes(panel: ControlPanel): Hono {
  return new Hono()
    .post('/analytics_events', async (c) => {
      const { user_id: userId, events } = await readBody(c.req, Upload)
      for (const { event_name: name, timestamp, items } of events)
        panel.record({
          channel: 'analytics',
          userId,
          name,
          timestamp,
          items: Object.fromEntries(items.map(({ key, value }) => [key, value])),
        })
      return c.body(null, 204)
    })
    .get('*', async (c, next) => {
      const url = new URL(c.req.url)
      // The route matches every path, so requests that are no log entries have to be passed on.
      if (!isEventLogEntry(url)) return next()
      const { pathname, searchParams } = url
      // The path starts with a slash, so the first part is empty. "/purchase/JPY!480!coin" gives
      // the name "purchase" and three segments, which are decoded after the split: an encoded "!"
      // stays inside its segment.
      const [, name = '', segments = ''] = pathname.split('/')
      panel.record({
        channel: 'eventLog',
        userId: searchParams.get('user_id') ?? '',
        name,
        timestamp: Number(searchParams.get('received_at')),
        segments: segments === '' ? [] : segments.split('!').map(decode),
      })
      return c.body(null, 204)
    })
}

function decode(segment: string): string {
  try {
    return decodeURIComponent(segment)
  } catch {
    // A malformed escape such as "%" throws and is kept as it came.
    return segment
  }
}
