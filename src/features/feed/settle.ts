/** A spring that comes to rest without swinging: its two ways to do so, in 1/s. */
const SLOW = -45.5
const FAST = -158.1
/** Of a page: less than a pixel. */
const AT_REST = 0.001

/**
 * How far from its target a pulled page is in each frame until it rests there. Distances are in pages, the
 * velocity in pages a second.
 */
export function settle(distance: number, velocity: number, frameMs = 16): readonly number[] {
  const slow = (velocity - FAST * distance) / (SLOW - FAST)
  const fast = distance - slow
  const frames: number[] = []
  for (let at = distance, time = 0; Math.abs(at) > AT_REST || time === 0;) {
    frames.push(at)
    time += frameMs / 1000
    at = slow * Math.exp(SLOW * time) + fast * Math.exp(FAST * time)
  }
  return [...frames, 0]
}
