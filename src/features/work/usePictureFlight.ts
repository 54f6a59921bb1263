import { useLayoutEffect, useRef, type RefObject } from 'react'

import type { VideoPlayer } from '../../platform/video'

/** Where each video was shown last, and in which element. */
const places = new WeakMap<VideoPlayer, { element: Element; picture: DOMRect }>()

const FLIGHT = { duration: 250, easing: 'cubic-bezier(0.2, 0, 0, 1)' }

/**
 * For the element that shows a video, beside others that do: when the picture comes here from one of them,
 * it grows or shrinks out of its old place.
 */
export function usePictureFlight(video: VideoPlayer): RefObject<HTMLDivElement | null> {
  const host = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => {
    const element = host.current!
    const last = places.get(video)
    if (last && last.element !== element && !matchMedia('(prefers-reduced-motion)').matches) {
      const from = last.picture
      const to = pictureIn(element, video)
      const x = from.x + from.width / 2 - to.x - to.width / 2
      const y = from.y + from.height / 2 - to.y - to.height / 2
      const transform = `translate(${x}px, ${y}px) scale(${from.height / to.height})`
      element.animate([{ transform }, { transform: 'none' }], FLIGHT)
    }
    return () => void places.set(video, { element, picture: pictureIn(element, video) })
  }, [video])
  return host
}

/** The part of the element that the picture fills. */
function pictureIn(element: Element, video: VideoPlayer): DOMRect {
  const { x, y, width, height } = element.getBoundingClientRect()
  const { size = { width, height } } = video.state()
  const scale = Math.min(width / size.width, height / size.height)
  const [w, h] = [size.width * scale, size.height * scale]
  return new DOMRect(x + (width - w) / 2, y + (height - h) / 2, w, h)
}
