/**
 * Plays HLS films through a media source that it fills itself. `openFilm` reads the main list,
 * then the list of each track, and fetches the captions and the first two pieces per track in
 * advance. `attach` hands these to the video's buffers and fetches the remaining pieces one after
 * another while the film may already be running. A failed fetch rejects whichever of the two is
 * under way.
 */
export interface Film {
  readonly seconds: number
  /** As WebVTT, in the language that was asked for. */
  readonly captions: string | undefined
  /** Plays it in this element; rejects when the rest of it can't be fetched. */
  attach(video: HTMLVideoElement): Promise<void>
}

interface Track {
  readonly mimeType: string
  readonly seconds: number
  /**
   * The head comes first, then the segments in playing order; a buffer can't read a segment before
   * its head.
   */
  readonly pieces: readonly string[]
}

const TIME_LIMIT_MS = 15_000

/** Phones of one maker only have the other kind. */
const Source: typeof MediaSource =
  (globalThis as { ManagedMediaSource?: typeof MediaSource }).ManagedMediaSource ?? MediaSource

/** Reads an HLS film and fetches its beginning, so that it starts at once. */
export async function openFilm(url: string, captionLanguage: string): Promise<Film> {
  const list = await fetchText(url)
  // A line with `CODECS="avc1.64001f,mp4a.40.2"` followed by `picture.m3u8` gives both codecs and
  // the name of the picture's list. The picture's codec has to stand first.
  const [, codecs = '', picture = ''] = /CODECS="(.+?)".*\n(\S+)/.exec(list) ?? []
  const [, sound = ''] = /TYPE=AUDIO.*URI="(.+?)"/.exec(list) ?? []
  const [pictureCodec, soundCodec] = codecs.split(',')
  const tracks = await Promise.all([
    readTrack(new URL(picture, url), `video/mp4; codecs="${pictureCodec}"`),
    readTrack(new URL(sound, url), `audio/mp4; codecs="${soundCodec}"`),
  ])
  const [captions, ...beginnings] = await Promise.all([
    readCaptions(list, url, captionLanguage),
    ...tracks.map(({ pieces }) => Promise.all(pieces.slice(0, 2).map(fetchPiece))),
  ])

  return {
    seconds: tracks[0]!.seconds,
    captions,
    async attach(video) {
      const source = new Source()
      const opened = next(source, 'sourceopen')
      video.src = URL.createObjectURL(source)
      await opened
      URL.revokeObjectURL(video.src)
      await Promise.all(
        tracks.map(async ({ mimeType, pieces }, track) => {
          // The tracks get their buffers in the same turn, since an async function runs at once up
          // to its first await. A browser may refuse a further buffer once it has read a head.
          const buffer = source.addSourceBuffer(mimeType)
          for (const [index, piece] of pieces.entries()) {
            const content = beginnings[track]![index] ?? (await fetchPiece(piece))
            // The viewer has closed it.
            if (source.readyState === 'closed') return
            const added = next(buffer, 'updateend')
            buffer.appendBuffer(content)
            await added
          }
        }),
      )
      // Without this the video would wait for more at the end and `ended` would never fire; on a
      // source that isn't open the call would throw.
      if (source.readyState === 'open') source.endOfStream()
    },
  }
}

async function readTrack(url: URL, mimeType: string): Promise<Track> {
  const list = await fetchText(url.href)
  const [, head = ''] = /EXT-X-MAP:URI="(.+?)"/.exec(list) ?? []
  const lengths = Array.from(list.matchAll(/#EXTINF:([\d.]+)/g), ([, length]) => Number(length))
  return {
    mimeType,
    seconds: lengths.reduce((sum, length) => sum + length, 0),
    pieces: [head, ...namesIn(list)].map((name) => new URL(name, url).href),
  }
}

async function readCaptions(list: string, url: string, language: string) {
  const [, name] =
    new RegExp(`TYPE=SUBTITLES.*LANGUAGE="${language}".*URI="(.+?)"`).exec(list) ?? []
  if (!name) return undefined
  const address = new URL(name, url)
  // The name leads to another list, whose first entry is the caption text itself.
  return fetchText(new URL(namesIn(await fetchText(address.href))[0]!, address).href)
}

const namesIn = (list: string) =>
  list.split('\n').filter((line) => line !== '' && !line.startsWith('#'))

const fetchText = async (url: string) => (await fetchFile(url)).text()
const fetchPiece = async (url: string) => (await fetchFile(url)).arrayBuffer()

async function fetchFile(url: string) {
  const response = await fetch(url, { signal: AbortSignal.timeout(TIME_LIMIT_MS) })
  if (!response.ok) throw new Error(`${url} answered with ${response.status}`)
  return response
}

const next = (target: EventTarget, event: string) =>
  new Promise((resolve) => {
    target.addEventListener(event, resolve, { once: true })
  })
