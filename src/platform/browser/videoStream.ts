import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021.js'

import {
  isVideoConnectionLost,
  type VideoCaptions,
  type VideoError,
  type VideoSource,
  type VideoVariant,
  type VideoVariants,
} from '../video'
import { sentHeaders } from './http'
import { readVideoError } from './videoError'

/** What feeds a `<video>` and shows its captions. */
export interface VideoStream {
  /** Tells whether it stands ready: not if another call took its place, or if it failed for good. */
  load(source: VideoSource): Promise<boolean>
  unload(): void
  variants(): VideoVariants
  setBufferAhead(seconds: number): void
  setMaximumHeight(height: number | undefined, isSteady?: boolean): void
  showCaptions(captions: VideoCaptions | null): Promise<void>
  dispose(): void
}

const retrySeconds = 2

/** How much of the measured speed a quality may need to be turned to, and to be kept. */
const adaptive = {
  bandwidthUpgradeTarget: 0.85,
  bandwidthDowngradeTarget: 0.95,
  droppedFrames: true,
}
/** So every quality is taken to be fast enough, and the best one plays. */
const steady = {
  bandwidthUpgradeTarget: 1e9,
  bandwidthDowngradeTarget: 1e9,
  droppedFrames: false,
}

/** `onError` is called without an error when a lost connection has come back. */
export function createVideoStream(
  video: HTMLVideoElement,
  captionLayer: HTMLElement,
  onError: (error: VideoError | undefined) => void,
): VideoStream {
  let player: Promise<shaka.Player> | undefined
  let started: shaka.Player | undefined
  let firstVariant: VideoVariant | undefined
  /** Each load and unload ends what an earlier one still waits for. */
  let turn = 0
  let loading = Promise.resolve(false)
  let source: VideoSource | undefined
  let captions: VideoCaptions | null = null
  let captionFiles = new Map<string, shaka.extern.TextTrack>()
  let error: VideoError | undefined
  const limits = {
    streaming: { bufferingGoal: 0 },
    abr: { ...adaptive, restrictions: { maxPixels: Infinity } },
  }

  async function createPlayer() {
    const { loadShaka } = await import('./shaka')
    const shaka = await loadShaka()
    shaka.polyfill.installAll()
    const created = new shaka.Player(null, captionLayer)
    created.configure({
      streaming: {
        ignoreTextStreamFailures: true,
        // Another quality is no remedy for a lost connection, and to turn to one during a seek stops the
        // loading for good.
        maxDisabledTime: 0,
        // Else each start in the middle also loads the piece before it.
        inaccurateManifestTolerance: 0,
        failureCallback: (_reason: unknown) =>
          isVideoConnectionLost(error) && created.retryStreaming(retrySeconds),
      },
    })
    created.configure(limits)
    const network = created.getNetworkingEngine()!
    network.registerRequestFilter((_type, request) => {
      const asker = request.uris[0] === captions?.url ? captions : source
      Object.assign(request.headers, Object.fromEntries(sentHeaders(asker?.headers ?? [])))
    })
    network.registerResponseFilter(heal)
    created.addEventListener('error', (event) => fail((event as unknown as CustomEvent).detail))
    await created.attach(video)
    started = created
    return created
  }

  function startPlayer() {
    player ??= createPlayer().catch((reason) => {
      player = undefined
      throw reason
    })
    return player
  }

  /** What goes wrong here comes as an error of the player. */
  function withPlayer(run: (player: shaka.Player) => unknown) {
    player?.then(run).catch(() => {})
  }

  function fail(reason: unknown) {
    const found = readVideoError(reason)
    const isNew = found.errorCode !== error?.errorCode
    error = found
    if (isNew) onError(error)
  }

  function heal() {
    if (!isVideoConnectionLost(error)) return
    error = undefined
    onError(undefined)
  }

  // While the caller still asks where the video lies; a failure comes again with the first source.
  startPlayer().catch(() => {})

  async function startLoading(next: VideoSource): Promise<boolean> {
    const mine = turn
    while (mine === turn) {
      try {
        const loader = await startPlayer()
        if (mine !== turn) break
        await loader.load(next.url, next.start ?? 0)
        if (mine !== turn) break
        firstVariant = activeVariant(loader)
        return true
      } catch (reason) {
        if (mine !== turn) break
        fail(reason)
        if (!isVideoConnectionLost(error)) break
        await new Promise((resolve) => setTimeout(resolve, retrySeconds * 1000))
      }
    }
    return false
  }

  function leave(next?: VideoSource) {
    turn++
    source = next
    error = undefined
    firstVariant = undefined
    captions = null
    captionFiles = new Map()
  }

  return {
    load(next) {
      leave(next)
      loading = startLoading(next)
      return loading
    },
    unload() {
      leave()
      withPlayer((loaded) => loaded.unload())
    },
    variants: () => ({ first: firstVariant, current: started && activeVariant(started) }),
    setBufferAhead(seconds) {
      limits.streaming.bufferingGoal = seconds
      withPlayer((loaded) => loaded.configure(limits))
    },
    setMaximumHeight(height = Infinity, isSteady = false) {
      // Pictures stand upright or lie: the area tells the shorter side of both.
      const maxPixels = (height * height * 16) / 9
      const before = limits.abr
      limits.abr = { ...(isSteady ? steady : adaptive), restrictions: { maxPixels } }
      if (JSON.stringify(limits.abr) === JSON.stringify(before)) return
      withPlayer((loaded) => {
        // What lies ahead in the old quality goes, so that the new one is seen at once.
        loaded.configure('abr.clearBufferSwitch', true)
        loaded.configure(limits)
        loaded.configure('abr.clearBufferSwitch', false)
        // Without a small step the picture on its way is still played to its end.
        if (loaded.isFullyLoaded()) video.currentTime += 0.001
      })
    },
    async showCaptions(next) {
      captions = next
      if (!(await loading) || captions !== next) return
      const loaded = await player!
      const track = next && (await findCaptions(loaded, next))
      if (captions === next) loaded.selectTextTrack(track)
    },
    dispose() {
      leave()
      withPlayer((loaded) => loaded.destroy())
    },
  }

  async function findCaptions(loaded: shaka.Player, { url, language }: VideoCaptions) {
    if (!url)
      return loaded.getTextTracks().find((track) => track.originalLanguage === language) ?? null
    // For a browser "zh" alone is the simplified script, with signs of its own.
    const script = language === 'zh' ? 'zh-Hant' : language
    const track =
      captionFiles.get(url) ??
      (await loaded.addTextTrackAsync(url, script, 'subtitles', 'text/vtt'))
    captionFiles.set(url, track)
    return track
  }
}

function activeVariant(player: shaka.Player): VideoVariant | undefined {
  const track = player.getVariantTracks().find(({ active }) => active)
  if (!track) return undefined
  const { width, height, videoBandwidth, bandwidth } = track
  const size = width && height ? { width, height } : undefined
  return { size, bitrate: videoBandwidth ?? bandwidth }
}
