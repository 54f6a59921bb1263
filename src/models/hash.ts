/*
 * Reduces a record to a small number by walking its declaration: `hashOf` turns each field into a
 * number, going down into nested records, lists and maps, and `fold` mixes the numbers in order.
 */
import type { Declaration } from './declaration'
import type { Kind } from './record'

/** A number of 29 bits that equal records share. */
export function hashRecord<T>(as: Kind<T>, record: T): number {
  return hashOf(as, record)
}

const low29 = 0x1fffffff

function hashOf(kind: Declaration, given: unknown): number {
  // Null and absent share 0, though `equal` tells them apart; unequal values may collide.
  if (given == null) return 0
  switch (kind.type) {
    case 'int':
      return (given as number) & low29
    case 'bool':
      return given ? 1231 : 1237
    case 'instant':
      return (given as Date).getTime() & low29
    case 'record':
      return fold(
        Object.entries(kind.shape!().fields).map(([name, field]) =>
          hashOf(field, (given as Record<string, unknown>)[name]),
        ),
      )
    case 'list':
      return fold((given as unknown[]).map((item) => hashOf(kind.element!, item)))
    // Entries are added up instead of folded in turn, so that the order of keys doesn't count.
    case 'map':
      return Object.entries(given).reduce(
        (sum, [name, held]) => (sum + fold([hashText(name), hashOf(kind.element!, held)])) & low29,
        0,
      )
    default:
      return hashText(String(given))
  }
}

const hashText = (given: string) =>
  fold(Array.from(given, (character) => character.codePointAt(0)!))

function fold(parts: readonly number[]): number {
  let hash = 0
  for (const part of parts) {
    hash = (hash + part) & low29
    // Keeping 19 bits before the shift by 10 holds the term within 29 bits, clear of the sign.
    hash = (hash + ((hash & 0x7ffff) << 10)) & low29
    hash ^= hash >> 6
  }
  hash = (hash + ((hash & 0x3ffffff) << 3)) & low29
  hash ^= hash >> 11
  return (hash + ((hash & 0x3fff) << 15)) & low29
}
