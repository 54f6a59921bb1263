/*
 * Sends REST and GraphQL calls through the real network code to a simulated back end, and checks
 * what callers, logs and crash reports get to see. Most tests fix the back end's answer with
 * `probing`, call an operation of `Probe`, and then look at the result, at the error caught by
 * `failureOf`, or at the requests kept by the spy. Time moves only where a test advances it, so
 * waiting and timeouts are checked to the millisecond.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'

import { createTestApp, type Failure } from '../../testing/testApp'
import { settle } from '../../testing/testClock'
import type { App } from '../core/app'
import { AppError, type AppErrorKind } from '../core/appError'
import { sleep } from '../core/clock'
import { evenIfAnswerLost } from '../core/lostAnswer'
import { systemStatusAtom, type SystemStatusInfo } from '../core/systemStatus'
import { enumeration, fallback, int, list, optional, record, text } from '../models/record'
import { dataSource } from './dataSource'
import { graphql } from './graphql'
import { restClient } from './headers'
import { networkCallsAtom } from './networkLog'
import { rest } from './rest'
import { UserRemoteDataSource } from './sources/user'
import { UsernameValidationRemoteDataSource } from './sources/usernameValidation'

const Answer = record('Answer', { count: int })

/**
 * The operations differ in what they demand of an answer: `read` needs a body that fits,
 * `readIfAny` accepts none, and `spend` declares no answer at all. `look` has path arguments, a
 * fixed query value and a header that collides with a common one. The name given here and the key
 * of the operation make the tag in `debugInfo`, such as 'Probe.read'.
 */
const Probe = dataSource('Probe', {
  read: rest({ method: 'GET', path: '/v1/probe', answer: Answer }),
  readIfAny: rest({ method: 'GET', path: '/v1/probe', answer: optional(Answer) }),
  spend: rest({ method: 'POST', path: '/v1/probe' }),
  look: rest({
    method: 'GET',
    path: '/v1/users/{providerName}/{providerSub}',
    query: { variant: text, cursor: optional(int), perPage: 20 },
    headers: { 'Time-Zone': 'Asia/Tokyo' },
  }),
  ask: graphql({
    document: 'query Ask($ids: [ID!]!) { mood(ids: $ids) }',
    variables: { ids: list(text) },
    answer: record({ mood: fallback(enumeration('Mood', ['GOOD', 'BAD']), 'BAD') }),
    result: ({ mood }) => mood,
  }),
})

/**
 * The error thrown on success isn't caught by the second handler, which belongs to the same
 * `then`. A call that succeeds against expectation therefore fails the test instead of passing as
 * a failure.
 */
const failureOf = (call: Promise<unknown>) =>
  call.then(
    () => {
      throw new Error('The call succeeded')
    },
    (error: unknown) => error as AppError,
  )

/** An App whose requests are kept, over a back end that answers every probe in one way. */
function probing(answer: Failure['answer'], options: Parameters<typeof createTestApp>[0] = {}) {
  const made = createTestApp(options)
  made.service.controls.fail({ at: '/v1/probe', answer })
  // GraphQL operations share one path, so this one is picked out by its operation name.
  made.service.controls.fail({ at: 'Ask', answer })
  // The spy has no implementation of its own: requests still reach the simulated back end.
  const requests = vi.spyOn(made.app.platform.http, 'send')
  return { ...made, requests }
}

// Timers faked for a hanging call would otherwise stay in place for the tests that follow.
afterEach(() => vi.useRealTimers())

const active: SystemStatusInfo = { status: 'active' }
const closed = { title: 'Back soon', message: 'At noon' }
const page = '<h1>Not now</h1>'
/**
 * Errors arrive with status 200, one for each code given. A code of undefined stands for an error
 * that doesn't say what went wrong.
 */
const graphQLErrors = (...codes: (string | undefined)[]) => ({
  status: 200,
  body: { data: null, errors: codes.map((code) => ({ message: 'no', extensions: { code } })) },
})

