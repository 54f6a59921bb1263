import type { App } from '../core/app'
import type { AppError } from '../core/appError'
import { decodeJson } from '../core/decodeJson'
import { systemStatusAtom } from '../core/systemStatus'
import { readRecord, writeRecord, type Kind } from '../models/record'
import type { HttpRequest, HttpResponse } from '../platform/http'
import { NoDataException } from './exceptions'
import { exchange, newRequestId, type Outgoing } from './exchange'
import { restClient } from './headers'
import type { MetricStep } from './httpMetric'
import { fillIn, type ArgumentsOf, type Inputs, type Values, type ValuesOfInputs } from './inputs'
import { hide } from './redact'
import { errorForStatus, isSuccess, noJson, parse, toAppError } from './remoteCall'

type PathNames<P extends string> = P extends `${string}{${infer N}}${infer Rest}`
  ? N | PathNames<Rest>
  : never

type RestArguments<P extends string, Q extends Inputs, H extends Inputs, B> = {
  readonly [N in PathNames<P>]: string | number
} & ValuesOfInputs<Q> &
  ValuesOfInputs<H> &
  (unknown extends B ? unknown : { readonly body: B })

/** An answer as a whole, also of a refused call. */
export interface RestAnswer {
  readonly status: number
  readonly text: string
  /** The decoded body; undefined when there is none or it is no JSON. */
  readonly json: unknown
  readonly setCookies: readonly string[]
  /** Set when the status is no success: throw it unless you have a better use for the answer. */
  readonly error?: AppError
  /** Reads the body; fails the call when it doesn't fit, or is absent and not `optional(…)`. */
  read<T, O extends boolean>(as: Kind<T, O>): O extends true ? T | undefined : T
}

interface RestCall<P extends string, Q extends Inputs, H extends Inputs, B> {
  readonly method: HttpRequest['method']
  /** Each name in braces is an argument; its value never reaches beyond its own segment. */
  readonly path: P
  readonly query?: Q
  /** They replace the common header of the same name. */
  readonly headers?: H
  readonly body?: Kind<B>
  /** For what must arrive also when the app is closed in the same moment. */
  readonly outlivesApp?: boolean
}

/**
 * Declares a REST call. Its arguments are one object: the names in the path, those kinds of `query`
 * and `headers` that are not fixed, and `body`.
 *
 *     getTopics: rest({
 *       method: 'GET',
 *       path: '/v1/tabs/{tabId}/topics',
 *       query: { variant: text, perPage: 20 },
 *       answer: ResponseTopicsGetResponseBody,
 *       result: ({ topics }) => topics.map(toTopic),
 *     })
 *     await TopicRemoteDataSource.getTopics(app, { tabId, variant: 'A' })
 *
 * An answer without a body fails the call, or is undefined when `answer` is `optional(…)`. Without
 * `answer` any body will do but a web page. `result` makes of the answer what the caller wants. `take`
 * does that for the whole answer and decides itself what a refusal means.
 */
export function rest<
  const P extends string,
  const Q extends Inputs = {},
  const H extends Inputs = {},
  B = unknown,
>(
  call: RestCall<P, Q, H, B> & { readonly answer?: undefined; readonly take?: undefined },
): (app: App, ...args: ArgumentsOf<RestArguments<P, Q, H, B>>) => Promise<void>
export function rest<
  A,
  O extends boolean,
  const P extends string,
  const Q extends Inputs = {},
  const H extends Inputs = {},
  B = unknown,
  R = O extends true ? A | undefined : A,
>(
  call: RestCall<P, Q, H, B> & {
    readonly answer: Kind<A, O>
    readonly result?: (answer: O extends true ? A | undefined : A, app: App) => R
  },
): (app: App, ...args: ArgumentsOf<RestArguments<P, Q, H, B>>) => Promise<R>
export function rest<
  R,
  const P extends string,
  const Q extends Inputs = {},
  const H extends Inputs = {},
  B = unknown,
