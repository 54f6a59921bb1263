import type { App } from '../core/app'
import { runRemoteCall } from './remoteCall'

type Method = (app: App, ...args: never[]) => Promise<unknown>

/**
 * The calls of one domain of the back end. A method is declared by `rest` or `graphql`, or is any
 * function that needs more than one request. It fails with an AppError only, which names the data
 * source and the method.
 *
 *     export const TabRemoteDataSource = dataSource('TabRemoteDataSource', {
 *       getTabs: rest({ method: 'GET', path: '/v1/tabs', answer: ResponseTabsGetResponseBody }),
 *     })
 *     const { tabs } = await TabRemoteDataSource.getTabs(app)
 */
export function dataSource<M extends object>(name: string, methods: M): M {
  const calls = Object.entries<Method>(methods as Record<string, Method>).map(
    ([method, call]): [string, Method] => [
      method,
      (app, ...args) => runRemoteCall(app, `${name}.${method}`, () => call(app, ...args)),
    ],
  )
  return Object.fromEntries(calls) as M
}
