export interface Clock {
  now(): Date
  /** Runs a function once after a while; the returned function cancels it. */
  after(milliseconds: number, run: () => void): () => void
}

export const systemClock: Clock = {
  now: () => new Date(),
  after(milliseconds, run) {
    const timer = setTimeout(run, milliseconds)
    return () => clearTimeout(timer)
  },
}

export const HOUR_MS = 60 * 60 * 1000
export const DAY_MS = 24 * HOUR_MS

export function sleep(clock: Clock, milliseconds: number): Promise<void> {
  return new Promise((resolve) => {
    clock.after(milliseconds, resolve)
  })
}

/** Timers stand still while the phone sleeps: so much later a moment that passed then is noticed. */
const LONGEST_WAIT_MS = 10_000

/** Runs a function once a moment has come, however far away it is; the returned function cancels it. */
export function atMoment(clock: Clock, moment: Date, run: () => void): () => void {
  let cancel = () => {}
  function wait() {
    const left = Math.max(0, moment.getTime() - clock.now().getTime())
    cancel = clock.after(Math.min(left, LONGEST_WAIT_MS), () =>
      clock.now() < moment ? wait() : run(),
    )
  }
  wait()
  return () => cancel()
}
