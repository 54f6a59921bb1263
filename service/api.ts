/*
 * Builds one Hono router out of the handlers of the domains: a GraphQL endpoint beside a route for
 * each REST entry. Either way a request is wrapped by callOf, goes to its handler and comes back
 * through toResponse. Nothing here asks for a sign-in until a handler calls identity() or
 * viewer().
 */
import { type Context, Hono } from 'hono'

import { readBody } from './body'
import { lettered } from './catalogue/catalogue'
import type { Language } from './catalogue/types'
import type { Answer, Backend, Call, Caller, Domain, Method } from './domain'
import { createGraphQL, Operation } from './graphql'
import type { Identities } from './identity'
import { notFound, Refusal } from './refusal'

/** The REST paths and the GraphQL schema of all domains. */
export function apiRoutes(
  domains: readonly Domain[],
  backend: Backend,
  identities: Identities,
): Hono {
  const api = new Hono()
  const answerGraphQL = createGraphQL(domains)
  api.post('/v1/graphql', async (c) =>
    toResponse(
      await answerGraphQL(await readBody(c.req, Operation), callOf(c, backend, identities)),
    ),
  )

  const routes = domains.flatMap(({ rest = {} }) => Object.entries(rest))
  const parameters = (route: string) => route.split('/:').length
  // Hono tries routes in the order of their registration, so fixed paths have to come before those
  // with parameters: "/a/free" counts 1 and "/a/:id" counts 2, else the latter would catch "free"
  // as an id. Equal counts keep the order of the domains.
  routes.sort(([a], [b]) => parameters(a) - parameters(b))
  for (const [route, handler] of routes) {
    const [method, path] = route.split(' ') as [Method, string]
    // The router serves HEAD by the handler of GET and drops the body.
    api.on(method === 'HEAD' ? 'GET' : method, path, async (c) =>
      toResponse(await handler(callOf(c, backend, identities))),
    )
  }
  return api
}

function toResponse(answer: Answer): Response {
  if (answer instanceof Response) return answer
  // An empty object or list is truthy and still goes out as JSON with status 200.
  if (!answer) return new Response(null, { status: 204 })
  const body = JSON.stringify(answer)
  // By their length, short answers are left uncompressed: that would take longer than all the rest.
  const length = String(Buffer.byteLength(body))
  return new Response(body, {
    headers: { 'content-type': 'application/json', 'content-length': length },
  })
}

function callOf(c: Context, { accounts, now }: Backend, identities: Identities): Call {
  const { origin } = new URL(c.req.url)
  const language = languageOf(c.req.header('accept-language'))
  const caller: Caller = {
    identity() {
      const identity = identities.of(c.req.raw)
      if (!identity) throw new Refusal(401, 'UNAUTHENTICATED', 'Sign in first.')
      return identity
    },
    viewer() {
      const account = accounts.of(caller.identity())
      if (!account) throw notFound('account')
      // The first call with the new account on a phone completes a move begun by accounts.leave().
      // Without the header the phone is '', under which leave() stores nothing.
      accounts.arrive(account, c.req.header('device-id') ?? '', now())
      return account
    },
    language,
    media: (path) => `${origin}/media/${lettered(path, language)}`,
  }
  return {
    ...caller,
    request: c.req.raw,
    param: (name) => c.req.param(name) ?? '',
    query: (name) => c.req.query(name),
    body: (as) => readBody(c.req, as),
  }
}

export function languageOf(header = ''): Language {
  // The first two letters decide: "en-US,en;q=0.9" gives "en", "zh-TW" gives "zh-Hant", and "fr"
  // or no header at all gives "ja".
  const tag = header.slice(0, 2)
  return tag === 'zh' ? 'zh-Hant' : tag === 'en' || tag === 'ko' ? tag : 'ja'
}
