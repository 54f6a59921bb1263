import { Hono } from 'hono'

import { browserLanguage } from '../src/platform/browser/http'
import { badInput } from './refusal'
import { onlyThisMachine } from './thisMachine'

export interface Failure {
  /**
   * A path ('/v1/users' stands for '/api/v1/users'), the beginning of one ('/v1/users/*'), or the
   * name of a GraphQL operation.
   */
  readonly at: string
  /** Only for this method. */
  readonly method?: string
  /**
   * A status with the body that goes with it, a success whose JSON breaks off, a connection that
   * is cut before the request arrives, one that is cut when all is done and only the answer is
   * missing ('lost'), or no answer at all.
   */
  readonly answer:
    | { readonly status: number; readonly body?: unknown }
    | 'brokenJson'
    | 'cut'
    | 'lost'
    | 'hang'
  /** How many requests fail before all is well again; every one when left out. */
  readonly times?: number
}

export type UploadedEvent =
  | {
      readonly channel: 'analytics'
      readonly userId: string
      readonly name: string
      readonly timestamp: number
      readonly items: Readonly<Record<string, string>>
    }
  | {
      readonly channel: 'eventLog'
      readonly userId: string
      readonly name: string
      readonly timestamp: number
      readonly segments: readonly string[]
    }

/** What tests and people can do to the service while it runs. */
export interface Controls {
  /** The country in which it sees every viewer; when empty, each by the language of their browser. */
  country: string
  /** How long every answer of the API takes longer. */
  latencyMs: number
  /**
   * How far the clock is ahead by which tickets, promotions and plans run. Set it forward to see
   * them return or end; sign-in keeps the true time.
   */
  clockAheadHours: number
  /** What the day's last draw gives; 0 leaves it to chance. */
  gachaCoins: number
  /** How long a promotion runs for those who join it now; 0 leaves that to the catalogue. */
  promotionSeconds: number
  /** The API answers 503 with these texts. */
  maintenance: { readonly title?: string; readonly message?: string } | null
  /** The API answers 426: this version of the client is too old. */
  forceUpdate: boolean
  /** What the remote configuration holds; clients have defaults for everything else. */
  remoteConfiguration: Readonly<Record<string, string | boolean>>
  /** Makes requests fail. Returns what ends it. */
  fail(failure: Failure): () => void
  readonly failures: readonly Failure[]
  /** The latest events that clients uploaded, oldest first. */
  readonly uploads: readonly UploadedEvent[]
  /** Back to how it started; uploads are forgotten too. */
  reset(): void
}

const keptUploads = 500

/** By language; all others are taken for America. */
const countries: Readonly<Record<string, string>> = { ja: 'JP', ko: 'KR', zh: 'TW' }

export interface ControlPanel {
  readonly controls: Controls
  record(event: UploadedEvent): void
  /** Where the sender of a request is. */
  countryOf(request: Request): string
  /** What stands in the way of a request, if anything does. */
  obstacleTo(request: Request): Promise<Obstacle | undefined>
}

type Obstacle = Response | 'cut' | 'lost' | 'hang'

export function createControls(country: string): ControlPanel {
  let failures: { failure: Failure; left: number }[] = []
  const uploads: UploadedEvent[] = []
  const start = {
    country,
    latencyMs: 0,
    clockAheadHours: 0,
    gachaCoins: 0,
    promotionSeconds: 0,
    maintenance: null,
    forceUpdate: false,
    remoteConfiguration: {},
  }

  const controls: Controls = {
    ...start,
    fail(failure) {
      const entry = { failure, left: failure.times ?? Infinity }
      failures.push(entry)
      return () => {
        failures = failures.filter((other) => other !== entry)
      }
    },
    get failures() {
      return failures.map(({ failure }) => failure)
    },
    uploads,
    reset() {
      Object.assign(controls, start)
      failures = []
      uploads.length = 0
    },
  }

  async function nextFailure(request: Request) {
    if (failures.length === 0) return undefined
    const { pathname } = new URL(request.url)
    const operation = pathname === '/api/v1/graphql' ? await operationName(request) : undefined
    const entry = failures.find(
      ({ failure: { at, method } }) =>
        (method ?? request.method).toUpperCase() === request.method &&
        (at === operation || covers(at, pathname)),
    )
    if (entry && --entry.left <= 0) failures = failures.filter((other) => other !== entry)
    return entry?.failure.answer
  }

  return {
    controls,
    record(event) {
      uploads.push(event)
      if (uploads.length > keptUploads) uploads.shift()
    },
    countryOf({ headers }) {
      const language = headers.get(browserLanguage) ?? headers.get('accept-language') ?? ''
      return controls.country.toUpperCase() || (countries[language.slice(0, 2)] ?? 'US')
    },
    async obstacleTo(request) {
      const { pathname } = new URL(request.url)
      const isApi = pathname.startsWith('/api/')
      if (isApi && controls.latencyMs > 0)
        await new Promise((resolve) => setTimeout(resolve, controls.latencyMs))
      const answer = await nextFailure(request)
      if (answer === 'cut' || answer === 'lost' || answer === 'hang') return answer
      if (answer === 'brokenJson') return responseOf(200, '{"data": {"items": [')
      if (answer) return responseOf(answer.status, answer.body)
      if (!isApi) return undefined
      // Clients take the news from a GraphQL answer only when it is no JSON, as a gateway sends it.
      const page = pathname === '/api/v1/graphql' ? '<h1>Not now</h1>' : undefined
      if (controls.forceUpdate)
        return responseOf(426, page ?? { error: 'FORCE_UPDATE', message: 'Force update required.' })
      if (controls.maintenance) return responseOf(503, page ?? controls.maintenance)
      return undefined
    },
  }
}