describe('every failure is one kind of AppError', () => {
  const askRest = (app: App) => Probe.read(app)
  const askGraphQL = (app: App) => Probe.ask(app, { ids: [] })

  // The last column is the system status expected afterwards, 'active' if left out. For GraphQL, a
  // 503 closes the app only when its body is no JSON: the page does, the decoded `closed` object
  // doesn't. Error codes are trimmed and upper-cased, so ' bad_user_input ' is a ClientError. One
  // unknown code decides for the whole answer: 'UNAUTHENTICATED' beside undefined is Unexpected,
  // while beside 'BAD_USER_INPUT' it is Unauthorized.
  test.each<[AppErrorKind, (app: App) => Promise<unknown>, Failure['answer'], SystemStatusInfo?]>([
    ['Unauthorized', askRest, { status: 401 }],
    ['ClientError', askRest, { status: 404 }],
    ['ServerError', askRest, { status: 502 }],
    ['ForceUpdate', askRest, { status: 426 }, { status: 'forceUpdate' }],
    ['Maintenance', askRest, { status: 503, body: closed }, { status: 'maintenance', ...closed }],
    ['Maintenance', askRest, { status: 503, body: page }, { status: 'maintenance' }],
    ['ParseError', askRest, 'brokenJson'],
    ['ParseError', askRest, { status: 200, body: { count: 'many' } }],
    ['ParseError', askRest, { status: 200, body: '' }],
    ['NoConnection', askRest, 'cut'],
    ['Timeout', askRest, 'hang'],
    ['Unauthorized', askGraphQL, graphQLErrors('BAD_USER_INPUT', 'UNAUTHENTICATED')],
    ['ClientError', askGraphQL, graphQLErrors(' bad_user_input ')],
    ['Unexpected', askGraphQL, graphQLErrors('UNAUTHENTICATED', undefined)],
    ['Unexpected', askGraphQL, graphQLErrors('OUT_OF_STOCK')],
    ['ServerError', askGraphQL, { status: 500, body: page }],
    ['ForceUpdate', askGraphQL, { status: 426, body: page }, { status: 'forceUpdate' }],
    ['Maintenance', askGraphQL, { status: 503, body: page }, { status: 'maintenance' }],
    ['Maintenance', askGraphQL, { status: 503, body: closed }],
    ['ParseError', askGraphQL, 'brokenJson'],
    ['ParseError', askGraphQL, { status: 200, body: { data: { mood: 3 } } }],
    ['ParseError', askGraphQL, { status: 200, body: { data: null } }],
    ['ParseError', askGraphQL, { status: 200, body: { errors: { message: 'no' } } }],
    ['NoConnection', askGraphQL, 'cut'],
    ['Timeout', askGraphQL, 'hang'],
  ])('%s', async (kind, call, answer, status = active) => {
    // The fakes must be in place before the call sets its timeout, as a timer that is already
    // running would not be moved by them.
    if (answer === 'hang') vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
    const { app } = probing(answer)
    const failure = failureOf(call(app))
    // Lets the call get as far as its timer; advancing the time earlier would pass before there is
    // anything to fire.
    await settle()
    if (answer === 'hang') vi.advanceTimersByTime(30_000)
    const error = await failure
    expect(error).toBeInstanceOf(AppError)
    expect(error.kind).toBe(kind)
    expect(error.debugInfo).toBe(call === askRest ? 'Probe.read' : 'Probe.ask')
    expect(app.store.get(systemStatusAtom)).toEqual(status)
  })

  // The token is read while the headers are put together, before anything is sent. A plain Error
  // from there has no kind of its own and becomes Unexpected; a promise that never settles is
  // ended by the time limit, here on the app's own clock.
  test('a token that cannot be had ends the call, also when it never comes', async () => {
    const { app, clock } = createTestApp()
    const idToken = vi.spyOn(app.platform.authentication, 'idToken')
    idToken.mockRejectedValueOnce(new Error('locked'))
    expect((await failureOf(Probe.read(app))).kind).toBe('Unexpected')
    idToken.mockReturnValueOnce(new Promise(() => {}))
    const failure = failureOf(Probe.read(app))
    await clock.advance(30_000)
    expect((await failure).kind).toBe('Timeout')
  })
})

