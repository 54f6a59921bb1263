/*
 * Keeps the latest log records in memory and prints each one as it comes. The level methods and
 * `logRecord` share one `write`, which stamps the time and stores the record before it prints, so
 * a `print` that throws still leaves it in the history.
 */
import type { Clock } from './clock'

export type LogLevel = 'debug' | 'warning' | 'error'

export interface LogRecord {
  readonly at: Date
  readonly level: LogLevel
  /** Groups the lines of one source in the log viewer, such as 'graphql-request'. */
  readonly kind?: string
  readonly message: string
  readonly error?: unknown
}

export interface Logger {
  debug(message: string): void
  warning(message: string, error?: unknown): void
  error(message: string, error?: unknown): void
  logRecord(record: Omit<LogRecord, 'at'>): void
  history(): readonly LogRecord[]
}

const HISTORY = 1000

export function createLogger(
  clock: Clock,
  print: (record: LogRecord) => void = printToConsole,
): Logger {
  const records: LogRecord[] = []
  const write = (entry: Omit<LogRecord, 'at'>) => {
    const record = { at: clock.now(), ...entry }
    records.push(record)
    // The 1001st record pushes out the oldest, so memory stays bounded and the order holds.
    if (records.length > HISTORY) records.shift()
    print(record)
  }
  return {
    debug: (message) => write({ level: 'debug', message }),
    warning: (message, error) => write({ level: 'warning', message, error }),
    error: (message, error) => write({ level: 'error', message, error }),
    logRecord: write,
    // A copy, so that later writes don't change a list somebody already holds.
    history: () => [...records],
  }
}

function printToConsole({ at, level, message, error }: LogRecord) {
  const line = `${at.toTimeString().slice(0, 8)} ${message}`
  // Passing the error on regardless would print `undefined` after each plain message.
  const details = error === undefined ? [] : [error]
  if (level === 'error') console.error(line, ...details)
  else if (level === 'warning') console.warn(line, ...details)
  // oxlint-disable-next-line no-console -- this is the one place that prints
  else console.debug(line, ...details)
}
