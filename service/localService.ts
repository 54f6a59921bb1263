import { once } from 'node:events'
import { createServer, type Server } from 'node:net'

import { createService, type Service } from './service'

/**
 * The service as people start it. The server listens on PORT or 4300, or on the next free one, before
 * anything else happens: of two that start at once, each has a port of its own. Browsers keep what they
 * know by port, so each port has a database, too.
 */
export async function openLocalService(
  server: Server,
  host: string,
  clientFolder?: string,
): Promise<{ port: number; service: Service }> {
  try {
    const port = await listen(server, host)
    const database = `.state/service${port === 4300 ? '' : `-${port}`}.sqlite`
    const country = process.env.DORV_COUNTRY ?? ''
    return { port, service: createService({ database, clientFolder, country }) }
  } catch (error) {
    console.error((error as Error).message)
    process.exit(1)
  }
}

async function listen(server: Server, host: string): Promise<number> {
  const first = Number(process.env.PORT || 4300)
  if (!(first > 0 && first < 65_536)) throw new Error('PORT has to be a number from 1 to 65535.')
  for (let port = first; port < first + 100; port++)
    if ((await isFreeOnLocalhost(port)) && (await takes(server, port, host))) return port
  throw new Error(`No free port from ${first} on.`)
}

/** Browsers look for `localhost` at both addresses. A machine that lacks one has nobody there. */
async function isFreeOnLocalhost(port: number): Promise<boolean> {
  for (const address of ['127.0.0.1', '::1']) {
    const probe = createServer()
    if (!(await takes(probe, port, address).catch(() => true))) return false
    if (probe.listening) await new Promise((resolve) => probe.close(resolve))
  }
  return true
}

/** False when another program has the port. */
async function takes(server: Server, port: number, address: string): Promise<boolean> {
  server.listen(port, address)
  try {
    await once(server, 'listening')
    return true
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'EADDRINUSE') return false
    throw error
  }
}
