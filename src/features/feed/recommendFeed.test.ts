/*
 * Tests the feed at two levels: withPage alone, with clips that are bare ids, and then slots,
 * players and a simulated back end together. The latter tests go through openFeed, which loads the
 * first page and creates the players; they then swipe with select and rest as the page would, and
 * read the outcome from the store or from the players. Requests that a swipe sets off run on by
 * themselves, so their results are polled for.
 */
import { expect, test } from 'vitest'

import { settle } from '../../../testing/testClock'
import { createViewer } from '../../../testing/viewer'
import { recommendFeedLocation } from '../../navigation/routes'
import type { Page } from '../../navigation/usePage'
import type { VideoPlayer } from '../../platform/video'
import type { RecommendFeedItem } from './feedPage'
import { feedPlayers } from './feedPlayers'
import {
  currentSlotAtom,
  fetchFollowingPage,
  followingPageAtom,
  recommendFeed,
  slotAt,
  withPage,
  type RecommendFeed,
} from './recommendFeed'
import { reportSeen } from './seenClips'

/**
 * An id is enough: withPage looks only at whether a slot has an item, never into it.
 */
const items = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: String(index) }) as RecommendFeedItem)

/** A feed of so many clips, of which the pass may be over. */
const feedOf = (count: number, nextCursor?: number): RecommendFeed =>
  withPage(undefined, { seed: 1 }, { items: items(count), nextCursor })

// The numbers are those of the first and the last slot; the ends are the slots without a clip. A
// feed of 3 without a cursor already has its end at 3, so an empty page adds no second one. For
// the long feed, 95 and 10 slots make 105, of which the last 100 stay: 5 to 104.
test.each([
  { name: 'a full page', feed: feedOf(10, 10), added: 10, next: 20, numbers: [0, 19], ends: [] },
  { name: 'the last page', feed: feedOf(10, 10), added: 4, numbers: [0, 14], ends: [14] },
  { name: 'an empty page', feed: feedOf(10, 10), added: 0, numbers: [0, 10], ends: [10] },
  { name: 'a new pass', feed: feedOf(3), added: 10, next: 10, numbers: [0, 13], ends: [3] },
  { name: 'an empty new pass', feed: feedOf(3), added: 0, numbers: [0, 3], ends: [3] },
  { name: 'a long feed', feed: feedOf(95, 95), added: 10, next: 105, numbers: [5, 104], ends: [] },
])('$name below what is there', ({ feed, added, next, numbers, ends }) => {
  const { slots, nextCursor } = withPage(
    feed,
    { seed: 2 },
    { items: items(added), nextCursor: next },
  )
  expect(nextCursor).toBe(next)
  expect([slots[0]!.number, slots.at(-1)!.number]).toEqual(numbers)
  expect(slots.filter(({ item }) => !item).map(({ number }) => number)).toEqual(ends)
})

/** The open feed of a new viewer, and its players in the order of their slots. */
async function openFeed() {
  // The order matters: createPlayer is wrapped before feedPlayers.of makes its players, or the
  // list would stay empty, and the first page is loaded before anything is entered or selected.
  const phone = await createViewer()
  const { app } = phone
  const players: VideoPlayer[] = []
  const { createPlayer } = app.platform.video
  app.platform.video.createPlayer = (options) => {
    players.push(createPlayer(options))
    return players.at(-1)!
  }
  // A promise that never settles: this page isn't closed during a test.
  const page = { location: recommendFeedLocation(), closed: new Promise(() => {}) }
  await recommendFeed.ensure(app)
  const feed = feedPlayers.of(app, page as unknown as Page)
  // Gives indexes of players, not slot numbers: with three players, slot 3 plays on player 0.
  const playing = () =>
    players.flatMap((player, index) => (player.state().isPlaying ? [index] : []))
  return { ...phone, feed, players, playing }
}

