import { getRequestListener } from '@hono/node-server'
import { createServer } from 'vite'

import { createService, isServicePath } from '../service/service'

const service = createService({
  stateFile: '.state/service.json',
  country: process.env.DORV_COUNTRY,
})
const answer = getRequestListener(service.fetch)

const server = await createServer({
  server: { port: Number(process.env.PORT ?? 4300) },
  plugins: [
    {
      name: 'local-back-end',
      configureServer({ middlewares }) {
        middlewares.use((request, response, next) => {
          const { pathname } = new URL(request.url ?? '/', 'http://localhost')
          if (isServicePath(pathname)) void answer(request, response)
          else next()
        })
      },
    },
  ],
})
await server.listen()
server.printUrls()
