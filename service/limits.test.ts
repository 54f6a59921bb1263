/*
 * Sends the whole service extreme input, as a client would, and checks that it answers sensibly.
 * Each test creates a service and a viewer of its own, so no state passes between them.
 */
import { expect, test } from 'vitest'

import { createTestViewer } from '../testing/serviceViewer'
import { createService } from './service'

// Nine billion is more than the largest Int of GraphQL, 2,147,483,647. The position is expected
// back as 24, the length of the video, and the list that holds it has to arrive whole.
test('a position beyond the end of an episode is its end, and spoils no list', async () => {
  const { send } = await createTestViewer(createService())
  const path = '/v1/viewing-episode-histories/rainy-husband-1-e2'
  await send('PUT', path, { restartPoint: 9_000_000_000 })
  const query =
    '{ allWatchedSeasons(input: {}) { watchedSeasons { currentEpisode { restartPoint videoLength } } } }'
  const { body } = await send('POST', '/v1/graphql', { query })
  const [{ currentEpisode }] = (
    body as { data: { allWatchedSeasons: { watchedSeasons: [{ currentEpisode: object }] } } }
  ).data.allWatchedSeasons.watchedSeasons
  expect(currentEpisode).toEqual({ restartPoint: 24, videoLength: 24 })
})

// Asks for the same ranking 10,000 times in one call and expects a single entry back.
test('a call gets each ranking once', async () => {
  const { send } = await createTestViewer(createService())
  const ranking = { periodType: 'DAY', genreName: 'romance', limit: 1 }
  const { body } = await send('POST', '/v1/graphql', {
    query:
      'query ($input: [SeasonRankingsByGenreInput!]!) { seasonRankingsByGenre(input: $input) { genreName } }',
    variables: { input: Array.from({ length: 10_000 }, () => ranking) },
  })
  expect(body).toEqual({ data: { seasonRankingsByGenre: [{ genreName: 'romance' }] } })
})

// As a key of a plain object, "__proto__" would reach the prototype instead of making an entry, so
// a purchase stored that way would get lost.
test('a payment may have any name', async () => {
  const service = createService()
  const { authorization, send } = await createTestViewer(service)
  const order = { transactionId: '__proto__', productId: 'coins_370', payBy: 'card' }
  const request = new Request('http://localhost/store/purchases', {
    method: 'POST',
    headers: { authorization, 'store-account': 'one' },
    body: JSON.stringify(order),
  })
  expect((await service.fetch(request)).status).toBe(200)
  const query = 'mutation { confirmPurchase(input: { storeTransactionIdentifier: "__proto__" }) }'
  // Confirms twice before the balance is read, so coins given a second time would show in it.
  for (let attempt = 0; attempt < 2; attempt++) await send('POST', '/v1/graphql', { query })
  expect((await send('GET', '/v2/coin-balance')).body).toMatchObject({ total_balance: 400 })
})
