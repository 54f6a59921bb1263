export type Type =
  | 'text'
  | 'int'
  | 'num'
  | 'bool'
  | 'instant'
  | 'enumeration'
  | 'record'
  | 'list'
  | 'map'
  | 'raw'

/** How a kind stands at run time. Features read no more of it than `name` and `presence`. */
export interface Declaration {
  readonly type: Type
  /** Of a record or an enumeration, the declared name. */
  readonly name: string
  readonly presence: 'required' | 'optional' | 'nullable'
  readonly key: string | undefined
  readonly secret: boolean
  readonly initial: unknown
  /** Whether an unlisted text of an enumeration reads as `unlisted` instead of failing. */
  readonly lenient: boolean
  readonly unlisted: string | undefined
  readonly element: Declaration | undefined
  readonly members: Members | undefined
  readonly shape: (() => Shape) | undefined
  readonly describe: (value: unknown) => string
}

export interface Members {
  readonly fromWire: ReadonlyMap<string, string>
  readonly toWire: ReadonlyMap<string, string>
}

export interface Shape {
  readonly name: string
  readonly fields: Readonly<Record<string, Declaration>>
  plan: Plan | undefined
}

/** A record's declaration, laid out for the loops below on its first use. */
export interface Plan {
  readonly name: string
  readonly slots: readonly Slot[]
  readonly byKey: ReadonlyMap<string, Slot>
  /** How many fields can't simply be left out. */
  readonly expected: number
  /** Whether a field stands under another key on the wire. */
  readonly renames: boolean
}

export interface Slot {
  readonly index: number
  readonly name: string
  readonly key: string
  readonly type: Type
  readonly kind: Declaration
  /** What the field holds when it is absent; undefined for a required one fails. */
  readonly absent: unknown
  readonly expected: boolean
}

export type Values = Record<string, unknown>

export function planOf(kind: Declaration): Plan {
  const shape = kind.shape!()
  return (shape.plan ??= layOut(shape))
}

function layOut({ name, fields }: Shape): Plan {
  const slots = Object.entries(fields).map(([field, kind], index): Slot => {
    const { key = field, type } = kind
    const absent = absentValue(kind)
    const expected = kind.presence === 'required' || absent !== undefined
    return { index, name: field, key, type, kind, absent, expected }
  })
  return {
    name,
    slots,
    byKey: new Map(slots.map((slot) => [slot.key, slot])),
    expected: slots.filter((slot) => slot.expected).length,
    renames: slots.some((slot) => slot.key !== slot.name),
  }
}

function absentValue({ type, presence, initial }: Declaration) {
  if (initial !== undefined) return initial
  if (presence === 'nullable') return null
  if (presence === 'required' && type === 'list') return noItems
  if (presence === 'required' && type === 'map') return noEntries
  return undefined
}

const noItems: readonly never[] = Object.freeze([])
const noEntries: object = Object.freeze(Object.create(null) as object)
