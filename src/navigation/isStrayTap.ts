/** Of two quick taps, the second comes up to half a second after the first. */
const QUICK_MS = 500
/** In pixels: quick taps that lie further apart are meant for two things, such as two short names of tabs. */
const PLACE = 24
/** Whoever still taps on by then has seen what is there now. */
const NOTICED_MS = 700

/** A finger that came down. Times are those of events, in milliseconds. */
export interface Press {
  readonly x: number
  readonly y: number
  readonly at: number
  /** When the first of the quick taps in this place came; a single one is its own first. */
  readonly firstAt: number
}

export const noPress: Press = { x: 0, y: 0, at: -Infinity, firstAt: -Infinity }

export function nextPress(last: Press, { x, y, at }: Omit<Press, 'firstAt'>): Press {
  const isRepeat = at - last.at < QUICK_MS && Math.hypot(x - last.x, y - last.y) < PLACE
  return { x, y, at, firstAt: isRepeat ? last.firstAt : at }
}

/**
 * Whether a tap was meant for what was there before. Quick taps in one place are all meant for what the first
 * one found. `newUntil` is the moment from which a finger can be meant for what is there now.
 */
export function isStrayTap({ at, firstAt }: Press, newUntil: number): boolean {
  return at < newUntil || (firstAt < newUntil && at < newUntil + NOTICED_MS)
}