>(
  call: RestCall<P, Q, H, B> & { readonly take: (answer: RestAnswer, app: App) => R },
): (app: App, ...args: ArgumentsOf<RestArguments<P, Q, H, B>>) => Promise<R>
export function rest(
  call: RestCall<string, Inputs, Inputs, unknown> & {
    readonly answer?: Kind<unknown>
    readonly result?: (answer: unknown, app: App) => unknown
    readonly take?: (answer: RestAnswer, app: App) => unknown
  },
): unknown {
  const { method, path, query = {}, headers = {}, body, outlivesApp } = call
  const use = call.take ?? (call.answer && reader(call.answer, call.result))

  return async (app: App, args: Values = {}) => {
    const requestId = newRequestId()
    try {
      const search = fillIn(query, args)
      const shownPath = fillPath(path, args, hide)
      const outgoing: Outgoing = {
        method,
        path: fillPath(path, args, (_, value) => value) + searchText(search, (_, value) => value),
        shownPath: shownPath + searchText(search, hide),
        headers: fillIn(headers, args),
        body: body && writeRecord(body, args.body),
        outlivesApp,
        attributes: (common) => ({ ...common, Path: shownPath, Method: method }),
        warningFor: (step) => metricWarnings[step],
      }
      return await exchange(app, restClient, requestId, outgoing, async (response) => {
        const answer = await readAnswer(app, response, use !== undefined)
        if (use) return parse(() => use(answer, app))
        if (answer.error) throw answer.error
        return undefined
      })
    } catch (error) {
      throw toAppError(error, { requestId })
    }
  }
}

/**
 * The log-in page of a Wi-Fi answers every call with success, and has done none of them. Its label and its
 * length tell nothing: some servers call every answer HTML, and compress also an empty one.
 */
const isPage = (text: string) => text.trimStart().startsWith('<')

const metricWarnings: Record<MetricStep, string> = {
  startMetric: '[API Client][onRequest] failed to performance service actions',
  putAttributes: '[API Client][onRequest] failed to performance service actions',
  setResponse: '[API Client][onResponse] failed to performance service actions',
  setRefusal: '[REST][performance][setHttpResponse] failed',
  stopMetric: '[REST][performance][stopMetric] failed',
}

function reader(
  as: Kind<unknown>,
  result: (answer: unknown, app: App) => unknown = (answer) => answer,
) {
  return (answer: RestAnswer, app: App) => {
    if (answer.error) throw answer.error
    return result(answer.read(as), app)
  }
}

function fillPath(path: string, args: Values, show: (name: string, value: string) => string) {
  return path.replace(/\{(\w+)\}/g, (_, name: string) => {
    const value = String(args[name])
    // Addresses are tidied before they are sent, which would take away the segment before.
    if (value === '.' || value === '..') throw new Error(`"${value}" is no ${name}`)
    return encodeURIComponent(show(name, value))
  })
}

function searchText(
  parameters: readonly (readonly [name: string, value: string])[],
  show: (name: string, value: string) => string,
) {
  if (parameters.length === 0) return ''
  return `?${new URLSearchParams(parameters.map(([name, value]) => [name, show(name, value)]))}`
}

async function readAnswer(
  app: App,
  response: HttpResponse,
  needsBody: boolean,
): Promise<RestAnswer> {
  const { status, headers } = response
  const text = await response.text().catch((error: unknown) => {
    if (needsBody && isSuccess(status)) throw error
    // The status is enough.
    return ''
  })
  const succeeded = isSuccess(status) && !isPage(text)
  const json = decodeJson(text)
  if (!succeeded) noteStatus(app, status, json)
  return {
    status,
    text,
    json: json ?? undefined,
    setCookies: headers.filter(([name]) => name === 'set-cookie').map(([, value]) => value),
    error: succeeded ? undefined : errorForStatus(status, textOf(json, 'message')),
    read(as) {
      if (json != null) return readRecord(as, json)
      if (json === undefined && text !== '') throw noJson()
      if (as.presence !== 'optional') throw new NoDataException()
      return undefined as never
    },
  }
}

/** The two answers that close the whole app to the viewer. */
function noteStatus({ store }: App, status: number, json: unknown) {
  if (status === 426) store.set(systemStatusAtom, { status: 'forceUpdate' })
  if (status === 503)
    store.set(systemStatusAtom, {
      status: 'maintenance',
      title: textOf(json, 'title'),
      message: textOf(json, 'message'),
    })
}

function textOf(json: unknown, key: string): string | undefined {
  if (typeof json !== 'object' || json === null || Array.isArray(json)) return undefined
  const value = (json as Values)[key]
  return value == null ? undefined : String(value)
}
