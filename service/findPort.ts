import { createServer } from 'node:net'

/**
 * The port where a server can listen: PORT or 4300, or the next free one. Browsers keep what they
 * know by port, so each port has a state file of its own; two servers would write over each other.
 */
export async function findPort(host: string): Promise<{ port: number; stateFile: string }> {
  const first = Number(process.env.PORT) || 4300
  for (let port = first; port < first + 100; port++)
    if (await isFree(port, host))
      return { port, stateFile: `.state/service${port === 4300 ? '' : `-${port}`}.json` }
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
