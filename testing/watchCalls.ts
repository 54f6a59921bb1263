import type { Service } from '../service/service'

/**
 * All calls from now on that reach the service, in their order: 'GET /v1/tabs', with the body if there is one,
 * or the name of a GraphQL operation. What is told of the app's use is left out.
 */
export function watchCalls(service: Service): string[] {
  const calls: string[] = []
  const { fetch } = service
  const watched: Service['fetch'] = async (request, ...more) => {
    const { pathname } = new URL(request.url)
    const path = pathname.replace(/^\/api/, '')
    const body = await request.clone().text()
    const operation = path.endsWith('/graphql') && /(?:query|mutation) (\w+)/.exec(body)?.[1]
    if (path !== '/analytics_events')
      calls.push(operation || `${request.method} ${path} ${body}`.trim())
    return fetch(request, ...more)
  }
  Object.assign(service, { fetch: watched })
  return calls
}
