import { readdirSync, statSync } from 'node:fs'
import { readFile, stat } from 'node:fs/promises'
import { extname, join, relative, sep } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'

import { parseAccept } from 'hono/utils/accept'

export interface Folder {
  /**
   * Answers with the file of this path, or with its part that the request asks for. Texts travel
   * compressed. `caching` is what browsers may do with it, as in "cache-control".
   */
  serve(path: string, request: Request, caching: string): Promise<Response | undefined>
}

/** Files of other kinds are not served: a folder may also hold what made its files. */
const contentTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.m3u8': 'application/vnd.apple.mpegurl',
  '.m4s': 'video/mp4',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.mpd': 'application/dash+xml',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.vtt': 'text/vtt; charset=utf-8',
  '.webmanifest': 'application/manifest+json',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
  '.yaml': 'text/plain; charset=utf-8',
}

const isText = (type: string) => /^text|json|xml|mpegurl/.test(type)

type Encoding = 'br' | 'gzip'
type Bytes = Buffer<ArrayBuffer>

const compress: Record<Encoding, (content: Bytes) => Promise<Bytes>> = {
  // Better qualities save little and make the first visitor wait.
  br: (content) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 7 } }),
  gzip: promisify(gzip),
}

const listingLifeMs = 1000

/** Serves what is in a folder. A path from outside is only compared with the names found there. */
export function openFolder(root: string): Folder {
  let names = new Set<string>()
  let listedAt = -Infinity
  const compressed = new Map<string, { etag: string; content: Promise<Bytes> }>()

  function has(path: string): boolean {
    if (names.has(path)) return true
    const time = performance.now()
    if (time - listedAt < listingLifeMs) return false
    listedAt = time
    names = list(root)
    return names.has(path)
  }

  /** Each file is compressed once, and again when it has changed. Some come with a compressed copy. */
  function read(path: string, encoding: Encoding | undefined, etag: string): Promise<Bytes> {
    const file = join(root, path)
    if (!encoding) return readFile(file)
    const key = `${encoding} ${path}`
    const known = compressed.get(key)
    if (known?.etag === etag) return known.content
    const fresh = () => readFile(file).then(compress[encoding])
    const content = encoding === 'br' ? readFile(`${file}.br`).catch(fresh) : fresh()
    compressed.set(key, { etag, content })
    content.catch(() => compressed.delete(key))
    return content
  }

  return {
    async serve(path, request, caching) {
      if (!has(path)) return undefined
      // The client may be built anew under a running server.
      const file = await stat(join(root, path)).catch(() => undefined)
      if (!file) return undefined
      const type = contentTypes[extname(path)]!
      const wanted = request.headers.get('range')
      const encoding = isText(type) && !wanted ? encodingFor(request) : undefined
      const etag = `"${[file.size, file.mtimeMs, encoding ?? []].flat().join('-')}"`
      const headers: Record<string, string> = { etag, 'cache-control': caching }
      if (isText(type)) headers.vary = 'accept-encoding'
      if (request.headers.get('if-none-match') === etag)
        return new Response(null, { status: 304, headers })

      const content = await read(path, encoding, etag)
      headers['content-type'] = type
      if (encoding) {
        headers['content-encoding'] = encoding
        return new Response(content, { headers })
      }
      headers['accept-ranges'] = 'bytes'
      return partOf(content, wanted, headers)
    },
  }
}

function encodingFor({ headers }: Request): Encoding | undefined {
  const accepted = parseAccept(headers.get('accept-encoding') ?? '')
  return (['br', 'gzip'] as const).find((name) =>
    accepted.some(({ type, q }) => type === name && q > 0),
  )
}

function partOf(content: Bytes, wanted: string | null, headers: Record<string, string>): Response {
  const range = readRange(wanted, content.length)
  if (!range) return new Response(content, { headers })
  const [first, last] = range
  if (first >= content.length || first > last) {
    const unsatisfied = { 'content-range': `bytes */${content.length}` }
    return new Response(null, { status: 416, headers: unsatisfied })
  }
  return new Response(content.subarray(first, last + 1), {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${first}-${last}/${content.length}` },
  })
}

function list(root: string): Set<string> {
  if (!statSync(root, { throwIfNoEntry: false })) return new Set()
  return new Set(
    readdirSync(root, { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile() && Object.hasOwn(contentTypes, extname(entry.name)))
      .map((entry) => relative(root, join(entry.parentPath, entry.name)).split(sep).join('/')),
  )
}

/** The first and last byte, or undefined when the whole file is wanted. */
function readRange(header: string | null, size: number): [number, number] | undefined {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? []
  if (from === '' && to === '') return undefined
  if (from === '') return [Math.max(0, size - Number(to)), size - 1]
  return [Number(from), to === '' ? size - 1 : Math.min(Number(to), size - 1)]
}
