import { atom } from 'jotai'

import type { App } from '../core/app'
import { decodeJson } from '../core/decodeJson'
import type { HttpRequest, HttpResponse } from '../platform/http'
import type { HeaderList } from './headers'
import { hide, redact } from './redact'
import { isSuccess } from './remoteCall'

/** One finished or failed request, for the tools of testers. Secrets are masked. */
export interface NetworkCall {
  readonly requestedAt: Date
  readonly method: string
  readonly url: string
  readonly requestHeaders: HeaderList
  /** Decoded JSON. */
  readonly requestBody?: unknown
  /** Undefined when no answer came. */
  readonly status?: number
  readonly responseHeaders?: HeaderList
  /** Decoded JSON, once the caller has read it. */
  readonly responseBody?: unknown
  readonly error?: string
  readonly milliseconds: number
}

/** More than an hour of watching: the viewing log is counted from them. */
const KEPT_CALLS = 2_000
/** Answers are large: older calls go without theirs. */
const KEPT_ANSWERS = 200
const LONGEST_BODY = 100_000

const callsAtom = atom<readonly NetworkCall[]>([])
// Each call has its own line in the log.
callsAtom.debugPrivate = true

/** The latest requests, oldest first; always empty in production. */
export const networkCallsAtom = atom((get) => get(callsAtom))

export function clearNetworkCalls(app: App): void {
  app.store.set(callsAtom, [])
}

/** How a request shows in the logs. */
export interface Shown {
  readonly url: string
  readonly body?: unknown
  /** GraphQL operations write lines of their own. */
  readonly silent?: boolean
}

/** Every request of the app leaves through here. */
export async function send(app: App, request: HttpRequest, shown: Shown): Promise<HttpResponse> {
  const { http } = app.platform
  if (!HAS_DEBUG_TOOLS || !app.environment.debugToolsEnabled) return http.send(request)

  const requestedAt = app.clock.now()
  const what = `${request.method} ${shown.url}`
  const line = (kind: string, message: string) => {
    if (!shown.silent) app.logger.logRecord({ level: 'debug', kind, message })
  }
  const finish = (rest: Partial<NetworkCall>): NetworkCall => ({
    requestedAt,
    method: request.method,
    url: shown.url,
    requestHeaders: maskHeaders(request.headers),
    requestBody: redact(shown.body),
    milliseconds: app.clock.now().getTime() - requestedAt.getTime(),
    ...rest,
  })
  const add = (call: NetworkCall) =>
    app.store.set(callsAtom, (calls) => {
      const kept = [...calls, call].slice(-KEPT_CALLS)
      const old = kept.length - KEPT_ANSWERS - 1
      if (old >= 0) kept[old] = { ...kept[old]!, responseBody: undefined }
      return kept
    })

  line('http-request', what)
  try {
    const response = await http.send(request)
    const { status, headers } = response
    const call = finish({ status, responseHeaders: maskHeaders(headers) })
    add(call)
    const kind = isSuccess(status) ? 'http-response' : 'http-error'
    line(kind, `${what} ${status} (${call.milliseconds} ms)`)
    return {
      ...response,
      async text() {
        const text = await response.text()
        const complete = { ...call, responseBody: readBody(text) }
        app.store.set(callsAtom, (calls) => {
          const place = calls.lastIndexOf(call)
          return place === -1 ? calls : calls.with(place, complete)
        })
        return text
      },
    }
  } catch (error) {
    add(finish({ error: String(error) }))
    line('http-error', `${what} ${String(error)}`)
    throw error
  }
}

function maskHeaders(headers: HeaderList): HeaderList {
  return headers.map(([name, value]) => [name, hide(name, value)])
}

function readBody(text: string): unknown {
  return text.length > LONGEST_BODY ? `${text.length} characters` : redact(decodeJson(text))
}
