import { createHash, randomBytes, randomUUID } from 'node:crypto'

import { Hono } from 'hono'
import { setCookie } from 'hono/cookie'
import { parse } from 'hono/utils/cookie'

import { record, text } from '../src/models/record'
import { readBody } from './body'
import { entry } from './entry'
import { badInput, Refusal } from './refusal'
import type { State } from './state'

/** Somebody who signed in: on a phone without a name, or by an outside account. */
export interface Identity {
  readonly id: string
  readonly email?: string
}

export interface Identities {
  readonly routes: Hono
  /** Whose token a request carries; undefined without a token that is valid now. */
  of(request: Request): Identity | undefined
}

interface Part {
  emails: Record<string, string>
  /** Tokens stand here as hashes: the file lets nobody in. */
  refreshTokens: Record<string, string>
  idTokens: Record<string, { userId: string; expiresAt: number }>
}

const pageCookie = 'dorv-page'
const idTokenLifeMs = 60 * 60 * 1000

/** Plays the sign-in service: whoever asks gets an identity, but only its tokens prove it. */
export function createIdentities(state: State, now: () => Date): Identities {
  const part = state.part<Part>('identity', () => ({
    emails: {},
    refreshTokens: {},
    idTokens: {},
  }))

  function signIn(userId: string, email?: string) {
    const refreshToken = newToken()
    part.refreshTokens[hash(refreshToken)] = userId
    return { userId, refreshToken, email }
  }

  const routes = new Hono()
    .post('/anonymous', (c) => c.json(signIn(randomUUID())))
    .post('/google', async (c) => {
      const { email } = await readBody(c.req, record({ email: text }))
      if (!email.includes('@')) throw badInput('This is no e-mail address.')
      const known = Object.entries(part.emails).find(([, other]) => other === email)
      const userId = known?.[0] ?? randomUUID()
      part.emails[userId] = email
      return c.json(signIn(userId, email))
    })
    .post('/token', async (c) => {
      const { refreshToken } = await readBody(c.req, record({ refreshToken: text }))
      const userId = entry(part.refreshTokens, hash(refreshToken))
      if (!userId) throw new Refusal(401, 'UNAUTHENTICATED', 'This refresh token is not valid.')
      const time = now().getTime()
      for (const [key, { expiresAt }] of Object.entries(part.idTokens))
        if (expiresAt <= time) delete part.idTokens[key]
      const idToken = newToken()
      part.idTokens[hash(idToken)] = { userId, expiresAt: time + idTokenLifeMs }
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
    const found = token && entry(part.idTokens, hash(token))
    if (!found || found.expiresAt <= now().getTime()) return undefined
    return { id: found.userId, email: part.emails[found.userId] }
  }

  return {
    routes,
    of(request) {
      const [, token] = /^Bearer (\S+)$/.exec(request.headers.get('authorization') ?? '') ?? []
      return owner(token ?? parse(request.headers.get('cookie') ?? '', pageCookie)[pageCookie])
    },
  }
}

const newToken = () => randomBytes(32).toString('base64url')
const hash = (token: string) => createHash('sha256').update(token).digest('base64url')
