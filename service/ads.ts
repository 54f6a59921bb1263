import { Hono } from 'hono'

import { spots } from './catalogue/clips'

/** Plays the ad service: each request gets the next spot. */
export function adRoutes(): Hono {
  const films = Object.values(spots)
  let served = 0
  return new Hono().get('/:unit', (c) => {
    const { hls } = films[served++ % films.length]!
    return c.json({ url: new URL(`/media/${hls}`, c.req.url).href })
  })
}
