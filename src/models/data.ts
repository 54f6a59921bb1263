import { raw, type Fields, type Kind, type ValuesOf } from './record'
import { fieldsLine, lineOf } from './text'

/**
 * A value that is one of several cases, told apart by `kind`:
 *
 *     const NextEpisode = union('NextEpisode', { found: { id: text }, none: {} })
 *     type NextEpisode = RecordOf<typeof NextEpisode> // { kind: 'found', id: string } | …
 */
export function union<C extends Readonly<Record<string, Fields>>>(
  name: string,
  cases: C,
): Kind<{ [N in keyof C]: { readonly kind: N } & ValuesOf<C[N]> }[keyof C], false> {
  return raw((value) => {
    const kind = value.kind as string
    return `${name}.${kind}(${fieldsLine(cases[kind]!, value)})`
  })
}

/**
 * The text of what a feature keeps or hands on, for logs and reports: "Name(field: value, …)" with
 * every field in declared order. Secrets show as "*****".
 *
 *     const Coins = record('Coins', { total: int, share: num, key: secret(text) })
 *     dataText(Coins, { total: 3, share: 1, key: 'k' }) // Coins(total: 3, share: 1.0, key: *****)
 */
export function dataText<T>(as: Kind<T>, value: T): string {
  return lineOf(as, value)
}
