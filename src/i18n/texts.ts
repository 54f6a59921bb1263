import type { en } from './en'
import { formatCoinCount } from './formatCoinCount'

type Slots<Template extends string> = Template extends `${string}{${infer Slot}}${infer Rest}`
  ? Slot | Slots<Rest>
  : never

type Values<Slot extends string> = { readonly [S in Slot]: string | number }

type Text<Template extends string> = [Slots<Template>] extends [never]
  ? string
  : (values: Values<Slots<Template>>) => string

type TextsOf<Table> = {
  readonly [Key in keyof Table]: Table[Key] extends string ? Text<Table[Key]> : TextsOf<Table[Key]>
}

export type TableOf<Table> = {
  readonly [Key in keyof Table]: Table[Key] extends string ? string : TableOf<Table[Key]>
}

/** What the screens read: a text, or for a template a function of the values in its slots. */
export type Texts = TextsOf<typeof en>

/** The texts and templates of one language, under the keys of the English ones. */
export type TextTable = TableOf<typeof en>

type Entries = { readonly [key: string]: string | Entries }

export function readTable(table: TextTable): Texts {
  return readEntries(table) as Texts
}

export function readEntries(entries: Entries): object {
  const read: Record<string, unknown> = {}
  for (const key in entries) {
    const entry = entries[key]!
    read[key] =
      typeof entry !== 'string' ? readEntries(entry) : entry.includes('{') ? message(entry) : entry
  }
  return read
}

function message(template: string) {
  return (values: Values<string>) =>
    template.replace(/\{(\w+)\}/g, (_, slot: string) => written(slot, values[slot]!))
}

// A speed always shows its decimal: "2.0倍".
function written(slot: string, value: string | number) {
  if (typeof value === 'number' && /(coins?|count)$/i.test(slot)) return formatCoinCount(value)
  return slot === 'speed' && Number.isInteger(value) ? `${value}.0` : `${value}`
}
