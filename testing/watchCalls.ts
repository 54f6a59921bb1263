import type { Service } from '../service/service'

/**
 * All calls from now on that reach the service, in their order: 'GET /v1/tabs', or the name of a GraphQL
 * operation. What is told of the app's use is left out.
 */
export function watchCalls(service: Service): string[] {
  const calls: string[] = []
  const { fetch } = service
  const watched: Service['fetch'] = async (request, ...more) => {
    const { pathname } = new URL(request.url)
    const path = pathname.replace(/^\/api/, '')
    const operation = path.endsWith('/graphql')
      ? /(?:query|mutation) (\w+)/.exec(await request.clone().text())?.[1]
      : undefined
    if (path !== '/analytics_events') calls.push(operation ?? `${request.method} ${path}`)
    return fetch(request, ...more)
  }
  Object.assign(service, { fetch: watched })
  return calls
}
