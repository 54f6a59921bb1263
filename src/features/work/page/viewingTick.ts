import type { PageContext } from './pageContext'

const EVERY_MS = 5_000

/** Calls after each five seconds in which the video has played; every new start begins them anew. */
export function onViewingTick(
  { app: { clock }, life, video }: Pick<PageContext, 'app' | 'life' | 'video'>,
  run: () => void,
): void {
  let stop = () => {}
  function wait() {
    stop = clock.after(EVERY_MS, () => {
      run()
      wait()
    })
  }
  video.listen((event) => {
    if (event !== 'playing' && event !== 'paused' && event !== 'ended') return
    stop()
    if (event === 'playing') wait()
  })
  life.signal.addEventListener('abort', () => stop())
}
