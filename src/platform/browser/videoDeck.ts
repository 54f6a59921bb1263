import {
  isVideoConnectionLost,
  type VideoCaptions,
  type VideoError,
  type VideoEvent,
  type VideoOptions,
  type VideoSource,
  type VideoState,
  type VideoVariants,
} from '../video'
import { browserPlaysHls, createPlainVideoStream } from './plainVideoStream'
import { takeVideo } from './touchedVideos'
import { createVideoStream } from './videoStream'

export interface DeckSettings {
  readonly speed: number
  readonly isMuted: boolean
  readonly maximumHeight?: number
  /** The connection doesn't change the quality. */
  readonly isSteady?: boolean
}

/** One `<video>` with its captions: it shows one source after the other. */
export interface Deck {
  readonly element: HTMLElement
  source(): VideoSource | undefined
  state(): VideoState
  position(): number
  /** Whether it lacks what it is to show soon. */
  isAwaited(): boolean
  variants(): VideoVariants
  load(source: VideoSource): void
  unload(): void
  play(): void
  pause(): void
  seek(seconds: number): void
  set(settings: DeckSettings): void
  showCaptions(captions: VideoCaptions | null): Promise<void>
  dispose(): void
}

/** Seconds to load ahead while the video stands still: a picture and a quick start. */
const idleBuffer = 4

const fill = { position: 'absolute', inset: '0', width: '100%', height: '100%' }
const captionLook = {
  display: 'grid',
  left: 'calc(50% - var(--captions-width, 100%) / 2)',
  width: 'var(--captions-width, 100%)',
  padding: '5% var(--captions-side, 5%) var(--captions-bottom, 5%)',
  color: 'white',
  fontSize: 'clamp(0.875rem, 4.5cqmin, 1.5rem)',
  pointerEvents: 'none',
  textWrap: 'balance',
}