// Two calls fail, but only the 502 may leave a report: a lost connection is nothing to
// investigate. `toMatchObject` also compares the length of the array, so a second report would
// fail the test. The request id is taken from the caught error, which shows that error and report
// can be matched.
test('only failures that need a look are reported, with what is known of them', async () => {
  const { app, service } = probing({ status: 502 })
  const { requestId } = await failureOf(Probe.read(app))
  service.controls.reset()
  service.controls.fail({ at: '/v1/probe', answer: 'cut' })
  await failureOf(Probe.read(app))
  const reports = app.platform.journal.entries('crashReports')
  expect(reports.map(({ data }) => data)).toMatchObject([
    {
      reason: 'ServerError',
      information: ['statusCode=502', `requestId=${requestId}`, 'debugInfo=Probe.read'],
      fatal: false,
    },
  ])
})

// An empty body is undefined where the answer is optional, and broken JSON doesn't matter to a
// call that declares no answer. The unknown mood 'NEW' is read as the fallback 'BAD' instead of
// failing the whole answer.
test('an answer is read only as far as the call needs it', async () => {
  const { app, service } = probing({ status: 200, body: '' })
  expect(await Probe.readIfAny(app)).toBeUndefined()
  service.controls.reset()
  service.controls.fail({ at: '/v1/probe', answer: 'brokenJson' })
  await Probe.spend(app)
  service.controls.fail({ at: 'Ask', answer: { status: 200, body: { data: { mood: 'NEW' } } } })
  expect(await Probe.ask(app, { ids: ['a'] })).toBe('BAD')
})

const html = { 'content-type': 'text/html' }

// The last two columns are the outcomes of `spend` and `read`: undefined means that spending
// succeeded, a number is the count that was read, and a text is the kind of the error. The body
// decides, not the content type: JSON labelled as HTML is still read, but a real page fails even
// `spend`, because a Wi-Fi's log-in page says nothing about whether the back end did the work.
test.each<[string, ResponseInit, string | null, AppErrorKind?, (number | AppErrorKind)?]>([
  ['nothing', { status: 204 }, null, undefined, 'ParseError'],
  [
    'nothing, called a page and compressed',
    { headers: { ...html, 'content-length': '20' } },
    null,
    undefined,
    'ParseError',
  ],
  ['JSON, called a page', { headers: html }, ' {"count": 3}', undefined, 3],
  ['a word', { headers: { 'content-type': 'text/plain' } }, 'OK', undefined, 'ParseError'],
  ['a page of a Wi-Fi', { headers: html }, `\n${page}`, 'Unexpected', 'Unexpected'],
])('a success that holds %s', async (_, init, body, spending, reading) => {
  const { app, service } = createTestApp()
  service.fetch = async () => new Response(body, init)
  const kindOf = (error: AppError) => error.kind
  // A success resolves to undefined here, so `spending` tells it apart from each kind of error.
  expect(await Probe.spend(app).catch(kindOf)).toBe(spending)
  expect(await Probe.read(app).then(({ count }) => count, kindOf)).toBe(reading)
})

// After a lost answer or a 5xx the work may have been done all the same, so the second function is
// asked. A 404 or a page with status 200 goes to the caller as a failure without that look.
test.each<[Failure['answer'], boolean]>([
  ['lost', true],
  [{ status: 500 }, true],
  [{ status: 502, body: page }, true],
  [{ status: 503, body: page }, true],
  [{ status: 504 }, true],
  [{ status: 404 }, false],
  [{ status: 200, body: page }, false],
])('after %j it is looked up whether the call worked: %s', async (answer, isLookedUp) => {
  for (const call of [Probe.spend, (app: App) => Probe.ask(app, { ids: [] })]) {
    const { app } = probing(answer)
    const found = evenIfAnswerLost<unknown>(
      () => call(app),
      async () => 'found',
    )
    // Only the look-up can give 'found', so the text proves that it ran.
    expect(await found.catch(() => 'failed')).toBe(isLookedUp ? 'found' : 'failed')
  }
})

