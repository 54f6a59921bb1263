import { createServer } from 'node:http'

import { getRequestListener } from '@hono/node-server'
import { createServer as createClientServer } from 'vite'

import { openLocalService } from '../service/localService'
import { belongsToService } from '../service/service'

const server = createServer()
const { port, service } = await openLocalService(server, '127.0.0.1')
const answer = getRequestListener(service.fetch)
const client = createClientServer({ server: { middlewareMode: true, ws: { server } } })

server.on('request', async (request, response) => {
  const url = new URL(request.url ?? '/', 'http://localhost')
  if (belongsToService(url)) void answer(request, response)
  else (await client).middlewares(request, response)
})

await client
console.log(`DORV is at http://localhost:${port}`)
