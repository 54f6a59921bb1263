type Headers = readonly (readonly [name: string, value: string])[]

export interface VideoSource {
  /** Of a DASH or HLS manifest, or of a whole film. */
  readonly url: string
  /** They go with every request for the manifest and its pieces; cookies are a `cookie` header. */
  readonly headers?: Headers
  /** In seconds. */
  readonly start?: number
}

export interface VideoCaptions {
  readonly language: string
  /** A WebVTT file. Without it, the captions that the manifest has in this language. */
  readonly url?: string
  readonly headers?: Headers
}

/** Codes as phones' players have them: 2001 for a lost connection, 2004 for a refusal by its HTTP status. */
export interface VideoError {
  readonly exception: string
  readonly errorCode: number
  readonly errorCodeName: string
  readonly httpStatus?: number
  readonly failingUrl?: string
}

/** Such a failure goes away by itself. */
export const isVideoConnectionLost = (error: VideoError | undefined): boolean =>
  error?.errorCode === 2001 || error?.errorCode === 2002

export interface VideoState {
  /** In seconds, as is the duration. */
  readonly position: number
  readonly duration?: number
  readonly size?: { readonly width: number; readonly height: number }
  /** There is a picture to see, if only a still one. */
  readonly hasFrame: boolean
  /** It plays, or will as soon as it can. */
  readonly isPlaying: boolean
  readonly isBuffering: boolean
  readonly isInPictureInPicture: boolean
  /** After a lost connection it goes away by itself; any other stops the video until the next `load`. */
  readonly error?: VideoError
}

/** One of the qualities in which a stream comes, as far as the stream tells. */
export interface VideoVariant {
  readonly url?: string
  readonly size?: VideoState['size']
  /** In bits a second. */
  readonly bitrate?: number
}

export interface VideoVariants {
  /** With which the source began. */
  readonly first?: VideoVariant
  readonly current?: VideoVariant
}

/**
 * - `playing`: the picture moves, for the first time or after a pause; not again after each wait for data
 * - `soundRefused`: the browser wants a tap first; the video stands still
 * - `changed`: all else that the state tells
 */
export type VideoEvent =
  | 'firstFrame'
  | 'playing'
  | 'paused'
  | 'progress'
  | 'ended'
  | 'soundRefused'
  | 'error'
  | 'changed'

export interface VideoPlayer {
  /** A new object after each change, the same one until then. */
  state(): VideoState
  /** At this very moment, in seconds; that of the state is a little older while the video plays. */
  position(): number
  variants(): VideoVariants
  /** Called after the state has changed. */
  listen(listener: (event: VideoEvent) => void): () => void

  /**
   * The video fills this element, and goes on when it moves to another one. In the styles above it,
   * `--video-fit` is its object-fit, `--captions-bottom` and `--captions-side` the room to leave under and
   * beside the captions, and `--captions-width` theirs where they may reach beyond the video.
   */
  place(host: HTMLElement): void

  /** Shows the first frame; `play()` may follow at once. Captions are off. */
  load(source: VideoSource): void
  /** Gets a source ready, so that `load` of an equal one shows it in the next frame. */
  preload(source: VideoSource): void
  /** Frees what is buffered. The position stays known; the same source can be loaded there again. */
  unload(): void

  play(): void
  pause(): void
  /** A position at or behind the end ends the video. */
  seek(seconds: number): void

  // These hold for all that is loaded later, too.
  setSpeed(speed: number): void
  setMuted(muted: boolean): void
  /**
   * Of the shorter side, in pixels; undefined for no limit. The connection decides below it, unless the
   * picture is to stay at the best: then it waits for a slow one.
   */
  setMaximumHeight(height: number | undefined, isSteady?: boolean): void

  showCaptions(captions: VideoCaptions | null): Promise<void>
  leavePictureInPicture(): Promise<void>
  dispose(): void
}

export interface VideoOptions {
  /** Begins anew at the end, which then is no event. */
  readonly loop?: boolean
  /** How far to load ahead while it plays, in seconds. */
  readonly bufferAhead?: number
  /**
   * For small muted pictures: where the browser can, it plays them by itself, without headers, captions
   * or a choice of quality.
   */
  readonly isPreview?: boolean
}

export interface Video {
  createPlayer(options?: VideoOptions): VideoPlayer
  /** Fetches what players are made of: then the first one starts as fast as the others. */
  preload(): Promise<void>
  /** Whether a player lacks what it is to show soon. */
  isAwaited(): boolean
}
