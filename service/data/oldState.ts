/*
 * Takes rows out of a JSON file that lies beside the database and hands them to the caller's
 * `write` as one flat list of changes. The nested records are read, given a table name and a key
 * each, and turned into text. Then the file is renamed, so a later call finds nothing to take
 * over.
 */
import { existsSync, readFileSync, renameSync } from 'node:fs'

import type {
  Account,
  Change,
  Departure,
  IdToken,
  Payment,
  Subscription,
  TableName,
} from './tables'

/** What an earlier version kept in one JSON file. Parts that nobody had used yet are missing. */
interface OldState {
  readonly accounts?: {
    readonly accounts?: Record<string, Account>
    readonly leaving?: Record<string, Departure>
  }
  readonly identity?: {
    readonly emails?: Record<string, string>
    readonly refreshTokens?: Record<string, string>
    readonly idTokens?: Record<string, IdToken>
  }
  readonly payments?: Record<string, Payment>
  readonly subscriptions?: Record<string, Subscription>
  readonly shoppers?: Record<string, string>
  readonly mediaAccess?: { readonly key: string }
  readonly identityCheck?: { readonly key: string }
}

/** Moves what stands in that file, beside the database, into the database. */
export function takeOverOldState(
  database: string,
  write: (changes: readonly Change[]) => void,
): void {
  // Swaps the last extension: `data/app.sqlite` looks for `data/app.json`.
  const file = database.replace(/\.\w+$/, '.json')
  if (!existsSync(file)) return
  write(readOldState(file))
  // Has to come after `write`: if reading or writing throws, the file keeps its name and the next
  // call tries again with the same keys.
  renameSync(file, `${file}.old`)
}

function readOldState(file: string): readonly Change[] {
  const { accounts, identity, mediaAccess, identityCheck, ...old } = parse(file)
  // A missing part counts as empty and gives no rows. Plain strings become JSON too, so abc is
  // stored with its quotes.
  const rows = (table: TableName, entries: Readonly<Record<string, unknown>> = {}) =>
    Object.entries(entries).map(([key, row]) => ({ table, key, text: JSON.stringify(row) }))
  // The old keys of the accounts are dropped, since the table goes by `identityId`. If two
  // accounts share one, the later wins.
  const viewers = Object.values(accounts?.accounts ?? {})
  // A key that was never made has the text undefined, which in a `Change` means that the row is
  // gone. The filter at the end drops it, so nothing is deleted by mistake.
  return [
    ...rows('accounts', Object.fromEntries(viewers.map((one) => [one.identityId, one]))),
    ...rows('departures', accounts?.leaving),
    ...rows('emails', identity?.emails),
    ...rows('refreshTokens', identity?.refreshTokens),
    ...rows('idTokens', identity?.idTokens),
    ...rows('payments', old.payments),
    ...rows('subscriptions', old.subscriptions),
    ...rows('shoppers', old.shoppers),
    ...rows('keys', { mediaAccess: mediaAccess?.key, identityCheck: identityCheck?.key }),
  ].filter(({ text }) => text !== undefined)
}

function parse(file: string): OldState {
  try {
    return JSON.parse(readFileSync(file, 'utf8')) as OldState
  } catch (error) {
    // Reading and parsing fail alike with the file's name in the message, before anything is
    // written.
    throw new Error(`What viewers did can't be read from ${file}: ${(error as Error).message}`)
  }
}
