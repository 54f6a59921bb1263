/*
 * Turns a model value into its JSON form by walking the declaration and the value together,
 * calling itself for fields, list items and map entries.
 */
import { planOf, type Declaration, type Values } from './declaration'

export function writeValue(kind: Declaration, given: unknown): unknown {
  switch (kind.type) {
    case 'num':
      // JSON has no such numbers, so `-Infinity` is written as the text '-INF' and `NaN` as 'NaN'.
      return Number.isFinite(given) ? given : String(given).replace('Infinity', 'INF')
    case 'instant':
      return (given as Date).toISOString()
    case 'enumeration':
      return kind.members!.toWire.get(given as string) ?? given
    case 'record': {
      const json: Values = {}
      for (const { name, key, kind: field } of planOf(kind).slots) {
        const held = (given as Values)[name]
        // Null and undefined count alike: a nullable field is then written as null, another is
        // left out.
        if (held != null) json[key] = writeValue(field, held)
        else if (field.presence === 'nullable') json[key] = null
      }
      return json
    }
    case 'list':
      return (given as unknown[]).map((item) =>
        item === null ? null : writeValue(kind.element!, item),
      )
    case 'map': {
      // Without a prototype, even a key such as `__proto__` becomes an ordinary entry.
      const json = Object.create(null) as Values
      for (const [name, held] of Object.entries(given as Values))
        json[name] = writeValue(kind.element!, held)
      return json
    }
    default:
      return given
  }
}
