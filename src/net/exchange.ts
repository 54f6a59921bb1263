import type { App } from '../core/app'
import { awaited } from '../core/awaited'
import { inTime } from '../core/inTime'
import type { HttpRequest, HttpResponse } from '../platform/http'
import { readBackEndClock } from './backEndClock'
import { requestHeaders, type Client, type HeaderList } from './headers'
import { startHttpMetric, type MetricStep } from './httpMetric'
import { send } from './networkLog'

const TIME_LIMIT_MS = 30_000

/** What the measurement of every request carries. */
type Attributes = Client['attributes'] &
  Readonly<Record<'RequestID' | 'CountryCode' | 'AcceptLanguage', string>>

export interface Outgoing {
  readonly method: HttpRequest['method']
  /** Below the back end's address, with the query. */
  readonly path: string
  /** The same for logs and measurements. */
  readonly shownPath: string
  readonly headers: HeaderList
  /** Decoded JSON; undefined when there is none. */
  readonly body: unknown
  readonly shownBody?: unknown
  readonly silent?: boolean
  readonly outlivesApp?: boolean
  /** The monitoring service may keep only the first few. */
  readonly attributes: (common: Attributes) => Readonly<Record<string, string>>
  readonly warningFor: (step: MetricStep) => string
}

/**
 * One request to the back end with its common headers, measured until `take` is done with the
 * answer. It always ends: a token that never comes is a time-out too.
 */
export async function exchange<T>(
  app: App,
  clientOf: (app: App) => Promise<Client>,
  requestId: string,
  outgoing: Outgoing,
  take: (response: HttpResponse) => Promise<T>,
): Promise<T> {
  const { method, body, outlivesApp } = outgoing
  const { apiBaseUrl } = app.environment
  const { client, headers } = await inTime(
    app.clock,
    TIME_LIMIT_MS,
    prepare(app, clientOf, requestId, outgoing.headers),
  )

  const shown = {
    url: apiBaseUrl + outgoing.shownPath,
    body: outgoing.shownBody ?? body,
    silent: outgoing.silent,
  }
  const metric = startHttpMetric(app, shown.url, method, outgoing.warningFor)
  metric.putAttributes(
    outgoing.attributes({
      ...client.attributes,
      RequestID: requestId,
      CountryCode: headers.countryCode,
      AcceptLanguage: headers.language,
    }),
  )
  try {
    const request: HttpRequest = {
      method,
      url: apiBaseUrl + outgoing.path,
      headers: headers.list,
      body: body === undefined ? undefined : JSON.stringify(body),
      timeoutMs: TIME_LIMIT_MS,
      outlivesApp,
    }
    return await awaited(app, async () => {
      const response = await send(app, request, shown)
      readBackEndClock(app, response)
      metric.setResponse(response)
      return take(response)
    })
  } finally {
    metric.stop()
  }
}

async function prepare(
  app: App,
  clientOf: (app: App) => Promise<Client>,
  requestId: string,
  own: HeaderList,
) {
  const client = await clientOf(app)
  return { client, headers: await requestHeaders(app, client, requestId, own) }
}

/** A random UUID. `crypto.randomUUID` is missing on pages without https. */
export function newRequestId(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16))
  bytes[6] = (bytes[6]! & 0x0f) | 0x40
  bytes[8] = (bytes[8]! & 0x3f) | 0x80
  const digits = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('')
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-')
}
