import { useLayoutEffect, useRef, type RefObject } from 'react'

import { isMotionReduced } from '../../../core/isMotionReduced'
import type { VideoPlayer } from '../../../platform/video'

/** Where each video was shown last, and in which element. */
const places = new WeakMap<VideoPlayer, { element: Element; picture: DOMRect }>()

/** Begins a little later, when the new view is drawn. */
const FLIGHT: KeyframeAnimationOptions = {
  delay: 50,
  duration: 250,
  easing: 'cubic-bezier(0.2, 0, 0, 1)',
  fill: 'backwards',
}

/**
 * For the element that shows a video, beside others that do: when the picture comes here from one of them,
 * it grows or shrinks out of its old place.
 */
export function usePictureFlight(video: VideoPlayer): RefObject<HTMLDivElement | null> {
  const host = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => {
    const element = host.current!
    const last = places.get(video)
    // By the next frame the page has found its place and been scrolled there.
    const frame = requestAnimationFrame(() => {
      if (last && last.element !== element) fly(element, last.picture, pictureIn(element, video))
    })
    return () => {
      cancelAnimationFrame(frame)
      places.set(video, { element, picture: pictureIn(element, video) })
    }
  }, [video])
  return host
}

function fly(element: Element, from: DOMRect, to: DOMRect) {
  if (!from.height || !to.height || isMotionReduced()) return
  const x = from.x + from.width / 2 - to.x - to.width / 2
  const y = from.y + from.height / 2 - to.y - to.height / 2
  const transform = `translate(${x}px, ${y}px) scale(${from.height / to.height})`
  const flight = element.animate([{ transform }, { transform: 'none' }], FLIGHT)
  // Left to the browser, a flight that begins while the phone is busy is shown twice.
  flight.startTime = document.timeline.currentTime
}

/** The part of the element that the picture fills. */
function pictureIn(element: Element, video: VideoPlayer): DOMRect {
  const { x, y, width, height } = element.getBoundingClientRect()
  const { size = { width, height } } = video.state()
  const scale = Math.min(width / size.width, height / size.height)
  const [w, h] = [size.width * scale, size.height * scale]
  return new DOMRect(x + (width - w) / 2, y + (height - h) / 2, w, h)
}
