import { join } from 'node:path'

import { Hono } from 'hono'
import { bodyLimit } from 'hono/body-limit'

import { createAccounts } from './accounts'
import { apiRoutes } from './api'
import { type Controls, controlRoutes, createControls } from './controls'
import type { Backend, Domain } from './domain'
import { avatars } from './domains/avatars'
import { freePromos } from './domains/freePromos'
import { home } from './domains/home/home'
import { users } from './domains/users'
import { viewingHistory } from './domains/viewingHistory'
import { works } from './domains/works'
import { type Folder, openFolder } from './files'
import { createIdentities } from './identity'
import { legalPages } from './pages/legal'
import { Refusal } from './refusal'
import { openState } from './state'
import { isEventLogEntry, telemetryRoutes } from './telemetry'

const domains: readonly ((backend: Backend) => Domain)[] = [
  avatars,
  freePromos,
  home,
  users,
  viewingHistory,
  works,
]

const media = openFolder(join(import.meta.dirname, 'media'))

export interface ServiceOptions {
  /** Where accounts and everything else is kept; without it, in memory only. */
  readonly stateFile?: string
  /** The built client. Its index.html answers every path that is no file. */
  readonly clientFolder?: string
  /** The country in which viewers are seen: 'JP' when left out. */
  readonly country?: string
  readonly now?: () => Date
}

export interface Service {
  /** Rejects when the answer is to be a cut connection. */
  fetch(request: Request, connection?: Connection): Promise<Response>
  readonly controls: Controls
  /** Writes the state file and lets go of requests that hang. */
  close(): void
}

/** What @hono/node-server hands over beside the request. */
interface Connection {
  readonly outgoing?: { destroy(): void }
}

/**
 * The whole back end in this process: the API, the sign-in service, media and web pages.
 *
 *     const service = createService({ country: 'KR' })
 *     const answer = await service.fetch(new Request('http://localhost/api/v1/users/location'))
 */
export function createService(options: ServiceOptions = {}): Service {
  const now = options.now ?? (() => new Date())
  const state = openState(options.stateFile)
  const panel = createControls(options.country || 'JP')
  const accounts = createAccounts(state)
  const identities = createIdentities(state, now)
  const backend: Backend = { state, accounts, panel, now }

  const client = options.clientFolder ? openFolder(options.clientFolder) : undefined

  const app = new Hono()
    .use(bodyLimit({ maxSize: longestBody, onError: refuseLongBody }))
    .route('/local', controlRoutes(panel))
    .route('/identity', identities.routes)
    .get('/remote-configuration', (c) => c.json(panel.controls.remoteConfiguration))
    .route(
      '/api',
      apiRoutes(
        domains.map((domain) => domain(backend)),
        backend,
        identities,
      ),
    )
    .route('/', legalPages())
    .route('/', telemetryRoutes(panel))
    .get('/media/*', async (c, next) => {
      const path = decodePath(c.req.path).slice('/media/'.length)
      return (await media.serve(path, c.req.raw, mediaLifeSeconds)) ?? next()
    })
    .get(
      '/Controller_free_image_topics/:name',
      async (c, next) =>
        (await media.serve(`welcome/${c.req.param('name')}`, c.req.raw, mediaLifeSeconds)) ??
        next(),
    )
    .get('*', async (c, next) => {
      if (!client || belongsToService(new URL(c.req.url))) return next()
      return (await serveClient(client, decodePath(c.req.path), c.req.raw)) ?? next()
    })
    .onError((error, c) => {
      if (error instanceof Refusal)
        return c.json({ error: error.code, message: error.message }, error.status)
      console.error(error)
      return c.json({ error: 'INTERNAL_SERVER_ERROR', message: 'The service failed.' }, 500)
    })
    .notFound((c) => c.json({ error: 'NOT_FOUND', message: 'There is nothing here.' }, 404))

  const closing = new AbortController()

  return {
    controls: panel.controls,
    async fetch(request, connection) {
      const obstacle = await panel.obstacleTo(request)
      if (obstacle instanceof Response) return obstacle
      if (obstacle === 'hang') await ended(AbortSignal.any([request.signal, closing.signal]))
      if (obstacle) {
        connection?.outgoing?.destroy()
        throw new TypeError('The connection was cut.')
      }
      const response = await app.fetch(request)
      state.touch()
      return response
    },
    close() {
      closing.abort()
      state.close()
    },
  }
}

/** Whether the service answers at this address; all others belong to the client's own files. */
export function belongsToService(url: URL): boolean {
  const { pathname } = url
  return (
    /^\/(?:api|identity|local|media|rules|(?:ko|en|zh|xx)\/rules)(?:\/|$)/.test(pathname) ||
    pathname.startsWith('/Controller_free_image_topics/') ||
    pathname === '/analytics_events' ||
    pathname === '/remote-configuration' ||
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

const mediaLifeSeconds = 3600

/** Every address that is no file is a page, and the client finds out which. */
async function serveClient(client: Folder, path: string, request: Request) {
  const name = path.slice(1)
  // Built files carry their content in their names.
  const file = await client.serve(name, request, name.startsWith('assets/') ? 31_536_000 : 0)
  if (file || /\.\w+$/.test(name)) return file
  return client.serve('index.html', request, 0)
}

function decodePath(path: string): string {
  try {
    return decodeURIComponent(path)
  } catch {
    return path
  }
}
