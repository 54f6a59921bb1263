import { getRequestListener } from '@hono/node-server'
import { createServer } from 'vite'

import { openLocalService } from '../service/localService'
import { belongsToService } from '../service/service'

const host = '127.0.0.1'
const { port, service } = await openLocalService(host)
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
