export interface JournalEntry {
  readonly at: Date
  /** The port that was asked, such as 'analytics'. */
  readonly port: string
  readonly what: string
  readonly data?: unknown
}

/**
 * What the simulated services of a browser were asked to do. The tools for testers list it,
 * and tests read it to see what would have left the phone.
 */
export interface Journal {
  add(port: string, what: string, data?: unknown): void
  entries(port?: string): readonly JournalEntry[]
}

export function createJournal(limit = 1000): Journal {
  const kept: JournalEntry[] = []
  return {
    add(port, what, data) {
      kept.push({ at: new Date(), port, what, data })
      if (kept.length > limit) kept.shift()
    },
    entries: (port) => (port ? kept.filter((entry) => entry.port === port) : [...kept]),
  }
}
