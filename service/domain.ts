import type { Kind } from '../src/models/record'
import type { Accounts } from './accounts'
import type { Language, MediaPath } from './catalogue/types'
import type { ControlPanel } from './controls'
import type { Data } from './data/data'
import type { Account } from './data/tables'
import type { Identity } from './identity'
import type { MediaAccess } from './mediaAccess'

/** What every domain is made from. */
export interface Backend {
  readonly data: Data
  readonly accounts: Accounts
  readonly panel: ControlPanel
  readonly mediaAccess: MediaAccess
  /** By the service's clock, which the controls can set ahead. */
  now(): Date
}

/** Who sends a request, and how they want the answer. */
export interface Caller {
  /** Whose token came with the request; refuses a request without one. */
  identity(): Identity
  /** The account of that identity; refuses a request of somebody who has none. */
  viewer(): Account
  readonly language: Language
  /** The address of a file of the catalogue, of a picture with the lettering that they read. */
  media(path: MediaPath): string
}

export interface Call extends Caller {
  readonly request: Request
  /** The part of the path behind `:name`, decoded. */
  param(name: string): string
  query(name: string): string | undefined
  /** The body, read as this record; refuses one that is no such record. */
  body<T>(as: Kind<T>): Promise<T>
}

/** Plain data under the names of the wire becomes a JSON answer, nothing becomes 204. */
export type Answer = Response | object | void

export type Method = 'GET' | 'HEAD' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

/**
 * One domain of the API. Each stands in a file of its own and is listed in `service.ts`; the order
 * does not matter, since a path without parameters wins over one with them.
 */
export interface Domain {
  /** By method and path below /api: `'GET /v1/users/:id': (call) => ({ ... })`. */
  readonly rest?: Readonly<Record<`${Method} /${string}`, (call: Call) => Answer | Promise<Answer>>>
  /** Its share of the GraphQL schema; fields of types from elsewhere stand in an `extend type`. */
  readonly schema?: string
  /** By type and field, where the field is not simply a property of what its parent gave. */
  readonly resolvers?: Readonly<Record<string, Readonly<Record<string, Resolver>>>>
}

type Resolver = (parent: never, variables: never, caller: Caller) => unknown
