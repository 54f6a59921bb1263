import type { Backend } from '../domain'

const hourMs = 60 * 60 * 1000
const dayMs = 24 * hourMs
const tokyoMs = 9 * hourMs

/** The day in Tokyo, where all that counts by days begins anew at midnight. */
export const tokyoDay = (time: Date): number => Math.floor((time.getTime() + tokyoMs) / dayMs)

/**
 * The catalogue counts from today, so that it never grows old. Whoever moves the service's clock
 * ahead leaves that day behind, and sees what was to come.
 */
export function releaseOf({ now, panel }: Backend, { releasedDaysAgo }: Releasable): Date {
  const today = tokyoDay(new Date(now().getTime() - panel.controls.clockAheadHours * hourMs))
  return new Date((today - releasedDaysAgo) * dayMs - tokyoMs)
}

export const isReleased = (backend: Backend, item: Releasable): boolean =>
  releaseOf(backend, item) <= backend.now()

export const daysSinceRelease = (backend: Backend, item: Releasable): number =>
  Math.floor((backend.now().getTime() - releaseOf(backend, item).getTime()) / dayMs)

interface Releasable {
  readonly releasedDaysAgo: number
}
