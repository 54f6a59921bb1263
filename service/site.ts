import { Hono } from 'hono'

import { serveMedia } from './media'
import { helpPages } from './pages/help'
import { legalPages } from './pages/legal'

/**
 * The service's web pages, and the pictures that screens of the client ask for by fixed names. Add
 * others here: `npm start` and `npm run dev` both leave to the service what this answers.
 */
export const site = new Hono()
  .route('/', legalPages())
  .route('/', helpPages)
  .get(
    '/Controller_free_image_topics/:name',
    async (c, next) => (await serveMedia(`welcome/${c.req.param('name')}`, c.req.raw)) ?? next(),
  )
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
