import type { App } from '../../core/app'

export interface TimeLeft {
  /** All of them, also above a day. */
  readonly hours: number
  readonly minutes: number
  readonly seconds: number
}

/** Rounded down: 59 seconds are 0 minutes. */
export function timeLeft(seconds: number): TimeLeft {
  return {
    hours: Math.floor(seconds / 3600),
    minutes: Math.floor(seconds / 60) % 60,
    seconds: Math.floor(seconds) % 60,
  }
}

/** Never below 0. */
export function secondsUntil(app: App, end: Date): number {
  return Math.max(0, Math.ceil((end.getTime() - app.clock.now().getTime()) / 1000))
}

/**
 * Calls back with the seconds until a moment: at once and then each second, down to a single 0. The returned
 * function stops it earlier. Views use `Countdown`.
 */
export function countDown(
  app: App,
  end: Date,
  onSecond: (secondsLeft: number) => void,
): () => void {
  let stop = () => {}
  function tick() {
    const seconds = secondsUntil(app, end)
    const untilNext = end.getTime() - app.clock.now().getTime() - (seconds - 1) * 1000
    if (seconds > 0) stop = app.clock.after(untilNext, tick)
    onSecond(seconds)
  }
  tick()
  return () => stop()
}
