/*
 * Hands out an identity token for an address and later turns the token, shown with its nonce, back
 * into that address. The route and read() share one map in memory, so a restart forgets all
 * tokens. Both take the time from the given clock.
 */
import { createHash, randomBytes } from 'node:crypto'

import { Hono } from 'hono'

import { list, record, text } from '../src/models/record'
import { readBody } from './body'
import { badInput, Refusal } from './refusal'

const tokenLifeMs = 10 * 60 * 1000

const Request = record({ email: text, scopes: list(text), nonce: text })
const Proof = record({ identityToken: text, nonce: text })

export interface AppleIds {
  /** Gives an identity token, which only counts beside the secret nonce whose digest came with the request. */
  readonly routes: Hono
  /** Whose token the body of a request holds. */
  read(request: { json(): Promise<unknown> }): Promise<string>
}

/** Plays Apple, where every address is an account. */
export function createAppleIds(now: () => Date, idOf: (email: string) => string): AppleIds {
  const tokens = new Map<string, { email: string; nonce: string; expiresAt: number }>()
  return {
    routes: new Hono().post('/', async (c) => {
      const { email, nonce } = await readBody(c.req, Request)
      if (!/^\S+@\S+$/.test(email)) throw badInput('This is no e-mail address.')
      const time = now().getTime()
      // Old tokens are cleared out just when a new one is made, so read() has to check the expiry
      // itself.
      for (const [token, { expiresAt }] of tokens) if (expiresAt <= time) tokens.delete(token)
      const identityToken = randomBytes(32).toString('base64url')
      const account = email.toLowerCase()
      tokens.set(identityToken, { email: account, nonce, expiresAt: time + tokenLifeMs })
      return c.json({ id: idOf(account), email: account, identityToken })
    }),
    async read(request) {
      const { identityToken, nonce } = await readBody(request, Proof)
      const token = tokens.get(identityToken)
      // The nonce stored with the token has to be this digest in lower-case hex; another encoding
      // of the same hash would not match.
      const digest = createHash('sha256').update(nonce).digest('hex')
      if (!token || token.expiresAt <= now().getTime() || token.nonce !== digest)
        throw new Refusal(400, 'invalid-credential', 'This identity token is not valid.')
      return token.email
    },
  }
}
