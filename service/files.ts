import { readdirSync, statSync } from 'node:fs'
import { readFile, stat } from 'node:fs/promises'
import { extname, join, relative, sep } from 'node:path'

export interface Folder {
  /** Answers with the file of this path, or with its part that the request asks for. */
  serve(path: string, request: Request, cacheSeconds: number): Promise<Response | undefined>
}

/** Files of other kinds are not served: a folder may also hold what made its files. */
const contentTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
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

const listingLifeMs = 1000

/** Serves what is in a folder. A path from outside is only compared with the names found there. */
export function openFolder(root: string): Folder {
  let names = new Set<string>()
  let listedAt = -Infinity

  function has(path: string): boolean {
    if (names.has(path)) return true
    const time = performance.now()
    if (time - listedAt < listingLifeMs) return false
    listedAt = time
    names = list(root)
    return names.has(path)
  }

  return {
    async serve(path, request, cacheSeconds) {
      if (!has(path)) return undefined
      // The client may be built anew under a running server.
      const file = await stat(join(root, path)).catch(() => undefined)
      if (!file) return undefined
      const etag = `"${file.size}-${file.mtimeMs}"`
      if (request.headers.get('if-none-match') === etag) return new Response(null, { status: 304 })
      const content = await readFile(join(root, path))
      const headers = {
        etag,
        'accept-ranges': 'bytes',
        'cache-control': cacheSeconds > 0 ? `public, max-age=${cacheSeconds}` : 'no-cache',
        'content-type': contentTypes[extname(path)]!,
      }
      const range = readRange(request.headers.get('range'), content.length)
      if (!range) return new Response(content, { headers })
      const [first, last] = range
      if (first >= content.length || first > last)
        return new Response(null, {
          status: 416,
          headers: { 'content-range': `bytes */${content.length}` },
        })
      return new Response(content.subarray(first, last + 1), {
        status: 206,
        headers: { ...headers, 'content-range': `bytes ${first}-${last}/${content.length}` },
      })
    },
  }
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
