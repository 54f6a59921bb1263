import { useLayoutEffect, useRef } from 'react'

import type { VideoPlayer } from '../../platform/video'

/** Shows a player's picture, which moves here from wherever it was shown last. */
export function VideoSurface({ video, className }: { video: VideoPlayer; className?: string }) {
  const host = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => video.place(host.current!), [video])
  return <div ref={host} className={className} />
}
