/*
 * Walks through the recommendation feed page by page, as a client does, and checks what a pass
 * contains. The helpers build on each other: one reads a page, one reports a clip as seen, and one
 * follows the cursor to the end. The tests cover order, reported views, neighbouring clips and the
 * cookies that open a video.
 */
import { expect, test } from 'vitest'

import { ResponseRecommendFeedPoolResponse } from '../../src/models/api/feed'
import { readRecord } from '../../src/models/record'
import { sentCookies } from '../../src/platform/browser/http'
import { createTestViewer, type TestViewer } from '../../testing/serviceViewer'
import { episodesById } from '../catalogue/catalogue'
import { createService } from '../service'

/**
 * The body is read through the client's own record, so an answer that the client could not read
 * fails here too.
 */
async function page(viewer: TestViewer, seed: number, cursor = 0) {
  const path = `/v1/recommend-feed?variant=B&seed=${seed}&cursor=${cursor}&perPage=10`
  return readRecord(ResponseRecommendFeedPoolResponse, (await viewer.send('GET', path)).body)
}

const report = (viewer: TestViewer, id: string) =>
  viewer.send('POST', '/v1/recommend-feed/views', { creative_id: id })

/**
 * Reports run before the next page is requested, so the service already leaves out the clips of
 * earlier pages while the cursor moves on.
 */
async function pass(viewer: TestViewer, seed: number, onShown?: (id: string) => unknown) {
  const items = []
  let cursor: number | undefined = 0
  while (cursor !== undefined) {
    const { data, meta } = await page(viewer, seed, cursor)
    for (const { id } of data) await onShown?.(id)
    items.push(...data)
    cursor = meta.nextCursor
  }
  return items
}

test('a pass shows each clip once, however many are reported meanwhile, and then none until they are cleared', async () => {
  const service = createService()
  // Two viewers are needed to show that the order and the reported views both belong to one
  // viewer.
  const [viewer, other] = [await createTestViewer(service), await createTestViewer(service)]
  const order = (await pass(viewer, 1)).map(({ id }) => id)
  expect(new Set(order).size).toBe(order.length)
  expect(order.length).toBeGreaterThan(30)
  expect((await pass(other, 1)).map(({ id }) => id)).not.toEqual(order)
  expect((await pass(viewer, 2)).map(({ id }) => id)).not.toEqual(order)

  // Same seed as the first pass, but now each clip is reported as soon as it arrives. The order
  // must still match, without gaps or repeats.
  const shown = await pass(viewer, 1, (id) => report(viewer, id))
  expect(shown.map(({ id }) => id)).toEqual(order)
  // A new seed does not bring reported clips back; only the DELETE further down does.
  expect(await pass(viewer, 3)).toEqual([])
  expect(await pass(other, 3)).toHaveLength(order.length)
  await viewer.send('DELETE', '/v1/recommend-feed/views?variant=B')
  expect(await pass(viewer, 3)).toHaveLength(order.length)
})

test('neighbours show different clips, and each plays with its own cookies only', async () => {
  const service = createService()
  const items = await pass(await createTestViewer(service), 1)
  const clips = items.map(({ media }) => {
    // The episode id is taken out of the video's address, since the item's own id names the feed
    // entry.
    const [, episodeId] = /episodes\/([^/]+)/.exec(media.seasonSnsVideoUrl!)!
    return episodesById.get(episodeId!)!.episode.clip
  })
  // Each clip is compared with the next three, so the same clip may return after four places at
  // the earliest.
  for (const [index, clip] of clips.entries())
    expect(clips.slice(index + 1, index + 4)).not.toContain(clip)

  const [first, second] = items.map(({ media }) => media)
  const open = async ({ cookies }: NonNullable<typeof first>) => {
    const { cloudfrontKeyPairId, cloudfrontPolicy, cloudfrontSignature } = cookies!
    const all = [cloudfrontKeyPairId, cloudfrontPolicy, cloudfrontSignature].join('; ')
    const headers = { [sentCookies]: all }
    return (await service.fetch(new Request(first!.seasonSnsVideoUrl!, { headers }))).status
  }
  // Both calls request the first video. Its own cookies open it, the second item's cookies do not.
  expect([await open(first!), await open(second!)]).toEqual([200, 403])
})
