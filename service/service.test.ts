/*
 * Hands requests straight to the fetch method of a service and checks what comes back. Tests that
 * need a service create their own, with a clock where time matters and a client folder where files
 * matter. That folder lies inside a temporary one, made before each test and deleted after it. The
 * cases lead from accounts and refused input through web pages, country and the local controls to
 * the files served and the paths that count as the service's own.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { brotliDecompressSync } from 'node:zlib'

import { afterEach, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest'

import { browserHttp } from '../src/platform/browser/http'
import { createTestViewer } from '../testing/serviceViewer'
import { belongsToService, createService } from './service'

let folder: string
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'dorv-'))
})
afterEach(() => rmSync(folder, { recursive: true }))

const episodePath = '/v1/viewing-episode-histories/rainy-husband-1-e2'
const restartPoints = '/v1/users/episode-restart-points'
/**
 * Matches a list of exactly one item, whose other fields don't matter.
 */
const watched = (restartPoint: number) => ({
  items: [
    expect.objectContaining({ episode_id: 'rainy-husband-1-e2', restart_point: restartPoint }),
  ],
})

describe('accounts', () => {
  test('a viewer needs a token that is valid now, and an account', async () => {
    // The service's clock reads this variable at each call, so adding to it lets time pass without
    // waiting.
    let time = Date.parse('2026-10-01T00:00:00Z')
    const service = createService({ now: () => new Date(time) })
    const viewer = await createTestViewer(service)
    const ask = async (authorization: string) =>
      (
        await service.fetch(
          new Request('http://localhost/api/v1/users', { headers: { authorization } }),
        )
      ).status

    expect((await viewer.send('GET', '/v1/users')).status).toBe(200)
    // Headers drop the space at the end, so the service gets the bare word without a token.
    expect(await ask('Bearer ')).toBe(401)
    // A refresh token is genuine but of the wrong kind: it serves to get an ID token, not to make
    // requests.
    expect(await ask(`Bearer ${viewer.refreshToken}`)).toBe(401)
    // 61 minutes later the token that worked above must have run out.
    time += 61 * 60 * 1000
    expect((await viewer.send('GET', '/v1/users')).status).toBe(401)
  })

  test('signing up again gives the account that exists', async () => {
    const service = createService()
    const viewer = await createTestViewer(service)
    const { body: first } = await viewer.send('GET', '/v1/users')
    // Differs from the first sign-up, so an equal body below shows that nothing was overwritten.
    const again = { avatarId: 'cat', name: 'Someone else', sex: 1 }
    expect(await viewer.send('POST', '/v1/users', again)).toEqual({ status: 200, body: first })
  })

  test('a viewer sees only what is theirs', async () => {
    const service = createService()
    const one = await createTestViewer(service)
    const other = await createTestViewer(service)
    // Both viewers are on the same service, so the empty list of the other shows that histories
    // are kept apart by account.
    await one.send('PUT', episodePath, { restartPoint: 9 })
    expect((await one.send('GET', restartPoints)).body).toMatchObject(watched(9))
    expect((await other.send('GET', restartPoints)).body).toMatchObject({ items: [] })
  })
})

/**
 * 100,000 levels that are never closed, about 400,000 characters. That is far less than the body
 * refused with 413 below, so it is the nesting that has to be refused, with 400 and not with a
 * crash.
 */
const nested = `{ ${'a { '.repeat(100_000)}`

// None of these requests carries a token, so the oversized sign-up must be refused for its size
// before anybody asks who sent it. The last body is the text "null", which is valid JSON but no
// object.
test.each([
  ['/api/v1/graphql', 400, { query: nested }],
  ['/api/v1/users', 413, { avatarId: 'fox', name: 'R'.repeat(2_000_000), sex: 1 }],
  ['/api/v1/graphql', 400, { query: '{ seasonSearchRanking { rank } }', variables: 5 }],
  ['/analytics_events', 400, { user_id: 'me', events: [null] }],
  ['/identity/token', 400, null],
])('%s refuses with %i what it can’t use', async (path, status, body) => {
  const init = { method: 'POST', body: JSON.stringify(body) }
  expect((await createService().fetch(new Request(`http://localhost${path}`, init))).status).toBe(
    status,
  )
})

test('a web page is read in the name of the viewer that the client announced, who does nothing by it', async () => {
  const service = createService()
  const { refreshToken } = await createTestViewer(service)
  const send = (path: string, init: RequestInit) =>
    service.fetch(new Request(`http://localhost${path}`, init))
  const body = JSON.stringify({ refreshToken })
  const { idToken } = await (await send('/identity/token', { method: 'POST', body })).json()

  // The ID token goes in a header of its own here, and the answer hands back a cookie that stands
  // for the viewer.
  const announced = await send('/identity/web-page', { method: 'POST', headers: { jwt: idToken } })
  // Keeps only the name and value; the attributes after the first semicolon are for the browser
  // and are not sent back.
  const cookie = announced.headers.get('set-cookie')!.split(';')[0]!
  expect((await send('/api/v1/users', { headers: { cookie } })).status).toBe(200)
  const ticket = '/api/v1/episodes/rainy-husband-1-e6/use-free-ticket'
  // The same cookie that could read above is refused for a POST, so spending a ticket takes more
  // than the cookie.
  expect((await send(ticket, { method: 'POST', headers: { cookie } })).status).toBe(401)
  // A token that can't be read must not leave a cookie behind either.
  const stranger = await send('/identity/web-page', { method: 'POST', headers: { jwt: 'x' } })
  expect([stranger.status, stranger.headers.get('set-cookie')]).toEqual([401, null])
})

