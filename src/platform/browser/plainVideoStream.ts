import type { VideoError } from '../video'
import type { VideoStream } from './videoStream'

export const browserPlaysHls = (): boolean =>
  document.createElement('video').canPlayType('application/vnd.apple.mpegurl') !== ''

/** Leaves a stream to the browser: there is no code to run before the first picture. */
export function createPlainVideoStream(
  video: HTMLVideoElement,
  _captionLayer: HTMLElement,
  onError: (error: VideoError) => void,
): VideoStream {
  /** Each load and unload ends what an earlier one still waits for. */
  let leave = () => {}

  function unload() {
    leave()
    video.removeAttribute('src')
    video.load()
  }

  return {
    load({ url, start = 0 }) {
      leave()
      video.src = url
      video.currentTime = start
      return new Promise((resolve) => {
        const left = new AbortController()
        const { signal } = left
        leave = () => {
          left.abort()
          resolve(false)
        }
        // An iPhone fetches no more than this before `play()`.
        video.addEventListener('loadedmetadata', () => resolve(true), { signal })
        video.addEventListener(
          'error',
          () => {
            resolve(false)
            onError({
              exception: `Browser error ${video.error?.code}`,
              errorCode: 1000,
              errorCodeName: 'UNSPECIFIED',
            })
          },
          { signal },
        )
      })
    },
    unload,
    // The browser decides on all of it.
    variants: () => ({}),
    setBufferAhead() {},
    setMaximumHeight() {},
    async showCaptions() {},
    dispose: unload,
  }
}
