const STEP = 5

/**
 * For one visit of a clip: called with each per cent that is reached, it gives the milestones that were
 * passed since the last call. A clip that begins anew has been seen to its end.
 */
export function createMilestones(): (percent: number) => readonly number[] {
  let next = 0
  let last = 0
  return (percent) => {
    const hasLooped = last > 95 && percent <= 10
    const reached = hasLooped ? 100 : percent
    last = percent
    const passed: number[] = []
    for (; next <= reached; next += STEP) passed.push(next)
    return passed
  }
}
