import type { PointerEvent } from 'react'

import { isMotionReduced } from '../../core/isMotionReduced'

/** A hand is never quite still while it clicks. */
const SLACK = 5
/** For so long a row that is thrown goes on at its speed. */
const GLIDE_MS = 250

/**
 * Lets a mouse drag what a finger scrolls sideways: `<ul onPointerDown={dragByMouse}>`. A button on which
 * the drag ends is not pressed.
 */
export function dragByMouse(event: PointerEvent<HTMLElement>): void {
  if (event.pointerType !== 'mouse' || event.button !== 0) return
  const row = event.currentTarget
  const start = { x: event.clientX, left: row.scrollLeft }
  let last = { x: event.clientX, at: event.timeStamp }
  let speed = 0
  let isDragged = false
  const end = new AbortController()
  const { signal } = end

  function move({ clientX: x, timeStamp: at, buttons }: globalThis.PointerEvent) {
    // The button was let go outside of the window.
    if (buttons === 0) return end.abort()
    isDragged ||= Math.abs(x - start.x) > SLACK
    if (!isDragged) return
    row.scrollTo({ left: start.left - (x - start.x), behavior: 'instant' })
    speed = (x - last.x) / Math.max(at - last.at, 1)
    last = { x, at }
  }

  function release({ timeStamp }: globalThis.PointerEvent) {
    end.abort()
    if (!isDragged) return
    const press = (event: Event) => event.stopPropagation()
    window.addEventListener('click', press, { capture: true, once: true })
    setTimeout(() => window.removeEventListener('click', press, { capture: true }))
    if (timeStamp - last.at < 50 && !isMotionReduced())
      row.scrollBy({ left: -speed * GLIDE_MS, behavior: 'smooth' })
  }

  window.addEventListener('pointermove', move, { signal })
  window.addEventListener('pointerup', release, { signal })
  window.addEventListener('pointercancel', () => end.abort(), { signal })
}