// The document starts with a brace, so no operation name is found in it; the call must work
// without one.
test('an operation needs no name', async () => {
  const { app } = createTestApp()
  const ranks = graphql({
    document: '{ seasonSearchRanking { rank } }',
    answer: record({ seasonSearchRanking: list(record({ rank: int })) }),
  })
  expect((await ranks(app)).seasonSearchRanking[0]).toEqual({ rank: 1 })
})

// No failure is set up for the path of `look`, so it ends in a 404, which is measured as well. The
// provider's id is masked in the measured path while the provider's name stays readable.
test('a measured request tells which one it was, without its secrets', async () => {
  const { app } = probing({ status: 200, body: { data: { mood: 'GOOD' } } })
  await failureOf(Probe.look(app, { providerName: 'x.com', providerSub: 'me', variant: 'A' }))
  await Probe.ask(app, { ids: [] })
  // The steps of a metric are queued beside the call and may still be running when it returns.
  await settle()
  const [look, ask] = app.platform.journal.entries('performance').map(({ data }) => data as object)
  expect(look).toMatchObject({ Path: '/v1/users/x.com/*****', Method: 'GET', status: 404 })
  // The order of the keys counts: the operation's name has to come right before the request id,
  // ahead of the other common attributes.
  expect(Object.keys(ask!).slice(2, 4)).toEqual(['OperationName', 'RequestID'])
})

