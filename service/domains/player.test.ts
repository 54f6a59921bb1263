/*
 * Checks against a service in memory what opens an episode and what each viewer is told about it:
 * tickets that refill with time, ads counted by day, cookies that unlock media files, and a work's
 * personal marks and prices. Every test creates its own service and viewers, so no state passes
 * between them. Time moves only through the clock given to the service or its clockAheadHours
 * control, which lets the tests stand just before and exactly on a limit. Within a test the order
 * of calls matters, since each one uses up tickets or ads that later lines count on.
 */
import { describe, expect, test } from 'vitest'

import { browserHttp } from '../../src/platform/browser/http'
import { createTestViewer, type TestViewer } from '../../testing/serviceViewer'
import { createService, type Service } from '../service'

const origin = 'http://localhost'

const waitPath = (id: string) => `/v1/episodes/${id}/use-free-ticket`
/**
 * Episode ids are built from the season's, so last-train-1 and 6 ask for last-train-1-e6 within
 * that season.
 */
const adPath = (season: string, number: number) =>
  `/v1/seasons/${season}/episodes/${season}-e${number}/use-commercial`

/**
 * Gives the reason when the episode can be played and the error otherwise, so one comparison
 * covers both outcomes.
 */
async function playability(viewer: TestViewer, episodeId: string) {
  const { body } = await viewer.send('GET', `/v2/episodes/${episodeId}/playback`)
  const { playabilityReason, error } = body as { playabilityReason?: string; error?: string }
  return playabilityReason ?? error
}

describe('tickets', () => {
  test('one waits 23 hours for the next, and what is open costs none', async () => {
    const service = createService()
    const viewer = await createTestViewer(service)
    const use = async (id: string) => (await viewer.send('POST', waitPath(id))).status

    // The first use takes the season's ticket. Asking again for episode 6, or for the open episode
    // 1, costs nothing, but episode 7 would need a second ticket and gets 409.
    expect(await use('rainy-husband-1-e6')).toBe(200)
    expect(await use('rainy-husband-1-e6')).toBe(200)
    expect(await use('rainy-husband-1-e1')).toBe(200)
    expect(await use('rainy-husband-1-e7')).toBe(409)
    // Episode 48 is refused with 400 instead of 409: waiting for a ticket would not open it.
    expect(await use('rainy-husband-1-e48')).toBe(400)
    // Tickets belong to a season, so the second season still has its own.
    expect(await use('rainy-husband-2-e7')).toBe(200)
    // Just short of 23 hours the ticket is still missing, and at exactly 23 it is back.
    service.controls.clockAheadHours = 22.9
    expect(await use('rainy-husband-1-e7')).toBe(409)
    service.controls.clockAheadHours = 23
    expect(await use('rainy-husband-1-e7')).toBe(200)
    expect(await playability(viewer, 'rainy-husband-1-e7')).toBe('WAIT_FREE')
    // Episode 8 opens after the reset, although episode 7 took a ticket a moment before.
    service.controls.reset()
    expect(await use('rainy-husband-1-e8')).toBe(200)
  })

  test('three ads a season open episodes until midnight in Tokyo', async () => {
    // This is 23:00 in Tokyo, so moving the clock by one hour lands exactly on midnight.
    const service = createService({ now: () => new Date('2026-06-01T14:00:00Z') })
    const viewer = await createTestViewer(service)
    const use = async (number: number, season = 'last-train-1') =>
      (await viewer.send('POST', adPath(season, number))).status
    const left = async (query = '?seasonId=last-train-1') =>
      (await viewer.send('GET', `/v1/seasons/available-commercial-count${query}`)).body

    // Four requests use three ads, because episode 6 is already open the second time. That leaves
    // 0, and episode 9 is refused.
    expect([await use(6), await use(6), await use(7), await use(8)]).toEqual([200, 200, 200, 200])
    expect(await left()).toEqual({ availableCountBySeason: { 'last-train-1': 0 }, maxCount: 3 })
    expect(await use(9)).toBe(409)
    expect(await use(6, 'moon-inn-1')).toBe(200)
    // Only the season in the path is replaced, since the episode's id has no slash right after
    // "moon-inn-1". The request asks for a moon-inn episode inside last-train-1, which does not
    // exist there.
    expect(
      (await viewer.send('POST', adPath('moon-inn-1', 7).replace('moon-inn-1/', 'last-train-1/')))
        .status,
    ).toBe(404)
    // A season that offers no ads is missing from the answer, and does not appear with a count of
    // 0.
    expect(await left('?seasonId=summer-ferry-1')).toEqual({ availableCountBySeason: {} })
    // Without a season the answer covers several. One ad was used for moon-inn-1, the refused
    // request took none, and rainy-husband-1 is untouched.
    expect(await left('')).toMatchObject({
      availableCountBySeason: { 'last-train-1': 0, 'moon-inn-1': 2, 'rainy-husband-1': 3 },
    })
    service.controls.clockAheadHours = 1
    expect(await use(9)).toBe(200)
  })
})