test.each([
  ['ja-JP', 'JP'],
  ['ko', 'KR'],
  ['zh-TW', 'TW'],
  ['pt-BR', 'US'],
])('a browser in %s is taken for one in %s, whatever the app speaks', async (language, country) => {
  const service = createService({ country: '' })
  // Keeps what the client passes on for each call, so that the headers of the second can be looked
  // at below.
  const asked: RequestInit[] = []
  vi.stubGlobal('navigator', { language })
  // Runs even if an expectation fails, so the false navigator doesn't reach other tests.
  onTestFinished(() => void vi.unstubAllGlobals())
  const http = browserHttp((url, init) => {
    asked.push(init!)
    return service.fetch(new Request(url as string, init))
  }, 'http://localhost')
  // Japanese in every case, while the expected country differs: it has to come from the browser's
  // language and not from this header.
  const headers = [['accept-language', 'ja']] as const
  const url = 'http://localhost/api/v1/users/location'
  const answer = await http.send({ method: 'GET', url, headers })
  expect(JSON.parse(await answer.text())).toEqual({ ipInfo: { country } })
  // This address begins with the same text as the service's but names another host, so its headers
  // must go out unchanged.
  await http.send({ method: 'GET', url: 'http://localhost.example/', headers })
  expect(asked[1]!.headers).toEqual(headers)
})

test('answers say what time it is for the service', async () => {
  const service = createService({ now: () => new Date('2026-10-01T00:00:00Z') })
  // 30 hours after midnight on 1 October is 06:00 on the 2nd, the date expected below.
  service.controls.clockAheadHours = 30
  const answer = await service.fetch(new Request('http://localhost/api/v1/users/location'))
  expect(answer.headers.get('date')).toBe('Fri, 02 Oct 2026 06:00:00 GMT')
})

test.each([
  ['http://localhost:4300', '127.0.0.1', 200],
  ['http://[::1]:4300', '::ffff:127.0.0.1', 200],
  ['http://localhost:4300', '192.168.1.20', 403],
  ['http://127.0.0.1.example', '127.0.0.1', 403],
  // Somebody who has hung up before it was their turn.
  ['http://localhost:4300', undefined, 403],
  // Anybody, by way of a web server on this machine.
  ['https://localhost', '127.0.0.1', 403, { 'x-forwarded-proto': 'https' }],
  ['http://localhost', '127.0.0.1', 403, { forwarded: 'for=192.168.1.20' }],
])(
  'the controls answer %s to a caller at %s with %i',
  async (origin, remoteAddress, status, headers?: Record<string, string>) => {
    const service = createService()
    const init = { method: 'PATCH', body: '{"forceUpdate":true}', headers }
    const call = new Request(`${origin}/local`, init)
    // Stands in for the Node connection from which the service learns the caller's address.
    const answer = await service.fetch(call, { incoming: { socket: { remoteAddress } } })
    expect(answer.status).toBe(status)
    // A refusal must come before the change is made, not only show in the status.
    expect(service.controls.forceUpdate).toBe(status === 200)
  },
)

