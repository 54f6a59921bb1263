import type { MiddlewareHandler } from 'hono'

import { Refusal } from './refusal'

/** What @hono/node-server hands over beside the request. Calls without it come from this process. */
export interface Connection {
  readonly incoming?: { readonly socket: { readonly remoteAddress?: string } }
  readonly outgoing?: { destroy(): void }
}

const localName = /^(?:(?:.+\.)?localhost|127(?:\.\d+){3}|\[::1\])$/
const localAddress = /^(?:(?:::ffff:)?127(?:\.\d+){3}|::1)$/

/** What web servers add when they hand on the call of somebody else. */
const handedOn = /^(?:x-)?forwarded\b|^via$/

/**
 * Refuses other devices, those behind a web server on this machine, and web pages that get here by a name
 * of their own. An address that is gone belonged to somebody who has hung up since.
 */
export const onlyThisMachine: MiddlewareHandler = async (c, next) => {
  const connection: Connection | undefined = c.env
  const caller = connection?.incoming?.socket
  const isNear = !caller || localAddress.test(caller.remoteAddress ?? '')
  const isHandedOn = Object.keys(c.req.header()).some((name) => handedOn.test(name))
  if (!isNear || isHandedOn || !localName.test(new URL(c.req.url).hostname))
    throw new Refusal(403, 'FORBIDDEN', 'Only this machine may do that, by the name localhost.')
  await next()
}
