import { AsyncLocalStorage } from 'node:async_hooks'

import { openDatabase } from './database'
import { type Rows, type TableName, tableNames } from './tables'

/** The rows of one kind. What a call gets from here it may change in place: every change is kept. */
export interface Table<T> {
  get(key: string): T | undefined
  /** Those that pass the test, oldest first. The test itself only looks at them. */
  where(test: (row: T, key: string) => boolean): (readonly [key: string, row: T])[]
  set(key: string, row: T): void
  delete(key: string): void
}

/**
 * What the service remembers. All calls work on the same rows in memory, so whoever changes several that
 * belong together does it in one breath, without an `await`.
 *
 *     const payment = data.payments.get(transactionId)
 *     if (payment) payment.state = 'credited'
 */
export type Data = { readonly [Name in TableName]: Table<Rows[Name]> } & {
  /**
   * Does what a request asks for; tables are open to nobody else. What it changed is on the disk before
   * this resolves. When it throws, or the disk fails, nothing of it has ever been, but for what it changed
   * before an `await` in which another request ended.
   */
  during<T>(request: () => Promise<T>): Promise<T>
  close(): void
}

interface Entry {
  readonly table: TableName
  readonly key: string
  /** Undefined once it is deleted. */
  row: unknown
  /** The row as it is in the database. */
  stored: string | undefined
}

interface Call {
  readonly asked: Set<Entry>
  /** Why it can't be answered any more. */
  failure?: unknown
}

/** Keeps the data in this file; without one, in memory only. */
export function openData(file?: string): Data {
  const database = openDatabase(file)
  const tables = Object.fromEntries(
    tableNames.map((table) => {
      const rows = database.read(table).map((row) => entryOf(table, row.key, row.text))
      return [table, new Map(rows.map((entry) => [entry.key, entry]))]
    }),
  ) as Record<TableName, Map<string, Entry>>

  const current = new AsyncLocalStorage<Call>()
  const underWay = new Set<Call>()

  function ask(entry: Entry): unknown {
    const call = current.getStore()
    if (!call) throw new Error('Only a call can ask for data.')
    if (call.failure) throw call.failure
    call.asked.add(entry)
    return entry.row
  }

  function tableOf<T>(table: TableName): Table<T> {
    const entries = tables[table]
    return {
      get(key) {
        const entry = entries.get(key)
        return entry && (ask(entry) as T)
      },
      where(test) {
        const found: (readonly [string, T])[] = []
        for (const entry of entries.values())
          if (entry.row !== undefined && test(entry.row as T, entry.key))
            found.push([entry.key, ask(entry) as T])
        return found
      },
      set(key, row) {
        const entry = entries.get(key) ?? entryOf(table, key, undefined)
        ask(entry)
        entry.row = row
        entries.set(key, entry)
      },
      delete(key) {
        const entry = entries.get(key)
        if (!entry) return
        ask(entry)
        entry.row = undefined
      },
    }
  }

  /** With their new texts. Calls that are not at their end count, too: their rows belong together. */
  function changes(): Map<Entry, string | undefined> {
    const asked = new Set([...underWay].flatMap((call) => [...call.asked]))
    return new Map(
      [...asked]
        .map((entry) => [entry, JSON.stringify(entry.row)] as const)
        .filter(([entry, text]) => text !== entry.stored),
    )
  }

  function write() {
    const changed = changes()
    if (changed.size === 0) return
    try {
      database.write([...changed].map(([{ table, key }, text]) => ({ table, key, text })))
    } catch (error) {
      for (const call of underWay) undo(call, error)
      return
    }
    for (const [entry, text] of changed) {
      entry.stored = text
      if (text === undefined) tables[entry.table].delete(entry.key)
    }
  }

  /** Puts back what is stored. Whoever has relied on anything else fails, too, with all that they did. */
  function undo({ asked }: Call, cause: unknown) {
    for (const entry of asked) {
      const { table, key, row, stored } = entry
      if (JSON.stringify(row) === stored) continue
      if (stored === undefined) tables[table].delete(key)
      else tables[table].set(key, entryOf(table, key, stored))
      for (const call of underWay)
        if (call.asked.delete(entry)) {
          call.failure = cause
          undo(call, cause)
        }
    }
  }

  let nextWrite: Promise<void> | undefined
  const gather = file ? setImmediate : queueMicrotask

  /** One write serves all calls that end in the same turn: a disk takes as long for one as for all. */
  function written(): Promise<void> {
    nextWrite ??= new Promise((resolve) => {
      gather(() => {
        nextWrite = undefined
        write()
        resolve()
      })
    })
    return nextWrite
  }

  return {
    ...(Object.fromEntries(tableNames.map((name) => [name, tableOf(name)])) as unknown as Data),
    async during(request) {
      const call: Call = { asked: new Set() }
      underWay.add(call)
      try {
        const answer = await current.run(call, request)
        if (call.asked.size > 0 && !call.failure) await written()
        if (call.failure) throw call.failure
        return answer
      } catch (error) {
        undo(call, error)
        throw error
      } finally {
        underWay.delete(call)
      }
    },
    close() {
      write()
      database.close()
    },
  }
}

const entryOf = (table: TableName, key: string, stored: string | undefined): Entry => ({
  table,
  key,
  row: stored === undefined ? undefined : JSON.parse(stored),
  stored,
})
