/*
 * Serves the back end and the built client. PORT says where, 4300 or the next free one by default.
 * Only this machine reaches it. With --network (or HOST=0.0.0.0) every device in the same network
 * does: npm start -- --network
 * DORV_COUNTRY is where it sees its viewers, such as KR; by default the language of their browsers says it.
 * What viewers did is kept in .state; delete that folder to begin anew.
 */
import { createServer } from 'node:http'
import { networkInterfaces } from 'node:os'

import { getRequestListener } from '@hono/node-server'

import { inTurn } from './inTurn'
import { openLocalService } from './localService'

const host = process.argv.includes('--network') ? '0.0.0.0' : process.env.HOST || '127.0.0.1'
const server = createServer()
const { port, service } = await openLocalService(server, host, 'dist/local')
const answer = getRequestListener(inTurn(service.fetch))
server.on('request', (request, response) => {
  // The addresses in its answers begin as those of the page, which may come from a server with https.
  if (request.headers['x-forwarded-proto'] === 'https')
    request.url = `https://${request.headers.host}${request.url}`
  void answer(request, response)
})

const isOpen = host === '0.0.0.0' || host === '::'
console.log(`DORV is at http://${isOpen || host === '127.0.0.1' ? 'localhost' : host}:${port}`)
const address = isOpen && localNetworkAddress()
if (address) console.log(`On a phone in the same network: http://${address}:${port}`)

for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.once(signal, () => {
    service.close()
    server.close()
    process.exit(0)
  })

function localNetworkAddress(): string | undefined {
  return Object.values(networkInterfaces())
    .flat()
    .find((address) => address?.family === 'IPv4' && !address.internal)?.address
}
