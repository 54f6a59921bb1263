import { planOf, type Shape, type Declaration, type Type } from './declaration'
import { complete, readValue } from './read'
import { linesOf } from './text'
import { writeValue } from './write'

export { ReadError } from './read'

declare const value: unique symbol
declare const omittable: unique symbol

/**
 * What a field holds, and how: a bare kind is required, `optional`, `nullable`, `key` and the
 * other wrappers change that. A record and an enumeration are kinds too.
 */
export interface Kind<T, Omittable extends boolean = boolean> extends Declaration {
  readonly [value]: T
  readonly [omittable]: Omittable
}

export type Fields = Readonly<Record<string, Kind<unknown>>>

/** The value that a record, an enumeration or any other kind declares. */
export type RecordOf<K extends { readonly [value]: unknown }> = K[typeof value]

export type ValuesOf<F extends Fields> = Flat<
  {
    readonly [N in keyof F as F[N][typeof omittable] extends true ? never : N]: F[N][typeof value]
  } & {
    readonly [N in keyof F as F[N][typeof omittable] extends true ? N : never]?: F[N][typeof value]
  }
>
type Flat<T> = { [N in keyof T]: T[N] }

function kind<T>(type: Type, name: string, more?: Partial<Declaration>): Kind<T, false> {
  const declaration: Declaration = {
    type,
    name,
    presence: 'required',
    key: undefined,
    secret: false,
    initial: undefined,
    lenient: false,
    unlisted: undefined,
    element: undefined,
    members: undefined,
    shape: undefined,
    describe: String,
    ...more,
  }
  return declaration as Kind<T, false>
}

export const text = kind<string>('text', 'text')
export const int = kind<number>('int', 'integer')
/** Any number; the texts "NaN", "INF" and "-INF" stand for those that JSON can't hold. */
export const num = kind<number>('num', 'number')
export const bool = kind<boolean>('bool', 'boolean')
/** An ISO 8601 text, held as a Date. */
export const instant = kind<Date>('instant', 'date-time')

/** Anything else, taken as it comes: free JSON, or an object of the platform in a feature's record. */
export function raw<T>(describe: (value: T) => string = String): Kind<T, false> {
  return kind('raw', 'value', { describe: describe as (value: unknown) => string })
}

export function list<T>(element: Kind<T>): Kind<readonly T[], false> {
  return kind('list', 'list', { element })
}

/** An object whose keys are data. */
export function mapOf<T>(element: Kind<T>): Kind<Readonly<Record<string, T>>, false> {
  return kind('map', 'map', { element })
}

/**
 * Members with their wire texts, or a plain list where both are the same. An unlisted text fails
 * the read: `fallback` changes that.
 *
 *     const Segment = enumeration('Segment', { new_: 'new', active: 'active' })
 *     const Status = fallback(enumeration('Status', ['OPEN', 'CLOSED']), 'OPEN')
 */
export function enumeration<const M extends readonly string[] | object>(
  name: string,
  members: M,
): Kind<M extends readonly string[] ? M[number] : keyof M & string, false> {
  const pairs: [string, string][] = Array.isArray(members)
    ? members.map((member: string) => [member, member])
    : Object.entries(members)
  const fromWire = new Map(pairs.map(([member]) => [member, member]))
  for (const [member, wire] of pairs) fromWire.set(wire, member)
  return kind('enumeration', name, { members: { fromWire, toWire: new Map(pairs) } })
}

/**
 * Declares a record: its fields in order, each with its kind. The name may be left out for a
 * record that only stands inside another.
 *
 *     const Tab = record('Tab', { id: text, name: optional(text), topics: list(Topic) })
 *     type Tab = RecordOf<typeof Tab>
 *     const tab = readRecord(Tab, JSON.parse(body))
 */
export function record<F extends Fields>(name: string, fields: F): Kind<ValuesOf<F>, false>
export function record<F extends Fields>(fields: F): Kind<ValuesOf<F>, false>
export function record(name: string | Fields, fields?: Fields): Kind<unknown, false> {
  const shape: Shape =
    typeof name === 'string'
      ? { name, fields: fields!, plan: undefined }
      : { name: 'record', fields: name, plan: undefined }
  return kind('record', shape.name, { shape: () => shape })
}

/** A record declared further down, or one that holds itself. */
export function lazy<T>(later: () => Kind<T>): Kind<T, false> {
  return kind('record', 'record', { shape: () => later().shape!() })
}

/** The field may be absent; it is then not written. */
export function optional<T>(of: Kind<T>): Kind<T, true> {
  return { ...of, presence: 'optional' } as Kind<T, true>
}

/** The field is null when it is absent, and is written as null. */
export function nullable<T>(of: Kind<T>): Kind<T | null, false> {
  return { ...of, presence: 'nullable' } as Kind<T | null, false>
}

/** The field stands under another key on the wire. */
export function key<K extends Kind<unknown>>(wire: string, of: K): K {
  return { ...of, key: wire } as K
}

/** The field shows as "*****" in text forms. */
export function secret<K extends Kind<unknown>>(of: K): K {
  return { ...of, secret: true } as K
}

/** A new record starts with this value. */
export function initially<T, O extends boolean>(initial: T, of: Kind<T, O>): Kind<T, O> {
  return { ...of, initial }
}

/** An unlisted text of the enumeration reads as this member, or as absent without one. */
export function fallback<T, O extends boolean>(of: Kind<T, O>, member?: T): Kind<T, O> {
  return { ...of, lenient: true, unlisted: member as string | undefined }
}

/**
 * Reads decoded JSON as a record, or as any other kind. Null counts as absent, unknown keys are
 * passed over. What fits as it stands is handed on, not copied, so leave the JSON as it is
 * afterwards. Throws a ReadError that names the record and the field.
 */
export function readRecord<T>(as: Kind<T>, json: unknown): T {
  return readValue(as, json) as T
}

/**
 * A record from the fields that are known: lists start empty, nested records are made of what they
 * can do without. Throws a ReadError for a required field that is missing. A caller who has every
 * field needs no call: a plain object is a record.
 */
export function makeRecord<T>(as: Kind<T>, fields: Partial<T>): T {
  return complete(planOf(as), { ...fields }) as T
}

/** The JSON of a record, its keys in declared order. */
export function writeRecord<T>(as: Kind<T>, record: T): unknown {
  return writeValue(as, record)
}

/** The text for logs: the record's name, then a line for each field that is set. */
export function recordText<T>(as: Kind<T>, record: T): string {
  return linesOf(as, record)
}
