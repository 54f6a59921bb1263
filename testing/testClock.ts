import type { Clock } from '../src/core/clock'

export interface TestClock extends Clock {
  /** Moves time on and runs what falls due, each at its own moment. */
  advance(milliseconds: number): Promise<void>
}

export function createTestClock(start = new Date('2026-06-01T03:00:00Z')): TestClock {
  let now = start.getTime()
  let waiting: { at: number; run: () => void }[] = []
  return {
    now: () => new Date(now),
    after(milliseconds, run) {
      const timer = { at: now + milliseconds, run }
      waiting.push(timer)
      return () => {
        waiting = waiting.filter((other) => other !== timer)
      }
    },
    async advance(milliseconds) {
      const end = now + milliseconds
      for (;;) {
        await settle()
        const [next] = waiting.filter(({ at }) => at <= end).sort((a, b) => a.at - b.at)
        if (!next) break
        waiting = waiting.filter((other) => other !== next)
        now = Math.max(now, next.at)
        next.run()
      }
      now = end
      await settle()
    },
  }
}

let openRequests = 0

/** `settle` waits for what is counted here. */
export async function countRequest<T>(request: Promise<T>): Promise<T> {
  openRequests++
  try {
    return await request
  } finally {
    openRequests--
  }
}

/** Lets all promises run that are due, until no request is open and none follows. */
export async function settle(): Promise<void> {
  for (let quietTurns = 0; quietTurns < 10; quietTurns = openRequests > 0 ? 0 : quietTurns + 1)
    await new Promise((resolve) => setImmediate(resolve))
}
