import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { loadable } from '../../core/loadable'
import { viewerAtom } from '../../core/viewer'
import { fetchFeedPage, type FeedPage, type FeedPass, type RecommendFeedItem } from './feedPage'
import { forgetSeen, reportSeen } from './seenClips'

const MOST_SLOTS = 100
/** With so many left after the one that is shown, the next page is fetched. */
const AHEAD = 2

export interface RecommendFeedSlot {
  /** It stays when older slots are dropped. */
  readonly number: number
  /** Absent at the end of a pass. */
  readonly item?: RecommendFeedItem
}

export interface RecommendFeed {
  readonly slots: readonly RecommendFeedSlot[]
  readonly seed: number
  /** Undefined once the pass is complete. */
  readonly nextCursor?: number
}

/** The clips, one below the other. After an error, load it anew as a reload. */
export const recommendFeed = loadable<RecommendFeed, [by?: 'reload' | 'refresh']>(
  async (app, by) => {
    if (by === 'refresh') await forgetSeen(app)
    const pass = newPass(app)
    const page = await fetchFeedPage(app, pass)
    if (page.items.length > (by ? 0 : 1)) return withPage(undefined, pass, page)
    await forgetSeen(app)
    if (page.items.length > 0) return withPage(undefined, pass, { items: page.items })
    return withPage(undefined, pass, await fetchFeedPage(app, pass))
  },
  { ofViewer: true },
)

/** The number of the slot that is shown. */
export const currentSlotAtom = viewerAtom(0)

/** The page after the last slot: on its way, or lost. */
export const followingPageAtom = viewerAtom<{
  readonly isLoading: boolean
  readonly error?: unknown
}>({ isLoading: false })

/** Begins anew from the top, with the clips that were seen among the others. */
export function refreshFeed(app: App): Promise<void> {
  app.store.set(followingPageAtom, { isLoading: false })
  app.store.set(currentSlotAtom, 0)
  return recommendFeed.load(app, 'refresh')
}

const newPass = ({ clock }: App): FeedPass => ({ seed: Math.floor(clock.now().getTime() / 1000) })

/** Adds a page below what is there, and drops the oldest slots of a long feed. */
export function withPage(
  feed: RecommendFeed | undefined,
  { seed }: FeedPass,
  { items, nextCursor }: FeedPage,
): RecommendFeed {
  const before = feed?.slots ?? []
  const last = before.at(-1)
  const isOver = items.length === 0 || nextCursor === undefined
  const hadEnded = items.length === 0 && last !== undefined && !last.item
  const added = [...items.map((item) => ({ item })), ...(isOver && !hadEnded ? [{}] : [])]
  const first = last ? last.number + 1 : 0
  const numbered = added.map((slot, index) => ({ ...slot, number: first + index }))
  return {
    slots: [...before, ...numbered].slice(-MOST_SLOTS),
    seed,
    nextCursor: isOver ? undefined : nextCursor,
  }
}

/** Fetches in time what follows the shown slot: the next page, or a new pass at the end of one. */
export function lookAhead(app: App): void {
  const { data } = app.store.get(recommendFeed.atom)
  if (!data) return
  const end = data.slots.at(-1)!
  const left = end.number - app.store.get(currentSlotAtom)
  const isPassOver = data.nextCursor === undefined
  if (isPassOver && left === 1) detach(app, 'Ending a pass', endPass(app, end))
  if (left <= (isPassOver ? 0 : AHEAD)) detach(app, 'Fetching clips', fetchFollowingPage(app))
}

/** The next page, or the first one of a new pass. A failure stands in `followingPageAtom`. */
export async function fetchFollowingPage(app: App): Promise<void> {
  const { store } = app
  const { data } = store.get(recommendFeed.atom)
  if (!data || store.get(followingPageAtom).isLoading) return
  const run = { isLoading: true }
  store.set(followingPageAtom, run)
  // Not when another viewer has come meanwhile.
  const isWanted = () => store.get(followingPageAtom) === run
  let error: unknown
  try {
    const longer = await continued(app, data)
    if (isWanted()) recommendFeed.set(app, longer)
  } catch (reason) {
    error = reason
  }
  if (isWanted()) store.set(followingPageAtom, { isLoading: false, error })
}

async function continued(app: App, feed: RecommendFeed): Promise<RecommendFeed> {
  const { seed, nextCursor: cursor } = feed
  if (cursor !== undefined) {
    const pass = { seed, cursor }
    return withPage(feed, pass, await fetchFeedPage(app, pass))
  }
  const isForgotten = await endPass(app, feed.slots.at(-1)!)
  const pass = newPass(app)
  const page = await fetchFeedPage(app, pass)
  if (!isForgotten && page.items.length === 0) throw new Error('All clips still count as seen')
  return withPage(feed, pass, page)
}

const endings = new WeakMap<RecommendFeedSlot, Promise<boolean>>()

/** Once for each pass, which its last slot stands for; what failed is tried again. */
async function endPass(app: App, end: RecommendFeedSlot): Promise<boolean> {
  const ending = endings.get(end) ?? forgetSeen(app)
  endings.set(end, ending)
  const isForgotten = await ending
  if (!isForgotten) endings.delete(end)
  return isForgotten
}

const reported = new WeakSet<RecommendFeedSlot>()

/** Once for each slot. The last clip of a pass is left out: it is shown when the seen ones are forgotten. */
export async function reportView(app: App, slot: RecommendFeedSlot): Promise<void> {
  const following = slotAt(app, slot.number + 1)
  const isLastOfPass = following !== undefined && !following.item
  if (!slot.item?.id || isLastOfPass || reported.has(slot)) return
  reported.add(slot)
  if (!(await reportSeen(app, slot.item.id))) reported.delete(slot)
}

export function slotAt(app: App, number: number): RecommendFeedSlot | undefined {
  const { slots } = app.store.get(recommendFeed.atom).data ?? { slots: [] }
  return slots[number - (slots[0]?.number ?? 0)]
}
