import { createServer } from 'node:http'

import { getRequestListener } from '@hono/node-server'
import { createLogger, createServer as createClientServer } from 'vite'

import { openLocalService } from '../service/localService'
import { belongsToService } from '../service/service'

const server = createServer()
const { port, service } = await openLocalService(server, '127.0.0.1')
const answer = getRequestListener(service.fetch)
const client = createClientServer({
  server: { middlewareMode: true, ws: { server } },
  customLogger: quietAboutAssets(),
})

server.on('request', async (request, response) => {
  // Read against a base, the path "//" would begin with a host.
  const url = new URL(`http://localhost${request.url}`)
  if (belongsToService(url)) void answer(request, response)
  else (await client).middlewares(request, response)
})

await client
console.log(`DORV is at http://localhost:${port}`)

/** The client imports its icons from `assets` on purpose, which Vite advises against for each of them. */
function quietAboutAssets() {
  const logger = createLogger()
  const { warn } = logger
  logger.warn = (message, options) => {
    if (!message.includes('Assets in public directory cannot be imported')) warn(message, options)
  }
  return logger
}
