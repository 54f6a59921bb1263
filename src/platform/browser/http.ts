import {
  HttpFailure,
  type Http,
  type HttpFailureKind,
  type HttpRequest,
  type HttpResponse,
} from '../http'

/** A page may neither send "Cookie" nor read "Set-Cookie": the back end knows these names too. */
export const sentCookies = 'x-dorv-cookie'
export const receivedCookies = 'x-dorv-set-cookie'

/** The calls name the language of the viewer's country: this is the one of their browser. */
export const browserLanguage = 'x-dorv-browser-language'

/** Only the local back end, at this origin, hears what the browser says of itself. */
export function browserHttp(fetch: typeof globalThis.fetch, localOrigin: string): Http {
  return {
    async send({ method, url, headers, body, timeoutMs, outlivesApp, signal }) {
      const limit = new AbortController()
      const startLimit = () => timeoutMs && setTimeout(() => limit.abort(), timeoutMs)
      let timer = startLimit()
      const signals = signal ? [limit.signal, signal] : [limit.signal]

      async function attempt<T>(work: () => Promise<T>): Promise<T> {
        try {
          return await work()
        } catch (error) {
          clearTimeout(timer)
          const kind: HttpFailureKind = limit.signal.aborted
            ? 'timeout'
            : signal?.aborted
              ? 'cancelled'
              : 'connection'
          throw new HttpFailure(kind, { cause: error })
        }
      }

      const response = await attempt(() =>
        fetch(url, {
          method,
          headers: [
            ...sentHeaders(headers),
            ...(url.startsWith(`${localOrigin}/`) ? ownHeaders() : []),
          ],
          body,
          credentials: 'omit',
          cache: 'no-store',
          keepalive: outlivesApp,
          signal: AbortSignal.any(signals),
        }),
      )
      clearTimeout(timer)
      timer = startLimit()
      return {
        status: response.status,
        statusText: response.statusText,
        headers: readHeaders(response.headers),
        async text() {
          const text = await attempt(() => response.text())
          clearTimeout(timer)
          return text
        },
      }
    },
  }
}

function ownHeaders(): [name: string, value: string][] {
  const language = globalThis.navigator?.language
  return language ? [[browserLanguage, language]] : []
}

/** The headers under the names by which a page may send them. */
export function sentHeaders(headers: HttpRequest['headers']): [name: string, value: string][] {
  return headers.map(([name, value]) => [
    name.toLowerCase() === 'cookie' ? sentCookies : name,
    value,
  ])
}

function readHeaders(headers: Headers): HttpResponse['headers'] {
  const list: [string, string][] = []
  headers.forEach((value, name) => {
    if (name !== receivedCookies) list.push([name, value])
    else
      for (const cookie of JSON.parse(decodeURIComponent(value)) as string[])
        list.push(['set-cookie', cookie])
  })
  return list
}
