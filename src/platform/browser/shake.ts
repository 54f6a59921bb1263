/** In m/s², without gravity: more than a step or a phone that is put down. */
const STRENGTH = 15
const STROKES = 3
const WITHIN_MS = 1_000
/** One stroke is felt several times. */
const STROKE_MS = 100

export function onShake(listener: () => void): () => void {
  let strokes: number[] = []
  function feel({ acceleration, timeStamp }: DeviceMotionEvent) {
    const { x, y, z } = acceleration ?? {}
    if (Math.hypot(x ?? 0, y ?? 0, z ?? 0) < STRENGTH) return
    if (timeStamp - (strokes.at(-1) ?? -Infinity) < STROKE_MS) return
    strokes = [...strokes.filter((at) => timeStamp - at < WITHIN_MS), timeStamp]
    if (strokes.length < STROKES) return
    strokes = []
    listener()
  }
  globalThis.addEventListener?.('devicemotion', feel)
  return () => globalThis.removeEventListener?.('devicemotion', feel)
}
