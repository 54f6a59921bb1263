type Value = string | number | boolean | undefined

/**
 * A place in the app. Get one from its route, as in `workDetailLocation({ workId })`, and hand it to
 * `push` or `go`.
 */
export interface Location<Args = unknown, Result = unknown> {
  readonly route: Route<Args, Result>
  readonly args: Args
  /** For logs and comparisons: '/workdetail/42?seasonId=7'. */
  readonly text: string
}

/** One line of the route table: called with its arguments, it gives a location. */
export interface Route<Args = unknown, Result = unknown> {
  (...args: ArgumentsOf<Args>): Location<Args, Result>
  readonly path: string
  /** The page's own name, or its path. */
  readonly pageName: string
  /** The page appears and goes without a slide. */
  readonly instant: boolean
  /** The page is a tab of the hub. */
  readonly tab: boolean
}

// Without required arguments the object may be left out.
type ArgumentsOf<Args> = unknown extends Args
  ? // oxlint-disable-next-line typescript/no-explicit-any -- any route fits the plain `Route`
    any[]
  : // oxlint-disable-next-line typescript/no-empty-object-type -- asks whether {} would do
    {} extends Args
    ? [args?: Args]
    : [args: Args]

/**
 * Declares a route by the type of its arguments and of the page's result:
 *
 *     export const purchaseCoinLocation = route<{ targetCoin?: number }, PurchaseResult>({
 *       path: '/purchase-coin',
 *       query: ['targetCoin'],
 *     })
 *
 * Arguments that stand neither in the path nor in the query are handed over as they are.
 */
export function route<Args = object, Result = void>({
  path,
  query = [],
  pageName = path,
  tab = false,
  instant = tab,
}: {
  path: string
  query?: readonly (keyof Args & string)[]
  pageName?: string
  instant?: boolean
  tab?: boolean
}): Route<Args, Result> {
  const build = (args = {} as Args): Location<Args, Result> => {
    const values = args as Readonly<Record<string, Value>>
    const parameters = new URLSearchParams()
    for (const key of query) {
      const value = values[key]
      if (value !== undefined && value !== false && value !== '') parameters.set(key, `${value}`)
    }
    const filled = path.replace(/:(\w+)/g, (_, key: string) => encodeURIComponent(`${values[key]}`))
    const text = parameters.size > 0 ? `${filled}?${parameters}` : filled
    return { route: declared, args, text }
  }
  const declared = Object.assign(build, { path, pageName, instant, tab }) as Route<Args, Result>
  return declared
}