describe('headers', () => {
  // Both clients send the same set of headers, though in a different order; comparing them as
  // objects leaves the order out. The pattern accepts a random UUID, whose third group starts with
  // 4 and whose fourth starts with 8, 9, a or b.
  const common = {
    'Content-Type': 'application/json',
    'Device-ID': 'phone-1',
    'Version-Code': '1.0.0+1',
    'Time-Zone': 'Europe/Paris',
    'X-Device-Time': '2026-06-01T03:00:00.000Z',
    Adid: 'ad-1',
    'Google-Ad-Id': 'google-1',
    Authorization: 'Bearer token-1',
    'Accept-Language': 'ko-KR',
    'X-Dorv-Request-Id': expect.stringMatching(
      /^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-/,
    ),
  }

  // The spies must be set before the first call, because the phone's id is asked for only until it
  // is known. The stored country 'KR' is what turns the language header into 'ko-KR'.
  async function phone() {
    const made = probing({ status: 200, body: { data: { mood: 'GOOD' } } })
    const { app } = made
    const { device, authentication, attribution } = app.platform
    vi.spyOn(device, 'deviceId').mockResolvedValue('phone-1')
    vi.spyOn(device, 'timeZone').mockResolvedValue('Europe/Paris')
    vi.spyOn(device, 'advertisingId').mockResolvedValue('google-1')
    vi.spyOn(attribution, 'deviceId').mockResolvedValue('ad-1')
    vi.spyOn(authentication, 'idToken').mockResolvedValue('token-1')
    await (await app.preferences()).set('countryCode', 'KR')
    return made
  }

  test('of a REST call: its own replace common ones, and ids stay in their segment', async () => {
    const { app, requests, clock } = await phone()
    await failureOf(
      Probe.look(app, { providerName: 'google.com', providerSub: 'a/../b?', variant: 'A&B' }),
    )
    const { url, headers } = requests.mock.calls[0]![0]
    // Slashes and the question mark are encoded, so 'a/../b?' stays one segment as 'a%2F..%2Fb%3F'
    // and can't lead to another path.
    expect(url).toMatch(/\/api\/v1\/users\/google\.com\/a%2F\.\.%2Fb%3F\?variant=A%26B&perPage=20$/)
    expect(Object.fromEntries(headers)).toEqual({ ...common, 'Time-Zone': 'Asia/Tokyo' })
    // 'Time-Zone' holds its place among the defaults although the call replaced its value: setting
    // an existing key of a Map doesn't move it.
    expect(headers.map(([name]) => name)).toEqual([
      'Content-Type',
      'Device-ID',
      'Version-Code',
      'Time-Zone',
      'X-Device-Time',
      'X-Dorv-Request-Id',
      'Authorization',
      'Adid',
      'Google-Ad-Id',
      'Accept-Language',
    ])

    // The device time belongs to the client, not to the request. The call one second later still
    // sends second 00, and only the client made after `renew` reads the clock again and sends 01.
    // Characters 17 and 18 of the ISO text are the seconds.
    await clock.advance(1000)
    await Probe.spend(app)
    restClient.renew(app)
    await Probe.spend(app)
    const times = requests.mock.calls.map(
      ([request]) => Object.fromEntries(request.headers)['X-Device-Time'],
    )
    expect(times.map((time) => time!.slice(17, 19))).toEqual(['00', '00', '01'])
  })

  test('of a GraphQL operation', async () => {
    const { app, requests } = await phone()
    await Probe.ask(app, { ids: ['a'] })
    const { headers, body } = requests.mock.calls[0]![0]
    expect(Object.fromEntries(headers)).toEqual(common)
    expect(JSON.parse(body!)).toMatchObject({ operationName: 'Ask', variables: { ids: ['a'] } })
  })

  // Each port gives a promise that can be resolved later to the first who asks, and one that never
  // settles to all after that. Both clients wait up to 2000 ms, so nothing has left at 1999 and
  // both requests go without ids at 2000.
  test('without ids that keep silent; one that comes late goes with the REST calls after it', async () => {
    const { app, requests, clock } = await phone()
    const { attribution, device } = app.platform
    let comeLate = (_id: string) => {}
    const late = new Promise<string>((resolve) => (comeLate = resolve))
    for (const port of [attribution, device] as (typeof device)[])
      vi.spyOn(port, 'deviceId')
        .mockReturnValueOnce(late)
        .mockReturnValue(new Promise(() => {}))
    // One text per request, such as 'id|id', or '|' when both ids are empty.
    const ids = () =>
      requests.mock.calls
        .map(([request]) => Object.fromEntries(request.headers))
        .map((headers) => `${headers.Adid}|${headers['Device-ID']}`)
    const first = Promise.all([Probe.spend(app), Probe.ask(app, { ids: [] })])
    await clock.advance(1999)
    expect(ids()).toEqual([])
    await clock.advance(1)
    await first
    // Nobody waits again.
    await Probe.spend(app)
    comeLate('id')
    await settle()
    await Probe.spend(app)
    await Probe.ask(app, { ids: [] })
    // The third call goes out at once, as the patience is used up. The late id then reaches the
    // fourth, because the REST client renews itself while a fact is missing; the GraphQL client
    // keeps the empty ids with which it was made.
    expect(ids()).toEqual(['|', '|', '|', 'id|id', '|'])
  })

  // The id is asked for twice in the first call, for the client and for the request: 1500 + 1500 =
  // 3000 ms, which exceeds the patience of 2000 ms. The other eight take the known answer without
  // waiting, so all nine fit into 4000 ms; waiting each time would take 15000 ms.
  test('with an id that takes long each time, which holds up only the first', async () => {
    const { app, requests, clock } = await phone()
    vi.spyOn(app.platform.attribution, 'deviceId').mockImplementation(async () => {
      await sleep(clock, 1500)
      return 'ad-1'
    })
    // The loop isn't awaited here, since it can only go on while the clock is advanced below.
    void (async () => {
      for (let call = 0; call < 9; call++) await Probe.spend(app)
    })()
    await clock.advance(4000)
    expect(requests).toHaveBeenCalledTimes(9)
  })

  // Without a stored country the phone's locale decides. The script in 'zh-Hant-TW' is dropped,
  // and a bare 'en' gets the region US, not the JP that is used when no region is known.
  test.each([
    ['zh-Hant-TW', 'zh-TW'],
    ['en', 'en-US'],
  ])('a phone in %s asks for %s until its country is known', async (language, asked) => {
    const { app, requests } = probing({ status: 204 }, { languages: [language] })
    await Probe.spend(app)
    const headers = Object.fromEntries(requests.mock.calls[0]![0].headers)
    expect(headers['Accept-Language']).toBe(asked)
  })

  // Encoding leaves dots as they are, and a URL drops such segments: '..' after 'google.com' would
  // lead to '/v1/users/'. The call has to fail before anything is sent.
  test.each(['.', '..'])('an id "%s" would change the path and is refused', async (providerSub) => {
    const { app, requests } = await phone()
    await failureOf(Probe.look(app, { providerName: 'google.com', providerSub, variant: 'A' }))
    expect(requests).not.toHaveBeenCalled()
  })
})

