import { useCallback, useSyncExternalStore } from 'react'

import type { VideoPlayer, VideoState } from '../../platform/video'

/**
 * One thing that a player tells of itself; the component is drawn again when that changes only:
 *
 *     const isPlaying = useVideoState(video, (state) => state.isPlaying)
 */
export function useVideoState<T extends string | number | boolean | undefined>(
  video: VideoPlayer,
  select: (state: VideoState) => T,
): T {
  const listen = useCallback((onChange: () => void) => video.listen(onChange), [video])
  return useSyncExternalStore(listen, () => select(video.state()))
}