export function createDeck(
  { loop = false, bufferAhead = 25, isPreview = false }: VideoOptions,
  tell: (event: VideoEvent) => void,
): Deck {
  const element = document.createElement('div')
  const video = takeVideo()
  const captionLayer = document.createElement('div')
  Object.assign(element.style, fill, { containerType: 'size' })
  Object.assign(video.style, fill, { objectFit: 'var(--video-fit, contain)' })
  Object.assign(captionLayer.style, fill, captionLook)
  Object.assign(video, { playsInline: true, loop, tabIndex: -1 })
  element.append(video, captionLayer)

  let source: VideoSource | undefined
  let position = 0
  let isLoaded = false
  let hasFrame = false
  let isPlaying = false
  let isMoving = false
  let hasEnded = false
  /** It comes after the one under way: who drags would see no picture if each cut off the last. */
  let waitingSeek: number | undefined
  let error: VideoError | undefined

  const createStream = isPreview && browserPlaysHls() ? createPlainVideoStream : createVideoStream
  const stream = createStream(video, captionLayer, (found) => {
    error = found
    if (found && !isVideoConnectionLost(found)) stop('error')
    else tell(found ? 'error' : 'changed')
  })

  function on(events: string, react: () => void) {
    for (const event of events.split(' '))
      // Events of a source that was left may still be on their way.
      video.addEventListener(event, () => isLoaded && react())
  }
  // The first may come before the stream stands ready, and none then follows it.
  on('loadeddata canplay', showFrame)
  on('timeupdate', () => {
    if (waitingSeek === undefined) position = video.currentTime
    tell('progress')
  })
  on('seeked', () => {
    if (waitingSeek !== undefined) video.currentTime = waitingSeek
    waitingSeek = undefined
    tell('changed')
  })
  on('playing', () => {
    // The video may have been stopped since.
    if (!isPlaying) return
    const event = isMoving ? 'changed' : 'playing'
    isMoving = true
    tell(event)
  })
  on('play', () => {
    // Perhaps by a key of the headphones, or the button of the small window.
    if (!video.paused) play()
  })
  on('pause', () => {
    // Not by `pause()`: a call came in, or the headphones were pulled out.
    if (isPlaying && video.paused && !video.ended) stop('paused')
  })
  on('ended', () => {
    if (!hasEnded) end()
  })
  on('waiting canplay resize durationchange', () => tell('changed'))
  on('enterpictureinpicture leavepictureinpicture', () => tell('changed'))

  function showFrame() {
    if (hasFrame) return
    hasFrame = true
    tell('firstFrame')
  }

  function play() {
    if (isPlaying) return
    if (hasEnded) seek(0)
    isPlaying = true
    stream.setBufferAhead(bufferAhead)
    if (isLoaded) void start()
    tell('changed')
  }

  function stop(event: VideoEvent) {
    isPlaying = isMoving = false
    video.pause()
    tell(event)
  }

  function end() {
    hasEnded = true
    stop('ended')
  }

  function seek(seconds: number) {
    const { duration } = video
    const isEnd = isLoaded && seconds >= duration
    position = isEnd ? duration : Math.max(0, seconds)
    hasEnded = false
    waitingSeek = video.seeking && secondsAhead(video) > 0 ? position : undefined
    if (isLoaded && waitingSeek === undefined) video.currentTime = position
    // A browser tells of the end only while it plays.
    if (isEnd && !loop) end()
    else tell('progress')
  }

  function leave(next?: VideoSource) {
    source = next
    waitingSeek = undefined
    isLoaded = hasFrame = isPlaying = isMoving = hasEnded = false
    error = undefined
    video.pause()
  }

  async function start() {
    try {
      await video.play()
    } catch (reason) {
      if ((reason as Error).name === 'NotAllowedError' && isPlaying) stop('soundRefused')
    }
  }

  return {
    element,
    source: () => source,
    variants: stream.variants,
    state() {
      const { videoWidth: width, videoHeight: height, duration, readyState } = video
      return {
        position,
        duration: isLoaded && duration > 0 ? duration : undefined,
        size: isLoaded && width > 0 ? { width, height } : undefined,
        hasFrame,
        isPlaying,
        isBuffering: isPlaying && readyState < video.HAVE_FUTURE_DATA,
        isInPictureInPicture: document.pictureInPictureElement === video,
        error,
      }
    },
    position: () => (isLoaded && waitingSeek === undefined ? video.currentTime : position),
    isAwaited() {
      if (!source || error) return false
      // The last piece may end a little before the film does.
      const left = video.duration - video.currentTime - 0.5
      // No frame need follow: some phones fetch none before they play, and may refuse that.
      return !isLoaded || (isPlaying && secondsAhead(video) < Math.min(bufferAhead / 2, left))
    },
    async load(next) {
      leave(next)
      position = next.start ?? 0
      stream.setBufferAhead(idleBuffer)
      if (!(await stream.load(next))) return
      isLoaded = true
      if (position !== (next.start ?? 0)) video.currentTime = position
      if (video.readyState >= video.HAVE_CURRENT_DATA) showFrame()
      if (isPlaying) void start()
      tell('changed')
    },
    unload() {
      leave()
      stream.unload()
    },
    play,
    pause() {
      if (isPlaying) stop('paused')
    },
    seek,
    set({ speed, isMuted, maximumHeight, isSteady }) {
      // Loading puts the speed back to the default one.
      video.defaultPlaybackRate = video.playbackRate = speed
      video.muted = isMuted
      stream.setMaximumHeight(maximumHeight, isSteady)
    },
    showCaptions: stream.showCaptions,
    dispose() {
      leave()
      stream.dispose()
      element.remove()
    },
  }
}

function secondsAhead({ buffered, currentTime }: HTMLVideoElement): number {
  for (let i = 0; i < buffered.length; i++)
    if (buffered.start(i) <= currentTime && currentTime < buffered.end(i))
      return buffered.end(i) - currentTime
  return 0
}
