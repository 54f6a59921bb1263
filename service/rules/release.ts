import type { Backend } from '../domain'
import { day, hour } from '../durations'

/** By so much clocks in Tokyo are ahead of UTC. */
export const tokyoMs = 9 * hour

/** The day in Tokyo, where all that counts by days begins anew at midnight. */
export const tokyoDay = (time: Date): number => Math.floor((time.getTime() + tokyoMs) / day)

export const tokyoYear = (time: Date): number => new Date(time.getTime() + tokyoMs).getUTCFullYear()

/**
 * The catalogue counts from today, so that it never grows old. Whoever moves the service's clock
 * ahead leaves that day behind, and sees what was to come.
 */
export function releaseOf({ now, panel }: Backend, { releasedDaysAgo }: Releasable): Date {
  const today = tokyoDay(new Date(now().getTime() - panel.controls.clockAheadHours * hour))
  return new Date((today - releasedDaysAgo) * day - tokyoMs)
}

export const isReleased = (backend: Backend, item: Releasable): boolean =>
  releaseOf(backend, item) <= backend.now()

export const daysSinceRelease = (backend: Backend, item: Releasable): number =>
  Math.floor((backend.now().getTime() - releaseOf(backend, item).getTime()) / day)

interface Releasable {
  readonly releasedDaysAgo: number
}
