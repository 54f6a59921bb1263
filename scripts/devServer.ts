import { getRequestListener } from '@hono/node-server'
import { createServer } from 'vite'

import { findPort } from '../service/findPort'
import { belongsToService, createService } from '../service/service'

const host = '127.0.0.1'
const { port, stateFile } = await findPort(host)
const service = createService({ stateFile, country: process.env.DORV_COUNTRY })
const answer = getRequestListener(service.fetch)

const server = await createServer({
  server: { host, port, strictPort: true },
  plugins: [
    {
      name: 'local-back-end',
      configureServer({ middlewares }) {
        middlewares.use((request, response, next) => {
          const url = new URL(request.url ?? '/', 'http://localhost')
          if (belongsToService(url)) void answer(request, response)
          else next()
        })
      },
    },
  ],
})
await server.listen()
server.printUrls()
