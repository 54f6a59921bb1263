import type { PageContext } from './pageContext'

const EVERY_MS = 5_000

/** Calls after each five seconds in which the video has played; every new start begins them anew. */
export function onViewingTick(
  { app: { clock }, video }: Pick<PageContext, 'app' | 'video'>,
  run: () => void,
): void {
  let stop = () => {}
  function wait() {
    stop = clock.after(EVERY_MS, () => {
      // A failure has stopped it, or its page is closed.
      if (!video.state().isPlaying) return
      run()
      wait()
    })
  }
  video.listen((event) => {
    if (event !== 'playing' && event !== 'paused' && event !== 'ended') return
    stop()
    if (event === 'playing') wait()
  })
}
