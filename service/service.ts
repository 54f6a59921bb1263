import { Hono } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import { compress } from 'hono/compress'

import { createAccounts } from './accounts'
import { adRoutes } from './ads'
import { apiRoutes } from './api'
import { type Controls, controlRoutes, createControls } from './controls'
import { openData } from './data/data'
import type { Backend, Domain } from './domain'
import { avatars } from './domains/avatars'
import { billing } from './domains/billing'
import { campaigns } from './domains/campaigns'
import { coins } from './domains/coins'
import { dailyBonus } from './domains/dailyBonus'
import { episodes } from './domains/episodes'
import { favourites } from './domains/favourites'
import { freePromos } from './domains/freePromos'
import { home } from './domains/home/home'
import { news } from './domains/news'
import { popups } from './domains/popups'
import { rankings } from './domains/rankings'
import { recommendFeed } from './domains/recommendFeed'
import { search } from './domains/search'
import { tickets } from './domains/tickets'
import { transfer } from './domains/transfer'
import { users } from './domains/users'
import { verification } from './domains/verification'
import { viewingHistory } from './domains/viewingHistory'
import { watchedSeasons } from './domains/watchedSeasons'
import { workDetail } from './domains/workDetail'
import { works } from './domains/works'
import { hour } from './durations'
import { type Folder, openFolder } from './files'
import { createIdentities } from './identity'
import { identityCheckRoutes } from './identityCheck/identityCheck'
import { decodePath, mediaRoutes } from './media'
import { createMediaAccess } from './mediaAccess'
import { offerWallRoutes } from './offerWall/offerWall'
import { Refusal } from './refusal'
import { remoteConfiguration } from './remoteConfiguration'
import { belongsToSite, site } from './site'
import { storeRoutes } from './store/store'
import { isEventLogEntry, telemetryRoutes } from './telemetry'
import type { Connection } from './thisMachine'

const domains: readonly ((backend: Backend) => Domain)[] = [
  avatars,
  episodes,
  favourites,
  billing,
  campaigns,
  coins,
  dailyBonus,
  freePromos,
  home,
  news,
  popups,
  rankings,
  recommendFeed,
  search,
  tickets,
  transfer,
  users,
  verification,
  viewingHistory,
  watchedSeasons,
  workDetail,
  works,
]

export interface ServiceOptions {
  /** The database of accounts and everything else; without a file, it is one in memory. */
  readonly database?: string
  /** The built client. Its index.html answers every path that is no file. */
  readonly clientFolder?: string
  /** The country in which viewers are seen: 'JP' when left out, that of their browsers when empty. */
  readonly country?: string
  readonly now?: () => Date
}

export interface Service {
  /** Rejects when the answer is to be a cut connection. */
  fetch(request: Request, connection?: Connection): Promise<Response>
  readonly controls: Controls
  /** Closes the database and lets go of requests that hang. */
  close(): void
}

/**
 * The whole back end in this process: the API, the sign-in service, media and web pages.
 *
 *     const service = createService({ country: 'KR' })
 *     const answer = await service.fetch(new Request('http://localhost/api/v1/users/location'))
 */
export function createService(options: ServiceOptions = {}): Service {
  const trueNow = options.now ?? (() => new Date())
  const data = openData(options.database)
  const panel = createControls(options.country ?? 'JP')
  const now = () => new Date(trueNow().getTime() + panel.controls.clockAheadHours * hour)
  // Clients renew their tokens by their own clocks.
  const identities = createIdentities(data, trueNow)
  const accounts = createAccounts(data, identities.freeLogin)
  const mediaAccess = createMediaAccess(data, now)
  const backend: Backend = { data, accounts, panel, mediaAccess, now }

  const client = options.clientFolder ? openFolder(options.clientFolder) : undefined

  const app = new Hono()
    .use(bodyLimit({ maxSize: longestBody, onError: refuseLongBody }))
    .route('/local', controlRoutes(panel))
    .route('/identity', identities.routes)
    .route('/store', storeRoutes(data, identities, now))
    .route('/ads', adRoutes())
    .route('/CheckPlusSafeModel', identityCheckRoutes(data))
    .route('/offers', offerWallRoutes(backend, identities))
    .get('/remote-configuration', (c) => {
      const set = remoteConfiguration(new URL(c.req.url).origin, panel.countryOf(c.req.raw))
      return c.json({ ...set, ...panel.controls.remoteConfiguration })
    })
    .use('/api/*', compress())
    .route(
      '/api',
      apiRoutes(
        domains.map((domain) => domain(backend)),
        backend,
        identities,
      ),
    )
    .route('/media', mediaRoutes(mediaAccess))
    .route('/', site)
    .route('/', telemetryRoutes(panel))
    .get('*', async (c, next) => {
      if (!client || belongsToService(new URL(c.req.url))) return next()
      return (await serveClient(client, decodePath(c.req.path), c.req.raw)) ?? next()
    })
    .onError((error, c) => {
      if (!(error instanceof Refusal)) throw error
      return c.json({ error: error.code, message: error.message }, error.status)
    })
    .notFound((c) => c.json({ error: 'NOT_FOUND', message: 'There is nothing here.' }, 404))

  /** A refusal keeps what it noted. Where the service itself fails, nothing has happened. */
  async function answer(request: Request, connection?: Connection): Promise<Response> {
    try {
      return await data.during(async () => app.fetch(request, connection))
    } catch (error) {
      console.error(error)
      const body = { error: 'INTERNAL_SERVER_ERROR', message: 'The service failed.' }
      return Response.json(body, { status: 500 })
    }
  }

  const closing = new AbortController()

  return {
    controls: panel.controls,
    async fetch(request, connection) {
      const obstacle = await panel.obstacleTo(request)
      if (obstacle === 'hang') await ended(AbortSignal.any([request.signal, closing.signal]))
      const isReached = obstacle === undefined || obstacle === 'lost'
      const response = isReached ? await answer(request, connection) : obstacle
      if (response instanceof Response && obstacle !== 'lost') {
        // Clients count by this clock.
        response.headers.set('date', now().toUTCString())
        return response
      }
      connection?.outgoing?.destroy()
      throw new TypeError('The connection was cut.')
    },
    close() {
      closing.abort()
      data.close()
    },
  }
}

/** Whether the service answers at this address; all others belong to the client's own files. */
export function belongsToService(url: URL): boolean {
  const { pathname } = url
  return (
    /^\/(?:api|identity|store|ads|offers|local|media|remote-configuration|analytics_events|CheckPlusSafeModel)(?:\/|$)/.test(
      pathname,
    ) ||
    belongsToSite(pathname) ||
    isEventLogEntry(url)
  )
}

const longestBody = 1_000_000

function refuseLongBody(): never {
  throw new Refusal(413, 'TOO_LARGE', 'The body is too long.')
}

function ended(signal: AbortSignal): Promise<void> {
  if (signal.aborted) return Promise.resolve()
  return new Promise((resolve) => {
    signal.addEventListener('abort', () => resolve(), { once: true })
  })
}

/** Every address that is no file is a page, and the client finds out which. */
async function serveClient(client: Folder, path: string, request: Request) {
  const name = path.slice(1)
  // Built files carry their content in their names, and pages name those of one release.
  const lifetime = name.startsWith('assets/') ? 31_536_000 : 3600
  const caching = name.endsWith('.html') ? 'no-cache' : `public, max-age=${lifetime}`
  const file = await client.serve(name, request, caching)
  if (file || /\.\w+$/.test(name)) return file
  return client.serve('index.html', request, 'no-cache')
}
