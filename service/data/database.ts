import { closeSync, existsSync, fsyncSync, mkdirSync, openSync, renameSync, rmSync } from 'node:fs'
import { dirname } from 'node:path'

import { DatabaseSync, type DatabaseSyncInstance } from '@photostructure/sqlite'

import { hour } from '../durations'
import { type Change, type TableName, tableNames } from './tables'

/** Rows of JSON in SQLite. */
export interface Database {
  /** The oldest first. */
  read(table: TableName): readonly { readonly key: string; readonly text: string }[]
  /** All of it or, when this throws, nothing. What it has written survives a loss of power. */
  write(changes: readonly Change[]): void
  close(): void
}

/**
 * Without a file, the database is one in memory. One that is damaged is not opened: every phone whose
 * account is missing would sign out for good.
 */
export function openDatabase(file: string | undefined): Database {
  if (!file) return databaseOf(createTables(new DatabaseSync(':memory:')))
  const connection = createTables(openFile(file))
  const database = databaseOf(connection)
  keepCopy(connection, file)
  const copying = setInterval(() => keepCopy(connection, file), hour).unref()
  return {
    ...database,
    close() {
      clearInterval(copying)
      database.close()
    },
  }
}

function databaseOf(connection: DatabaseSyncInstance): Database {
  const prepare = (sql: (table: TableName) => string) =>
    Object.fromEntries(tableNames.map((name) => [name, connection.prepare(sql(name))]))
  const upserts = prepare(
    (table) =>
      `insert into ${table} (key, text) values (?, ?) on conflict (key) do update set text = excluded.text`,
  )
  const deletions = prepare((table) => `delete from ${table} where key = ?`)
  return {
    read: (table) =>
      connection.prepare(`select key, text from ${table} order by id`).all() as {
        key: string
        text: string
      }[],
    write(changes) {
      connection.exec('begin')
      try {
        for (const { table, key, text } of changes)
          if (text === undefined) deletions[table]!.run(key)
          else upserts[table]!.run(key, text)
        connection.exec('commit')
      } catch (error) {
        if (connection.isTransaction) connection.exec('rollback')
        throw error
      }
    },
    close() {
      try {
        // Statements hold the file until they are collected. It gets what the log still has, and is let go.
        connection.exec('pragma journal_mode = delete')
        connection.exec('pragma locking_mode = normal')
        connection.exec('select 1 from accounts')
      } catch (error) {
        console.error(`The log stays beside the database: ${(error as Error).message}`)
      }
      connection.close()
    },
  }
}

function createTables(connection: DatabaseSyncInstance): DatabaseSyncInstance {
  for (const table of tableNames)
    connection.exec(
      `create table if not exists ${table} (id integer primary key, key text unique not null, text text not null)`,
    )
  return connection
}

const copyOf = (file: string) => `${file}.copy`

function openFile(file: string): DatabaseSyncInstance {
  if (!existsSync(file)) {
    if (existsSync(copyOf(file))) throw unreadable(file, 'it is missing')
    createFile(file)
  }
  const connection = new DatabaseSync(file)
  try {
    // Whoever else wrote to the file would not be seen in memory.
    connection.exec('pragma locking_mode = exclusive')
    check(connection)
    connection.exec('pragma journal_mode = wal')
    connection.exec('pragma synchronous = full')
    connection.exec('pragma fullfsync = on')
  } catch (error) {
    connection.close()
    const { message, errcode } = error as Error & { errcode?: number }
    // A full disk, or another service that has the file open, is no reason to give it up.
    if (errcode && !damages.includes(errcode & 0xff))
      throw new Error(`${file} can't be opened: ${message}.`)
    throw unreadable(file, message)
  }
  return connection
}

/** SQLite's codes for a missing table, a damaged file and one of another kind. */
const damages = [1, 11, 26]

/** SQLite opens a file that was cut off without a word, and an empty one as a new database. */
function check(connection: DatabaseSyncInstance) {
  const [{ quick_check: result }] = connection.prepare('pragma quick_check').all() as [
    { quick_check: string },
  ]
  if (result !== 'ok') throw new Error(result)
  const existing = connection
    .prepare("select name from sqlite_schema where type = 'table'")
    .all() as { name: string }[]
  // An empty file lacks the accounts, an older one perhaps other tables.
  for (const table of new Set(['accounts', ...existing.map(({ name }) => name)]))
    if (connection.prepare(`select 1 from ${table} where not json_valid(text)`).get())
      throw new Error(`${table} are no longer what was written`)
}

function unreadable(file: string, why: string) {
  const copy = copyOf(file)
  const way = existsSync(copy)
    ? `The last good copy is ${copy}. To go on with it, delete ${file} and ${file}-wal and give the copy the name ${file}; who signed up since then has to begin anew.`
    : 'There is no copy of it.'
  return new Error(`What viewers did can't be read from ${file}: ${why}. ${way}`)
}

/** The file appears under its name when it has its tables: an empty one is damaged. */
function createFile(file: string) {
  mkdirSync(dirname(file), { recursive: true })
  const next = createEmpty(`${file}.next`)
  createTables(new DatabaseSync(next)).close()
  renameSync(next, file)
}

function keepCopy(connection: DatabaseSyncInstance, file: string) {
  const next = `${file}.copy.next`
  try {
    check(connection)
    connection.prepare('vacuum into ?').run(createEmpty(next))
    const handle = openSync(next, 'r+')
    fsyncSync(handle)
    closeSync(handle)
    renameSync(next, copyOf(file))
  } catch (error) {
    rmSync(next, { force: true })
    console.error(`${file} could not be copied: ${(error as Error).message}`)
  }
}

/** Only its owner may read what viewers did. */
function createEmpty(file: string): string {
  rmSync(file, { force: true })
  closeSync(openSync(file, 'wx', 0o600))
  return file
}
