import { writeRecord, type Fields, type Kind, type ValuesOf } from '../models/record'

/**
 * Query parameters or headers of a call: a kind makes an argument of that name, any other value is
 * always sent. `key` gives an argument another name on the wire.
 */
export type Inputs = Readonly<Record<string, Kind<unknown> | string | number>>

type Asked<I extends Inputs> = {
  [N in keyof I as I[N] extends Kind<unknown> ? N : never]: I[N] extends Kind<unknown>
    ? I[N]
    : never
}

export type ValuesOfInputs<I extends Inputs> = ValuesOf<Asked<I> extends Fields ? Asked<I> : never>

/** The arguments after the app: none at all, an object that may be left out, or an object. */
export type ArgumentsOf<A> = keyof A extends never ? [] : object extends A ? [args?: A] : [args: A]

export type Values = Readonly<Record<string, unknown>>

/** What goes on the wire. Inputs without a value are left out. */
export function fillIn(inputs: Inputs, args: Values): [name: string, value: string][] {
  return Object.entries(inputs).flatMap(([name, input]): [string, string][] => {
    if (typeof input !== 'object') return [[name, String(input)]]
    const value = args[name]
    return value == null ? [] : [[input.key ?? name, String(writeRecord(input, value))]]
  })
}