/** A text is sent as it is, as the page of a gateway when it looks like one. */
function responseOf(status: number, body: unknown = {}) {
  if (status === 204 || status === 304) return new Response(null, { status })
  const text = typeof body === 'string' ? body : JSON.stringify(body)
  const type = text.startsWith('<') ? 'text/html; charset=utf-8' : 'application/json'
  return new Response(text, { status, headers: { 'content-type': type } })
}

function covers(at: string, pathname: string) {
  return [pathname, pathname.replace(/^\/api(?=\/)/, '')].some((path) =>
    at.endsWith('*') ? path.startsWith(at.slice(0, -1)) : path === at,
  )
}

async function operationName(request: Request): Promise<string | undefined> {
  const text = await request.clone().text()
  return /\b(?:query|mutation)\s+(\w+)/.exec(text)?.[1]
}

const settable = [
  'country',
  'latencyMs',
  'clockAheadHours',
  'gachaCoins',
  'promotionSeconds',
  'maintenance',
  'forceUpdate',
  'remoteConfiguration',
] as const

/**
 * The same by HTTP, for people at this machine:
 *
 *     curl localhost:4300/local
 *     curl -X PATCH localhost:4300/local -d '{"latencyMs": 800, "country": "KR"}'
 *     curl -X PATCH localhost:4300/local -d '{"clockAheadHours": 23}'
 *     curl -X PATCH localhost:4300/local -d '{"promotionSeconds": 60}'
 *     curl -X PATCH localhost:4300/local -d '{"gachaCoins": 500}'
 *     curl -X PATCH localhost:4300/local -d '{"maintenance": {"title": "Back at noon"}}'
 *     curl -X PATCH localhost:4300/local -d '{"failures": [{"at": "/v1/tabs", "answer": "cut"}]}'
 *     curl -X PATCH localhost:4300/local -d '{"failures": [{"at": "/store/purchases", "answer": "lost"}]}'
 *     curl -X DELETE localhost:4300/local
 */
export function controlRoutes({ controls }: ControlPanel): Hono {
  return new Hono()
    .use(onlyThisMachine)
    .get('/', (c) => c.json(controls))
    .patch('/', async (c) => {
      const changes: unknown = await c.req.json().catch(() => {
        throw badInput('The body is no JSON.')
      })
      for (const [name, value] of Object.entries(changes ?? {})) {
        const known = settable.find((other) => other === name)
        if (known && typeof value === typeof controls[known])
          Object.assign(controls, { [known]: value })
        else if (name === 'failures' && Array.isArray(value) && value.every(isFailure))
          value.forEach(controls.fail)
        else throw badInput(`${name} can't be set to that`)
      }
      return c.json(controls)
    })
    .delete('/', (c) => {
      controls.reset()
      return c.json(controls)
    })
}

const isFailure = (given: Partial<Failure> | null): given is Failure =>
  typeof given?.at === 'string' && isAnswer(given.answer)

function isAnswer(given: Failure['answer'] | undefined) {
  if (typeof given !== 'object') return ['brokenJson', 'cut', 'lost', 'hang'].includes(given!)
  return given?.status >= 200 && given.status < 600
}