describe('files', () => {
  test('only those of the client are served, and pages lead to its index', async () => {
    const clientFolder = join(folder, 'client')
    mkdirSync(join(clientFolder, 'assets'), { recursive: true })
    // Lies one level above the client folder, where only a path that climbs out could reach it.
    writeFileSync(join(folder, 'secret.txt'), 'secret')
    writeFileSync(join(clientFolder, 'index.html'), 'index')
    writeFileSync(join(clientFolder, 'assets', 'main.js'), 'main()')
    const service = createService({ clientFolder })
    const get = async (path: string, range = '') => {
      const headers = range ? { range } : undefined
      const answer = await service.fetch(new Request(`http://localhost${path}`, { headers }))
      // Without a content-range two spaces are left between status and body, as in "200  index".
      return `${answer.status} ${answer.headers.get('content-range') ?? ''} ${await answer.text()}`
    }

    expect(await get('/')).toBe('200  index')
    expect(await get('/workdetail/moon-inn')).toBe('200  index')
    expect(await get('/assets/main.js')).toBe('200  main()')
    // main() has 6 bytes, numbered 0 to 5. The range 0-3 gives "main", -2 the last two, and 6-
    // begins past the end, which is answered with 416 and the size alone.
    expect(await get('/assets/main.js', 'bytes=0-3')).toBe('206 bytes 0-3/6 main')
    expect(await get('/assets/main.js', 'bytes=-2')).toBe('206 bytes 4-5/6 ()')
    expect(await get('/assets/main.js', 'bytes=6-')).toBe('416 bytes */6 ')
    // %2f is an encoded slash, which URL parsing leaves as it is, so the dots before it aren't
    // resolved on the way and reach the service. Decoded, both of these paths would lead to
    // secret.txt.
    for (const path of ['/assets/gone.js', '/..%2fsecret.txt', '/assets/..%2f..%2fsecret.txt'])
      expect(await get(path)).toMatch(/^404/)
    // The app would open inside itself.
    expect(await get('/event/long-over')).toMatch(/^404/)
    expect(await get('/media/..%2fservice.ts')).toMatch(/^404/)
  })

  test('texts travel compressed as the browser can read them, pictures as they are', async () => {
    const clientFolder = join(folder, 'client')
    mkdirSync(clientFolder)
    const script = 'play();'.repeat(500)
    writeFileSync(join(clientFolder, 'main.js'), script)
    // The same content as the script, so only the kind of file can explain why it isn't
    // compressed.
    writeFileSync(join(clientFolder, 'logo.png'), script)
    const service = createService({ clientFolder })
    const get = async (path: string, headers: Record<string, string>) => {
      const answer = await service.fetch(new Request(`http://localhost${path}`, { headers }))
      return { answer, content: Buffer.from(await answer.arrayBuffer()) }
    }

    const accepted = { 'accept-encoding': 'gzip, deflate, br' }
    const { answer, content } = await get('/main.js', accepted)
    expect(Object.fromEntries(answer.headers)).toMatchObject({
      'content-encoding': 'br',
      vary: 'accept-encoding',
    })
    expect(brotliDecompressSync(content).toString()).toBe(script)
    const etag = answer.headers.get('etag')!
    // With the same encodings accepted, the tag still fits and no content is sent.
    expect((await get('/main.js', { ...accepted, 'if-none-match': etag })).answer.status).toBe(304)

    // The tag belongs to the compressed form. A client that doesn't accept it must get the whole
    // plain text, not a 304.
    const plain = await get('/main.js', { 'if-none-match': etag })
    expect([plain.answer.status, plain.content.toString()]).toEqual([200, script])
    // Ranges count the bytes of the plain text, even for a client that accepts compression: the
    // first 6 are "play()".
    const part = await get('/main.js', { ...accepted, range: 'bytes=0-5' })
    expect(part.content.toString()).toBe('play()')
    expect((await get('/logo.png', accepted)).answer.headers.has('content-encoding')).toBe(false)

    // The service has already sent this file compressed, so neither an old copy nor the old tag
    // may outlive the change.
    writeFileSync(join(clientFolder, 'main.js'), 'pause()')
    const changed = await get('/main.js', { ...accepted, 'if-none-match': etag })
    expect(brotliDecompressSync(changed.content).toString()).toBe('pause()')
  })

  test('each catalogue has addresses of its own for pictures with lettering', async () => {
    const service = createService()
    const posterFor = async (language: string) => {
      const headers = { 'accept-language': language }
      const url = 'http://localhost/api/v2/works/moon-inn/seasons'
      const { seasons } = await (await service.fetch(new Request(url, { headers }))).json()
      return seasons[0].thumbnailUrl as string
    }
    const bytesOf = async (url: string) =>
      Buffer.from(await (await service.fetch(new Request(url))).arrayBuffer())

    const [japanese, english, korean] = await Promise.all(['ja', 'en', 'ko'].map(posterFor))
    // Korean viewers get the pictures with English lettering, at the same address.
    expect(korean).toBe(english)
    expect(await bytesOf(japanese!)).not.toEqual(await bytesOf(english!))
    // These are still promises, awaited in the expectation below. An empty prefix asks for the
    // Japanese picture, en/ for the one used abroad.
    const [shared, sharedAbroad] = ['', 'en/'].map((folder) =>
      bytesOf(`http://localhost/media/${folder}shared/moon-inn-1.png`),
    )
    expect(await shared).not.toEqual(await sharedAbroad)
  })

  // Beginning with the same letters isn't enough, as /apiary.js shows. A search with its words in
  // the path belongs to the service, while /search with a query is a page of the client.
  test.each([
    ['/api/v1/users', true],
    ['/media/avatars/fox.svg', true],
    ['/zh/rules/privacy-policy', true],
    ['/help/ja', true],
    ['/search/night%20train?user_id=me&received_at=1', true],
    ['/search?keyword=night', false],
    ['/workdetail/12', false],
    ['/apiary.js', false],
  ])('%s belongs to the service: %s', (path, expected) => {
    expect(belongsToService(new URL(path, 'http://localhost'))).toBe(expected)
  })
})
