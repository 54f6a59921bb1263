/** What the files in scripts/bench share. */

// A build puts it into the app's code, which some of them run as it stands.
Object.assign(globalThis, { HAS_DEBUG_TOOLS: false })

/** How much slower than this machine a phone is. */
export const SLOWDOWN = 4

export function median(values: readonly number[]): number {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!
}

/** A line of the table: what the app needs, a plain page beside it, and the goal. */
export function print(what: string, ...numbers: readonly number[]): void {
  console.log(what.padEnd(40), ...numbers.map((value) => value.toFixed(0).padStart(7)))
}

interface Task {
  readonly name: string
  readonly pid: number
  readonly tid: number
  /** Time on the processor, without what other programs took away; in microseconds. */
  readonly tdur?: number
  readonly args: { readonly name?: string }
}

/** In ms, of a trace with the categories 'toplevel' and '__metadata': what held up the page for longest. */
export function longestTask(trace: Buffer): number {
  const { traceEvents: events } = JSON.parse(trace.toString()) as { traceEvents: Task[] }
  const threads = events.filter(({ args }) => args.name === 'CrRendererMain')
  const durations = threads.map(({ pid, tid }) =>
    events.filter((event) => event.pid === pid && event.tid === tid).map(({ tdur = 0 }) => tdur),
  )
  const [page = []] = durations.toSorted((a, b) => b.length - a.length)
  return Math.max(...page) / 1000
}
