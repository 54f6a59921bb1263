import type { VideoPlayer } from '../../platform/video'

/** Keeps a video still, also one that is only about to begin. The result tells whether it played. */
export function holdVideo(video: VideoPlayer): () => boolean {
  let wasPlaying = false
  const rest = () => {
    if (!video.state().isPlaying) return
    wasPlaying = true
    video.pause()
  }
  rest()
  const stop = video.listen(rest)
  return () => {
    stop()
    return wasPlaying
  }
}
