/*
 * Answers requests for media: the files of episodes and captions after a check of cookies, posters
 * converted to PNG for sharing, and other files as they lie in the folder. The routes are tried in
 * the order in which they are written, so the one for any path has to stay last. They expect to be
 * mounted at /media, because they compare and cut the full path.
 */
import { join } from 'node:path'

import { Hono } from 'hono'

import { episodesById, lettered, seasonsById } from './catalogue/catalogue'
import type { MediaPath } from './catalogue/types'
import { openFolder } from './files'
import type { MediaAccess } from './mediaAccess'
import { notFound, Refusal } from './refusal'

const root = join(import.meta.dirname, 'media')
const folder = openFolder(root)
const caching = 'public, max-age=3600'

/** Each episode has addresses of its own below these two; signed cookies open them. */
export const videoFolder = (episodeId: string): MediaPath => `episodes/${episodeId}/`
export const captionFolder = (episodeId: string): MediaPath => `captions/${episodeId}/`

export const sharedPicture = (seasonId: string): MediaPath => `shared/${seasonId}.png`

/** What stands below /media: the catalogue's files, which are open to all, and the episodes. */
export function mediaRoutes(access: MediaAccess): Hono {
  return new Hono()
    .get('/:kind{episodes|captions}/:episodeId/:file', async (c, next) => {
      // Comes before the search for the episode, so a request without valid cookies gets 403
      // whether the id exists or not.
      if (!access.allows(c.req.raw))
        throw new Refusal(403, 'FORBIDDEN', 'The cookies do not open this file.')
      const { kind, episodeId, file } = c.req.param()
      const found = episodesById.get(episodeId)
      if (!found || (kind === 'captions' && !file.endsWith('.vtt'))) return next()
      // Videos and captions lie together in the folder of the clip, which the address does not
      // name.
      const path = `clips/${found.episode.clip}/${file}`
      // "private" keeps shared caches from storing what was opened for one viewer's cookies.
      return (await folder.serve(path, c.req.raw, 'private, max-age=3600')) ?? next()
    })
    .on('GET', ['/shared/:name', '/en/shared/:name'], async (c) => {
      const season = seasonsById.get(c.req.param('name').replace(/\.png$/, ''))
      if (!season) throw notFound('season')
      const poster = lettered(season.poster, c.req.path.startsWith('/media/en/') ? 'en' : 'ja')
      const headers = { 'content-type': 'image/png', 'cache-control': caching }
      return c.body(await toPng(poster), 200, headers)
    })
    .get('/*', async (c, next) => {
      const path = decodePath(c.req.path).slice('/media/'.length)
      return (await serveMedia(path, c.req.raw)) ?? next()
    })
}

export const serveMedia = (path: MediaPath, request: Request) =>
  folder.serve(path, request, caching)

/** Not every app that a picture is shared with knows the format of the posters. */
async function toPng(picture: string) {
  // Loaded when the first picture is converted, so starting the service does not wait for it;
  // later calls get the same module.
  const { default: sharp } = await import('sharp')
  return new Uint8Array(await sharp(join(root, picture)).png({ palette: true }).toBuffer())
}

/**
 * "a%20b.png" becomes "a b.png". A malformed escape such as "%zz" makes decodeURIComponent throw;
 * the path is then used as it came.
 */
export function decodePath(path: string): string {
  try {
    return decodeURIComponent(path)
  } catch {
    return path
  }
}
