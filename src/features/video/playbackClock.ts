/** 75 seconds are 1:15. Hours don't show. */
export function formatPlaybackClock(seconds: number): string {
  const whole = Math.floor(seconds)
  return `${Math.floor(whole / 60) % 60}:${String(whole % 60).padStart(2, '0')}`
}
