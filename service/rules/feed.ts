import { createHash } from 'node:crypto'

import type { Episode, Season } from '../catalogue/types'
import { works } from '../catalogue/works'

/** A clip that advertises a season. */
export interface FeedEntry {
  readonly id: string
  readonly season: Season
  /** The one whose clip is shown. */
  readonly episode: Episode
}

const uses = new Map<string, number>()
const usesOf = ({ clip }: Episode) => uses.get(clip) ?? 0

/** One for each season. Of the clips that a season has, it shows the one that fewest others show. */
const entries: readonly FeedEntry[] = works
  .flatMap(({ seasons }) => seasons.filter(({ type }) => type === 'MAIN'))
  .map((season) => {
    const [episode] = season.episodes.toSorted((a, b) => usesOf(a) - usesOf(b))
    uses.set(episode!.clip, usesOf(episode!) + 1)
    return { id: `${season.id}-feed`, season, episode: episode! }
  })

export const hasFeedEntry = (id: string): boolean => entries.some((entry) => entry.id === id)

/** All entries in an order that the key alone decides. Those with the same clip stand far apart. */
export function feedOrder(key: string): readonly FeedEntry[] {
  const chance = (of: string) =>
    createHash('sha256').update(`${key} ${of}`).digest().readUInt32BE() / 2 ** 32
  const turns = new Map<string, number>()
  const placed = ordered(entries, ({ id }) => chance(id)).map((entry) => {
    const { clip } = entry.episode
    const turn = turns.get(clip) ?? 0
    turns.set(clip, turn + 1)
    return { entry, place: (turn + chance(clip)) / uses.get(clip)! }
  })
  return ordered(placed, ({ place }) => place).map(({ entry }) => entry)
}

function ordered<T>(list: readonly T[], by: (item: T) => number): readonly T[] {
  const places = new Map(list.map((item) => [item, by(item)]))
  return list.toSorted((a, b) => places.get(a)! - places.get(b)!)
}
