import type { App } from '../core/app'
import { AppError, type AppErrorKind } from '../core/appError'
import { decodeJson } from '../core/decodeJson'
import { systemStatusAtom } from '../core/systemStatus'
import {
  list,
  nullable,
  optional,
  raw,
  readRecord,
  record,
  text,
  writeRecord,
  type Fields,
  type Kind,
  type RecordOf,
  type ValuesOf,
} from '../models/record'
import type { HttpResponse } from '../platform/http'
import { GraphQLException, NoDataException } from './exceptions'
import { exchange, newRequestId, type Outgoing } from './exchange'
import { graphQLClient } from './headers'
import type { MetricStep } from './httpMetric'
import { fillIn, type ArgumentsOf, type Inputs, type Values, type ValuesOfInputs } from './inputs'
import { redact } from './redact'
import { errorForStatus, isSuccess, noJson, parse } from './remoteCall'

interface Operation<V extends Fields, H extends Inputs, A, O extends boolean, R> {
  readonly document: string
  readonly variables?: V
  readonly headers?: H
  readonly answer: Kind<A, O>
  readonly result?: (answer: O extends true ? A | undefined : A, app: App) => R
}

/**
 * Declares a GraphQL operation. Its arguments are one object: the variables and those `headers`
 * that are not fixed.
 *
 *     hideWatchedSeasons: graphql({
 *       document: 'mutation hideWatchedSeasons($ids: [ID!]!) { hideWatchedSeasons(ids: $ids) { affectedCount } }',
 *       variables: { ids: list(text) },
 *       answer: record({ hideWatchedSeasons: record({ affectedCount: int }) }),
 *       result: ({ hideWatchedSeasons }) => hideWatchedSeasons.affectedCount,
 *     })
 *     await SeasonWatchedRemoteDataSource.hideWatchedSeasons(app, { ids })
 *
 * An answer without data fails the call, or is undefined when `answer` is `optional(…)`. Give
 * enumerations their '$unknown': a new text on the server must not fail the whole answer.
 */
export function graphql<
  A,
  O extends boolean,
  const V extends Fields = {},
  const H extends Inputs = {},
  R = O extends true ? A | undefined : A,
>(
  operation: Operation<V, H, A, O, R>,
): (app: App, ...args: ArgumentsOf<ValuesOf<V> & ValuesOfInputs<H>>) => Promise<R>
export function graphql({
  document,
  variables = {},
  headers = {},
  answer,
  result = (data) => data,
}: Operation<Fields, Inputs, unknown, boolean, unknown>) {
  const Variables = record(variables)
  const operationName = /^\s*(?:query|mutation)\s+(\w+)/.exec(document)?.[1]
  const name = operationName ?? 'unknown'
  const shownDocument = document.replace(/\s*\b__typename\b|\n/g, '')

  return async (app: App, args: Values = {}) => {
    const given = writeRecord(Variables, args as ValuesOf<Fields>)
    const outgoing: Outgoing = {
      method: 'POST',
      path,
      shownPath: path,
      headers: fillIn(headers, args),
      body: { operationName, variables: given, query: document },
      shownBody: { query: shownDocument, variables: given },
      silent: true,
      attributes: ({ RequestID, ...common }) => ({ OperationName: name, RequestID, ...common }),
      warningFor: (step) => `[GraphQL][performance][${stepNames[step]}] failed`,
    }
    const data = await logged(app, name, given, () =>
      exchange(app, graphQLClient, newRequestId(), outgoing, (response) => read(app, response)),
    )
    return parse(() => {
      if (data != null) return result(readRecord(answer, data), app)
      if (answer.presence === 'optional') return result(undefined, app)
      throw new NoDataException()
    })
  }
}

const path = '/v1/graphql'

const stepNames: Record<MetricStep, string> = {
  startMetric: 'startMetric',
  putAttributes: 'putAttributes',
  setResponse: 'setGraphQLResponse',
  setRefusal: 'setGraphQLResponse',
  stopMetric: 'stopMetric',
}

const GraphQLErrors = list(
  record({
    message: optional(text),
    locations: nullable(raw<unknown>()),
    path: nullable(raw<unknown>()),
    extensions: nullable(raw<{ readonly code?: unknown }>()),
  }),
)
type GraphQLErrors = RecordOf<typeof GraphQLErrors>

const Answer = record({ data: optional(raw<unknown>()), errors: GraphQLErrors })
type Answer = RecordOf<typeof Answer>

async function logged(app: App, name: string, variables: unknown, run: () => Promise<Answer>) {
  const log = (message: string) =>
    app.logger.logRecord({ level: 'debug', kind: 'graphql', message: `[GraphQL]${message}` })

  log(`[request][${name}]\nvariables: ${toText(variables)}`)
  const { data, errors } = await run().catch((error: unknown) => {
    log(`[error][${name}]\n${String(error)}`)
    app.logger.error(`[GraphQL][error][${name}]`, error)
    throw error
  })
  if (errors.length === 0) {
    log(`[response][${name}] success`)
    return data
  }
  log(`[response][${name}] errors\n${toText(writeRecord(GraphQLErrors, errors))}`)
  throw new AppError(kindOf(errors), {
    cause: new GraphQLException(errors.map(({ message }) => message).join(', ')),
  })
}

function toText(json: unknown) {
  return JSON.stringify(redact(json), null, 2)
}

/** Only when every error has a known code is it clear what went wrong. */
function kindOf(errors: GraphQLErrors): AppErrorKind {
  const codes = errors.map(({ extensions }) => String(extensions?.code).trim().toUpperCase())
  if (codes.some((code) => code !== 'BAD_USER_INPUT' && code !== 'UNAUTHENTICATED'))
    return 'Unexpected'
  return codes.includes('UNAUTHENTICATED') ? 'Unauthorized' : 'ClientError'
}

async function read({ store }: App, response: HttpResponse): Promise<Answer> {
  const { status, statusText } = response
  const json = decodeJson(await response.text())
  // A gateway says so with a page of its own; the endpoint itself never closes the app.
  if (json === undefined && status === 503) store.set(systemStatusAtom, { status: 'maintenance' })
  if (json === undefined && status === 426) store.set(systemStatusAtom, { status: 'forceUpdate' })
  if (!isSuccess(status)) throw refusal(status, statusText, json)
  if (json === undefined) throw noJson()
  return parse(() => readRecord(Answer, json))
}

/** Some servers give a status of its own to what they refuse, and tell the reason all the same. */
function refusal(status: number, statusText: string, json: unknown): AppError {
  const error = errorForStatus(status, statusText)
  const errors = (json as { errors?: unknown } | null | undefined)?.errors
  if (!Array.isArray(errors)) return error
  const messages = errors.map((one: { message?: unknown } | null) => one?.message)
  const { kind, statusCode } = error
  return new AppError(kind, { cause: new GraphQLException(messages.join(', ')), statusCode })
}
