import { ReadError, readRecord, type Kind } from '../../record'

/** Reads JSON as the one kind that takes it; fails when none or several do. */
export function readOneOf<T>(
  kinds: readonly Kind<T>[],
  json: unknown,
): { index: number; value: T } {
  const matches = [...readAnyOf(kinds, json)]
  if (matches.length > 1)
    throw new ReadError(
      `more than one match found: ${names(matches.map(([index]) => kinds[index]!))}`,
    )
  const [index, value] = matches[0]!
  return { index, value }
}

/** Reads JSON as every kind that takes it, by the kind's index; fails when none does. */
export function readAnyOf<T>(kinds: readonly Kind<T>[], json: unknown): ReadonlyMap<number, T> {
  if (kinds.length === 0) throw new ReadError('Provide possible types in parameters')
  const values = new Map<number, T>()
  for (const [index, kind] of kinds.entries()) {
    try {
      values.set(index, readRecord(kind, json))
    } catch {
      // Whoever doesn't take it is no match.
    }
  }
  if (values.size === 0)
    throw new ReadError(`failed to deserialize to any of the provided types: ${names(kinds)}`)
  return values
}

const names = (kinds: readonly Kind<unknown>[]) => kinds.map((kind) => kind.name).join(', ')
