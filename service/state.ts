import {
  closeSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  writeFileSync,
} from 'node:fs'
import { dirname } from 'node:path'

/** What the service remembers: plain data, kept in one file when it has one. */
export interface State {
  /**
   * The data of one domain. Change it in place: every change is kept.
   *
   *     const counts = state.part('counts', () => ({ visits: 0 }))
   *     counts.visits++
   */
  part<T extends object>(name: string, initial: () => T): T
  /** Says that something may have changed; the file follows shortly after. */
  touch(): void
  /**
   * Writes what is not yet in the file, and throws when that fails. Call it before an answer that
   * confirms coins, tickets or plans: nobody may lose those with the process.
   */
  save(): void
}

/**
 * What was stored, with the initial value under it: a file from before a new field still works.
 *
 *     return (parts[name] = overInitial(parts[name], initial()))
 */
export function overInitial<T extends object>(stored: unknown, initial: T): T {
  const isUsable =
    typeof stored === 'object' &&
    stored !== null &&
    Array.isArray(stored) === Array.isArray(initial)
  if (!isUsable) return initial
  for (const [key, value] of Object.entries(initial))
    if ((stored as Record<string, unknown>)[key] == null) Object.assign(stored, { [key]: value })
  return stored as T
}

const writeDelayMs = 50

export function openState(file: string | undefined): State {
  const data = file ? read(file) : {}
  let written = file ? JSON.stringify(data) : ''
  let timer: NodeJS.Timeout | undefined

  function write() {
    clearTimeout(timer)
    timer = undefined
    if (!file) return
    const text = JSON.stringify(data)
    if (text === written) return
    replaceFile(file, text)
    written = text
  }

  function writeLater() {
    try {
      write()
    } catch (error) {
      console.error('What viewers did could not be saved.', error)
    }
  }

  return {
    part<T extends object>(name: string, initial: () => T) {
      const part = overInitial(data[name], initial())
      data[name] = part
      return part
    },
    touch() {
      if (file) timer ??= setTimeout(writeLater, writeDelayMs)
    },
    save: write,
  }
}

function read(file: string): Record<string, object> {
  let text: string
  try {
    text = readFileSync(file, 'utf8')
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return {}
    throw error
  }
  try {
    const data: unknown = JSON.parse(text)
    if (typeof data === 'object' && data !== null && !Array.isArray(data))
      return data as Record<string, object>
  } catch {
    // Falls through to the same end as any other content that is no state.
  }
  const aside = `${file}.unreadable`
  renameSync(file, aside)
  console.warn(`The state file could not be read and was set aside as ${aside}.`)
  return {}
}

/** A reader finds the old content or the new one, never a part of it. */
function replaceFile(file: string, text: string) {
  mkdirSync(dirname(file), { recursive: true })
  const next = `${file}.next`
  const handle = openSync(next, 'w', 0o600)
  try {
    writeFileSync(handle, text)
    fsyncSync(handle)
  } finally {
    closeSync(handle)
  }
  renameSync(next, file)
}
