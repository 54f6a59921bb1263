import { createHash, randomBytes, randomUUID } from 'node:crypto'

import { type Context, Hono } from 'hono'
import { setCookie } from 'hono/cookie'
import { parse } from 'hono/utils/cookie'

import { record, text } from '../src/models/record'
import { createAppleIds } from './appleIds'
import { readBody } from './body'
import type { Data } from './data/data'
import { hour } from './durations'
import { badInput, Refusal } from './refusal'

/** Somebody who signed in: without a name on one phone, or on any phone by an outside account. */
export interface Identity {
  readonly id: string
  readonly login?: Login
}

/** An outside account: who gives it, and whose it is there. */
export interface Login {
  readonly providerName: string
  readonly providerSub: string
}

export interface Identities {
  readonly routes: Hono
  /** Whose token a request carries; undefined without a token that is valid now. */
  of(request: Request): Identity | undefined
  /** Its outside account may from now on become the login of another. */
  freeLogin(id: string): void
}

const pageCookie = 'dorv-page'
const idTokenLifeMs = hour

/** Plays the sign-in service: whoever asks gets an identity, but only its tokens prove it. */
export function createIdentities(data: Data, now: () => Date): Identities {
  function signIn(userId: string) {
    const refreshToken = newToken()
    data.refreshTokens.set(hash(refreshToken), userId)
    return { userId, refreshToken }
  }

  const userOf = (email: string) => data.emails.where((other) => other === email)[0]?.[0]

  const appleIds = createAppleIds(now, (email) => loginOf(appleAccount(email)).providerSub)
  const readAccount = async (c: Context) =>
    c.req.param('provider') === 'apple' ? appleAccount(await appleIds.read(c.req)) : readEmail(c)

  const routes = new Hono()
    .route('/apple', appleIds.routes)
    .post('/anonymous', (c) => c.json(signIn(randomUUID())))
    // Plays Google, where every address is an account.
    .post('/google', async (c) => {
      const email = await readEmail(c)
      return c.json({ id: loginOf(email).providerSub, email })
    })
    .post('/:provider{google|apple}/sign-in', async (c) => {
      const userId = userOf(await readAccount(c))
      if (!userId) throw new Refusal(404, 'user-not-found', 'Nobody signs in by this account.')
      return c.json(signIn(userId))
    })
    .post('/:provider{google|apple}/link', async (c) => {
      const email = await readAccount(c)
      const identity = identities.of(c.req.raw)
      if (!identity) throw new Refusal(401, 'UNAUTHENTICATED', 'This token is not valid.')
      if ((userOf(email) ?? identity.id) !== identity.id)
        throw new Refusal(409, 'credential-already-in-use', 'This account is the login of another.')
      data.emails.set(identity.id, email)
      return c.json({})
    })
    .post('/token', async (c) => {
      const { refreshToken } = await readBody(c.req, record({ refreshToken: text }))
      const userId = data.refreshTokens.get(hash(refreshToken))
      if (!userId) throw new Refusal(401, 'UNAUTHENTICATED', 'This refresh token is not valid.')
      const time = now().getTime()
      for (const [key] of data.idTokens.where(({ expiresAt }) => expiresAt <= time))
        data.idTokens.delete(key)
      const idToken = newToken()
      data.idTokens.set(hash(idToken), { userId, expiresAt: time + idTokenLifeMs })
      return c.json({ idToken, expiresIn: idTokenLifeMs / 1000 })
    })
    // The client announces the viewer of a web page here: a frame sends no headers of its own.
    .post('/web-page', (c) => {
      const token = c.req.header('jwt')
      if (!owner(token)) throw new Refusal(401, 'UNAUTHENTICATED', 'This token is not valid.')
      setCookie(c, pageCookie, token!, { httpOnly: true, sameSite: 'Strict', maxAge: 60 })
      return c.body(null, 204)
    })

  function owner(token: string | undefined): Identity | undefined {
    const found = token && data.idTokens.get(hash(token))
    if (!found || found.expiresAt <= now().getTime()) return undefined
    const email = data.emails.get(found.userId)
    return {
      id: found.userId,
      login: email ? loginOf(email) : undefined,
    }
  }

  const identities: Identities = {
    routes,
    of({ headers, method }) {
      const [, token] = /^Bearer (\S+)$/.exec(headers.get('authorization') ?? '') ?? []
      if (token || method !== 'GET') return owner(token)
      // Pages of others come with the cookie, too: it only lets read.
      return owner(parse(headers.get('cookie') ?? '', pageCookie)[pageCookie])
    },
    freeLogin: (id) => data.emails.delete(id),
  }
  return identities
}

async function readEmail(c: Context): Promise<string> {
  const { email } = await readBody(c.req, record({ email: text }))
  if (!/^\S+@\S+$/.test(email)) throw badInput('This is no e-mail address.')
  return email.toLowerCase()
}

const newToken = () => randomBytes(32).toString('base64url')
const hash = (token: string) => createHash('sha256').update(token).digest('base64url')

/** Stands beside the addresses at Google, none of which has a space. */
const appleAccount = (email: string) => `apple ${email}`

const loginOf = (account: string): Login => ({
  providerName: account.includes(' ') ? 'apple.com' : 'google.com',
  providerSub: hash(account),
})