test('every clip comes once, then all of them again below the end, also on the next start', async () => {
  const { app, feed, service } = await openFeed()
  feed.enter()
  const seen: string[] = []
  let number = 0
  // Ends at the first slot without a clip, which closes the pass.
  for (let slot = slotAt(app, 0); slot?.item; slot = slotAt(app, number)) {
    seen.push(slot.item.id)
    feed.select((number += 1))
    feed.rest()
    // Lets the requests of this swipe finish, so that the next slot is there when the loop asks
    // for it.
    await settle()
  }
  expect(seen.length).toBeGreaterThan(30)
  expect(new Set(seen).size).toBe(seen.length)

  // The end has the number itself, so the new pass fills the ten slots after it.
  await expect.poll(() => slotAt(app, number + 10)?.item).toBeDefined()
  const { data } = app.store.get(recommendFeed.atom)
  const again = data!.slots.slice(-10).map(({ item }) => item!.id)
  expect(seen).toEqual(expect.arrayContaining(again))

  // With all clips reported, a fresh start has to forget them before it can fill a page. Ten slots
  // show that it did: a start with no more than one clip left would otherwise give two slots at
  // most.
  for (const creativeId of seen) expect(await reportSeen(app, creativeId)).toBe(true)
  recommendFeed.reset(app)
  await recommendFeed.ensure(app)
  expect(app.store.get(recommendFeed.atom).data!.slots).toHaveLength(10)
  service.close()
})

test('a page that was lost says so, and comes on demand', async () => {
  const { app, feed, controls } = await openFeed()
  controls.fail({ at: '/v1/recommend-feed', answer: { status: 500 }, times: 1 })
  // Slots 0 to 9 are there, so one is left after slot 8, which is within the two that make the
  // next page due. The call to rest finds that request under way and sends no second one, which
  // would succeed.
  feed.select(8)
  feed.rest()
  await expect.poll(() => app.store.get(followingPageAtom).error).toBeDefined()
  expect(slotAt(app, 10)).toBeUndefined()
  await fetchFollowingPage(app)
  // The error is set to undefined here, which toEqual treats like an absent one.
  expect(app.store.get(followingPageAtom)).toEqual({ isLoading: false })
  expect(slotAt(app, 19)?.item).toBeDefined()
})

test('pulled down, the feed begins anew with all clips', async () => {
  const { app, feed } = await openFeed()
  const clips = () => app.store.get(recommendFeed.atom).data!.slots.filter(({ item }) => item)
  // Marks the first page as seen, so that its clips can come again only if the refresh forgets
  // them.
  for (const { item } of clips()) await reportSeen(app, item!.id)
  feed.select(8)
  feed.refresh()
  await expect.poll(() => app.store.get(recommendFeed.atom).state).toBe('data')
  expect(app.store.get(currentSlotAtom)).toBe(0)
  // Slots count from 0, so the one whose number equals the count of clips is the end of the pass.
  // Until it exists, there are more pages to fetch.
  while (slotAt(app, clips().length) === undefined) await fetchFollowingPage(app)
  expect(clips().length).toBeGreaterThan(40)
})

test('only the clip that is seen plays, and one that failed is tried again', async () => {
  const { feed, playing, video } = await openFeed()
  const refused = { exception: '', errorCode: 2004, errorCodeName: '', httpStatus: 403 }
  // Each entry replaces it, so the steps call it through a closure to get the latest one.
  let leave = () => {}
  // A stop by the viewer outlasts leaving and coming back; only forgetPause lifts it. Slot 2 fails
  // on player 2, and swiping back to it loads that clip again because its player holds an error.
  const steps: [step: string, run: () => unknown, playing: number[]][] = [
    ['open the feed', () => (leave = feed.enter()), [0]],
    ['swipe', () => feed.select(1), [1]],
    ['stop', feed.togglePlay, []],
    ['go to another app', () => leave(), []],
    ['come back', () => (leave = feed.enter()), []],
    ['go to another page', () => [leave(), feed.forgetPause()], []],
    ['come back', () => (leave = feed.enter()), [1]],
    ['swipe', () => feed.select(2), [2]],
    ['lose the video', () => video.fail(refused), []],
    ['swipe', () => feed.select(3), [0]],
    ['swipe back', () => feed.select(2), [2]],
  ]
  for (const [step, run, expected] of steps) {
    run()
    // Checked without waiting: a swipe has to change the playing clip within the same call.
    expect(playing(), step).toEqual(expected)
  }
})