describe('the cookies of an episode', () => {
  // Sends requests through the client's own browser transport, with the service in place of the
  // network. Questions carry the viewer's authorization and hand back the cookies they were given,
  // while opening a file sends the cookie alone, so its status depends on nothing else about the
  // viewer.
  function phoneOf(service: Service, { authorization }: TestViewer) {
    const http = browserHttp((url, init) => service.fetch(new Request(url as string, init)), origin)
    return {
      async ask(path: string) {
        const headers = [['authorization', authorization]] as const
        const answer = await http.send({ method: 'GET', url: `${origin}/api${path}`, headers })
        const cookies = answer.headers.filter(([name]) => name === 'set-cookie')
        return {
          body: JSON.parse(await answer.text()),
          cookie: cookies.map(([, value]) => value).join('; '),
        }
      },
      async open(url: string, cookie: string) {
        const headers = [['Cookie', cookie]] as const
        return (await http.send({ method: 'GET', url, headers })).status
      },
    }
  }

  test('open its video and captions, and nothing else, for an hour', async () => {
    const service = createService()
    const { ask, open } = phoneOf(service, await createTestViewer(service))
    const video = await ask('/v2/episodes/rainy-husband-1-e1/playback')
    const other = await ask('/v2/episodes/rainy-husband-1-e2/playback')
    const captions = await ask('/v2/episodes/rainy-husband-1-e1/captions')
    const [caption] = captions.body.localizations
    // Segments lie beside the manifest, so exchanging the file name gives the address of one.
    const segment = video.body.videoUrl.replace('manifest.mpd', '0-1.m4s')

    expect(await open(video.body.videoUrl, video.cookie)).toBe(200)
    expect(await open(segment, video.cookie)).toBe(200)
    expect(await open(caption.url, captions.cookie)).toBe(200)
    // None of these may open the segment: no cookie, that of another episode, that for the
    // captions of the same episode, and the right one with a single letter changed.
    for (const cookie of ['', other.cookie, captions.cookie, video.cookie.replace(/=e/, '=f')])
      expect(await open(segment, cookie)).toBe(403)
    // At exactly one hour the cookie has already run out.
    service.controls.clockAheadHours = 1
    expect(await open(segment, video.cookie)).toBe(403)
  })

  // Hebrew falls back to the English caption, while Japanese for rainy-husband-1 leaves captions
  // off. The comparison ignores fields that a row does not name.
  test.each([
    ['last-train-1-e1', 'zh', { caption: { languageCode: 'zh' }, isDefaultOn: true }],
    ['last-train-1-e1', 'he', { caption: { languageCode: 'en' }, isDefaultOn: true }],
    ['rainy-husband-1-e1', 'ko', { caption: { languageCode: 'ko' }, isDefaultOn: true }],
    ['rainy-husband-1-e1', 'ja', { isDefaultOn: false }],
  ])('the default caption of %s in "%s"', async (id, language, expected) => {
    const service = createService()
    const { ask, open } = phoneOf(service, await createTestViewer(service))
    const { body, cookie } = await ask(
      `/v2/episodes/${id}/captions/default?language_code=${language}`,
    )
    expect(body).toMatchObject(expected)
    if (body.caption) expect(await open(body.caption.url, cookie)).toBe(200)
  })
})

