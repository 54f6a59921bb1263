import { join } from 'node:path'

import { Hono } from 'hono'

import { languageOf } from './api'
import { lettered } from './catalogue/catalogue'
import { openFolder } from './files'
import { serveMedia } from './media'
import { creatorPage } from './pages/creator'
import { eventPage } from './pages/event'
import { helpPages } from './pages/help'
import { helpCentre } from './pages/helpCentre'
import { legalPages } from './pages/legal'
import { missingPage } from './pages/missing'
import { newsPage } from './pages/news'

/** The letters of the client, for the pages that it shows inside. */
const fonts = openFolder(
  join(import.meta.dirname, '../node_modules/@fontsource-variable/noto-sans-jp/files'),
)

/**
 * The service's web pages, and the pictures that screens of the client ask for by fixed names. Add
 * others here: `npm start` and `npm run dev` both leave to the service what this answers. A web server
 * has a list of its own, as in `docs/nginx.conf`.
 */
export const site = new Hono()
  .route('/', legalPages())
  .route('/', helpPages)
  .route('/', helpCentre)
  .route('/', newsPage)
  .route('/', eventPage)
  .route('/', creatorPage)
  // A web server in front has a client of its own, and leaves these folders to the service.
  .get('/:path{(?:(?:\\w\\w/)?rules|company|help|hc|ad|news|event|creator)/.*}', missingPage)
  .get(
    '/fonts/:name',
    async (c, next) =>
      (await fonts.serve(c.req.param('name'), c.req.raw, 'public, max-age=86400')) ?? next(),
  )
  .get('/Controller_free_image_topics/:name', async (c, next) => {
    const language = languageOf(c.req.header('accept-language'))
    const picture = await serveMedia(
      lettered(`welcome/${c.req.param('name')}`, language),
      c.req.raw,
    )
    picture?.headers.set('vary', 'accept-language')
    return picture ?? next()
  })
  .get(
    '/images/:folder{popup_[a-z_]+}/:name',
    async (c, next) =>
      (await serveMedia(`images/${c.req.param('folder')}/${c.req.param('name')}`, c.req.raw)) ??
      next(),
  )
  .get(
    '/client_app_resources/:name',
    async (c, next) => (await serveMedia(`draws/${c.req.param('name')}`, c.req.raw)) ?? next(),
  )

export const belongsToSite = (path: string): boolean => site.router.match('GET', path)[0].length > 0
