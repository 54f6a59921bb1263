import { createServer } from 'node:net'

import { createService, type Service } from './service'

/**
 * The service as people start it, and the port where it is to listen: PORT or 4300, or the next free one.
 * Browsers keep what they know by port, so each port has a database of its own.
 */
export async function openLocalService(
  host: string,
  clientFolder?: string,
): Promise<{ port: number; service: Service }> {
  const port = await findPort(host)
  const database = `.state/service${port === 4300 ? '' : `-${port}`}.sqlite`
  const country = process.env.DORV_COUNTRY ?? ''
  try {
    return { port, service: createService({ database, clientFolder, country }) }
  } catch (error) {
    console.error((error as Error).message)
    process.exit(1)
  }
}

async function findPort(host: string): Promise<number> {
  const first = Number(process.env.PORT) || 4300
  for (let port = first; port < first + 100; port++) if (await isFree(port, host)) return port
  throw new Error(`No free port from ${first} on.`)
}

function isFree(port: number, host: string): Promise<boolean> {
  return new Promise((resolve, reject) => {
    const probe = createServer()
    probe.once('error', (error: NodeJS.ErrnoException) => {
      if (error.code === 'EADDRINUSE') resolve(false)
      else reject(error)
    })
    probe.listen(port, host, () => probe.close(() => resolve(true)))
  })
}