/**
 * Mixes fields that depend on the viewer or the group with fields that do not, so comparing whole
 * seasons also reveals a mark that leaks from one viewer to another.
 */
const GetWork = /* GraphQL */ `
  query GetWork($id: ID!, $variant: BillingVariant) {
    work(id: $id, variant: $variant) {
      seasons(includeMaking: true) {
        id
        type
        isFavorite
        seasonFavoriteCount
        ogpImageUrl
        ticket {
          availableCounts
          recoverySeconds
        }
        recommendedSeasons {
          workId
        }
        episodes {
          id
          isFree
          price
          restartPoint
          seasonWaitFreeTicketExpiresAt
        }
      }
    }
  }
`

interface SeasonDetail {
  readonly seasonFavoriteCount: number
  readonly ogpImageUrl: string
  readonly recommendedSeasons: readonly { readonly workId: string }[]
  readonly episodes: readonly object[]
}

test('a work tells each viewer their own marks, tickets and positions, and the prices of their group', async () => {
  const service = createService({ now: () => new Date('2026-06-01T03:00:00Z') })
  // The second viewer changes nothing and serves as the comparison for the first.
  const [one, other] = [await createTestViewer(service), await createTestViewer(service)]
  const work = async (viewer: TestViewer, variant: string) => {
    const variables = { id: 'rainy-husband', variant }
    const { body } = await viewer.send('POST', '/v1/graphql', { query: GetWork, variables })
    return (body as { data: { work: { seasons: SeasonDetail[] } } }).data.work.seasons
  }
  // Taken before any change, this gives the count to add to, and later what the other viewer must
  // still see.
  const before = (await work(one, 'A'))[0]!

  const seasonId = 'rainy-husband-1'
  // Marking twice must raise the count by only one.
  for (let time = 0; time < 2; time++) await one.send('POST', '/v1/favorite-seasons', { seasonId })
  await one.send('POST', waitPath('rainy-husband-1-e6'))
  await one.send('PUT', '/v1/viewing-episode-histories/rainy-husband-1-e6', { restartPoint: 9 })

  // The making-of follows the main season, and is there because the query sets includeMaking.
  const [main, making] = (await work(one, 'A')) as [SeasonDetail, SeasonDetail]
  expect(main).toMatchObject({
    isFavorite: true,
    seasonFavoriteCount: before.seasonFavoriteCount + 1,
    ticket: { availableCounts: 0, recoverySeconds: 23 * 60 * 60 },
  })
  // Index 5 is episode 6. The service's clock stands still, so its ticket runs out exactly three
  // days after 1 June 03:00, and the wait above is still the full 23 hours.
  expect(main.episodes[5]).toMatchObject({
    restartPoint: 9,
    seasonWaitFreeTicketExpiresAt: '2026-06-04T03:00:00.000Z',
  })
  expect(making).toMatchObject({ id: 'rainy-husband-1-making', type: 'MAKING' })
  expect((await work(other, 'A'))[0]).toEqual(before)

  // The same episode, the fifth, is free in group A and costs 40 in group B.
  const inB = (await work(other, 'B'))[0]!
  expect([before, inB].map(({ episodes }) => episodes[4])).toMatchObject([
    { isFree: true, price: 0 },
    { isFree: false, price: 40 },
  ])

  // Counting distinct works means that several seasons of one work cannot make up the number; at
  // least nine are needed.
  expect(new Set(main.recommendedSeasons.map(({ workId }) => workId)).size).toBeGreaterThan(8)
  const picture = await service.fetch(new Request(main.ogpImageUrl))
  expect(picture.headers.get('content-type')).toBe('image/png')
  // A PNG file starts with one byte that is not text, followed by the letters PNG, so bytes 1 to 3
  // prove the format beyond the header.
  expect(
    Buffer.from(await picture.arrayBuffer())
      .subarray(1, 4)
      .toString(),
  ).toBe('PNG')

  await one.send('DELETE', `/v1/favorite-seasons/seasons/${seasonId}`)
  expect((await work(one, 'A'))[0]).toMatchObject({ isFavorite: false })
})