test('tokens and identity data stay out of the logs, and production keeps no requests', async () => {
  const { app, logged } = createTestApp()
  await app.platform.authentication.signInAnonymously()
  const token = await app.platform.authentication.idToken()
  await failureOf(
    Probe.look(app, { providerName: 'google.com', providerSub: 'secret-sub', variant: 'A' }),
  )
  const seen = JSON.stringify([
    logged,
    app.store.get(networkCallsAtom),
    app.platform.journal.entries(),
  ])
  // Shows that the request was logged at all; without it the two checks below could pass on empty
  // logs.
  expect(seen).toContain('/v1/users/google.com/*****')
  expect(seen).not.toContain(token)
  expect(seen).not.toContain('secret-sub')

  const { app: released } = createTestApp({ environment: 'prod' })
  await UserRemoteDataSource.getCountryViaIp(released)
  expect(released.store.get(networkCallsAtom)).toEqual([])
})

test('the viewer and their country', async () => {
  const { app, service } = createTestApp({ country: 'KR' })
  expect(await UserRemoteDataSource.getCountryViaIp(app)).toBe('KR')
  const answer = { status: 200, body: { ipInfo: { country: '' } } }
  service.controls.fail({ at: '/v1/users/location', answer })
  // An empty country fails as an answer that doesn't fit, so callers never get '' for a country.
  expect((await failureOf(UserRemoteDataSource.getCountryViaIp(app))).kind).toBe('ParseError')
})

// Only an answer from the back end may count as a no: 401 and 404 give false, while a call that
// got no proper answer fails with its kind.
test.each<[Failure['answer'], boolean | AppErrorKind]>([
  [{ status: 204 }, true],
  [{ status: 401 }, false],
  [{ status: 404 }, false],
  ['cut', 'NoConnection'],
  // The log-in page of a Wi-Fi: taken for a no, it would cost the viewer the account.
  [{ status: 200, body: page }, 'Unexpected'],
])('the account check answers %j', async (answer, expected) => {
  const { app, service } = createTestApp()
  service.controls.fail({ at: '/v1/users/firebaseUserId', answer })
  const known = await UserRemoteDataSource.isLoggedIn(app).catch(({ kind }: AppError) => kind)
  expect(known).toBe(expected)
})

const refusal = 'name contains forbidden words'

// The reason may come as plain text, with a line break at its end, or as a JSON string in quotes;
// all three must be recognised as the same refusal.
test.each([refusal, `${refusal}\n`, JSON.stringify(refusal)])(
  'a name is forbidden by the answer %j',
  async (body) => {
    const { app, service } = createTestApp()
    service.controls.fail({ at: '/v1/users/check-name/*', answer: { status: 400, body } })
    const check = UsernameValidationRemoteDataSource.checkUsernameValidity
    expect(await check(app, { userName: 'Rin' })).toBe('forbidden')
  },
)
