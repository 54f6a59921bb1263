/** For an episode, the next one and the feed's clips. */
const KEPT = 6

const touched: HTMLVideoElement[] = []

/**
 * WebKit plays sound only in an element that was loaded or started by a touch. A work starts moments after
 * its touch, and the next episode without any: so each touch gets some elements ready for later.
 */
export function prepareVideosByTouch(): void {
  const prepare = () => {
    while (touched.length < KEPT) {
      const video = document.createElement('video')
      video.load()
      touched.push(video)
    }
  }
  globalThis.addEventListener?.('click', prepare, { capture: true })
}

export const takeVideo = (): HTMLVideoElement => touched.pop() ?? document.createElement('video')
