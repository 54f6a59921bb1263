import { Hono } from 'hono'

import { serveMedia } from './media'
import { legalPages } from './pages/legal'

/**
 * The service's web pages, and the pictures that screens of the client ask for by fixed names. Add
 * others here: `npm start` and `npm run dev` both leave to the service what this answers.
 */
export const site = new Hono()
  .route('/', legalPages())
  .get(
    '/Controller_free_image_topics/:name',
    async (c, next) => (await serveMedia(`welcome/${c.req.param('name')}`, c.req.raw)) ?? next(),
  )

export const belongsToSite = (path: string): boolean => site.router.match('GET', path)[0].length > 0
