/*
 * Turns parsed JSON into the values that a declaration describes. `readValue` picks the way by
 * type and is called again for what a record, list or map holds. A record is read key by key
 * against its plan, while a count of expected fields tells whether `complete` must fill gaps or
 * fail. Records and lists that need no change are the caller's own objects, so writing to a result
 * may write to the JSON too. Errors are wrapped on the way up, so the outermost message spells the
 * path to the cause.
 */
import { planOf, type Plan, type Slot, type Declaration, type Values } from './declaration'
import { readInstant } from './instant'

/** JSON that does not fit its declaration, or a record that lacks a required field. */
export class ReadError extends Error {
  override readonly name = 'ReadError'
}

export function readValue(kind: Declaration, json: unknown): unknown {
  switch (kind.type) {
    case 'text':
      if (typeof json === 'string') return json
      break
    case 'int':
      // Takes 3 and 3.0 alike, which are one number once parsed, but not 2.5 or '3'.
      if (Number.isInteger(json)) return json
      break
    case 'num':
      if (typeof json === 'number') return json
      // JSON has no numbers for these three, so they come as texts.
      if (json === 'NaN') return NaN
      if (json === 'INF') return Infinity
      if (json === '-INF') return -Infinity
      break
    case 'bool':
      if (typeof json === 'boolean') return json
      break
    case 'instant': {
      const date = typeof json === 'string' && readInstant(json)
      if (date) return date
      break
    }
    case 'enumeration': {
      const member = kind.members!.fromWire.get(json as string)
      if (member !== undefined) return member
      // A ranking's period 'WEEK' becomes 'all' here. Where `unlisted` is undefined, a record
      // leaves the field out; a number still fails.
      if (kind.lenient && typeof json === 'string') return kind.unlisted
      throw failed(kind, `no such member: ${typeof json === 'string' ? json : ''}`)
    }
    case 'record':
      return readFields(kind, json)
    case 'list':
      if (Array.isArray(json)) return readItems(kind, json)
      break
    case 'map':
      if (isObject(json)) return readEntries(kind, json)
      break
    case 'raw':
      return json
  }
  throw failed(kind, `this is ${sortOf(json)}`)
}

/** JSON that fits as it stands is handed on itself; the first difference makes a copy. */
function readFields(kind: Declaration, json: unknown): Values {
  let at: string | undefined
  try {
    if (!isObject(json)) throw new ReadError(`this is ${sortOf(json)}`)
    const plan = planOf(kind)
    const { slots } = plan
    // With renamed fields the JSON can't serve as the result, so the copy starts at once.
    let made: Values | undefined = plan.renames ? {} : undefined
    let expected = plan.expected
    let next = 0
    for (const key in json) {
      at = key
      const given = json[key]
      // Keys mostly come in declared order: then nothing needs to be looked up.
      const slot = slots[next]?.key === key ? slots[next] : plan.byKey.get(key)
      let held: unknown
      // Null counts as absent unless the field is nullable: it doesn't lower `expected`, so
      // `complete` deals with a required one. Unknown keys are passed over too, with `held` left
      // undefined.
      if (slot && (given !== null || slot.absent === null)) {
        next = slot.index + 1
        if (slot.expected) expected--
        held =
          given === null || (slot.type === 'text' && typeof given === 'string')
            ? given
            : readValue(slot.kind, given)
      }
      // An unknown `extra` after `id` starts the copy as { id } and is itself left out; the keys
      // before it have passed unchanged.
      if (!made && held !== given) made = fieldsBefore(key, json)
      // A key that held undefined would hide a default: { price: 0, ...episode }
      if (made && held !== undefined) made[slot!.name] = held
    }
    // What fails from here on must not be blamed on the last key.
    at = undefined
    // `complete` writes into what it gets, hence the copy of JSON that is still the caller's.
    return expected === 0 ? (made ?? json) : complete(plan, made ?? { ...json })
  } catch (error) {
    const { message } = error as Error
    throw failed(kind, at === undefined ? message : `field "${at}": ${message}`)
  }
}

function fieldsBefore(end: string, json: Values): Values {
  const fields: Values = {}
  for (const key in json) {
    if (key === end) break
    fields[key] = json[key]
  }
  return fields
}

function readItems(kind: Declaration, json: readonly unknown[]) {
  const element = kind.element!
  try {
    let made: unknown[] | undefined
    for (let index = 0; index < json.length; index++) {
      const given = json[index]
      const held =
        given === null && element.presence === 'nullable' ? null : readValue(element, given)
      // In a list of instants the first Date already differs from its text, so the copy starts
      // from an empty slice; a list of texts is handed on uncopied.
      if (held !== given) made ??= json.slice(0, index)
      made?.push(held)
    }
    return made ?? json
  } catch (error) {
    throw failed(kind, (error as Error).message)
  }
}

function readEntries(kind: Declaration, json: Values) {
  // Without a prototype, a name such as 'constructor' finds nothing unless the JSON has it.
  const made = Object.create(null) as Values
  try {
    for (const name of Object.keys(json)) made[name] = readValue(kind.element!, json[name])
  } catch (error) {
    throw failed(kind, (error as Error).message)
  }
  return made
}

function isObject(json: unknown): json is Values {
  return typeof json === 'object' && json !== null && !Array.isArray(json)
}

function failed(kind: Declaration, reason: string) {
  return new ReadError(`Deserializing to '${spell(kind)}' failed due to: ${reason}`)
}

function spell(kind: Declaration): string {
  if (kind.type === 'record') return planOf(kind).name
  if (kind.type === 'list') return `list of ${spell(kind.element!)}`
  if (kind.type === 'map') return `map of text to ${spell(kind.element!)}`
  return kind.name
}

/** The value itself stays out of the error, which may end up in a log. */
function sortOf(json: unknown) {
  return json === null ? 'null' : Array.isArray(json) ? 'a list' : `of type ${typeof json}`
}

/**
 * Fills in what stands for absent fields. A required record that can't be made fails before any
 * missing scalar does.
 */
export function complete(plan: Plan, made: Values): Values {
  let scalar: Slot | undefined
  for (const slot of plan.slots) {
    if (!slot.expected || made[slot.name] != null) continue
    // Missing lists share one frozen empty list, and missing nullable fields become null.
    if (slot.absent !== undefined) made[slot.name] = slot.absent
    else if (slot.type === 'record') made[slot.name] = makeNested(plan, slot)
    else scalar ??= slot
  }
  if (scalar)
    throw new ReadError(
      `Tried to construct class "${plan.name}" with null for non-nullable field "${scalar.name}".`,
    )
  return made
}

function makeNested(plan: Plan, { name, kind }: Slot) {
  try {
    return complete(planOf(kind), {})
  } catch (error) {
    throw new ReadError(
      `Tried to build class "${plan.name}" but nested builder for field "${name}" threw: ${(error as Error).message}`,
    )
  }
}
