/*
 * Checks on the real catalogue when rankings change, what they say of the day before, and that no
 * genre is too short.
 */
import { expect, test } from 'vitest'

import { genres } from '../catalogue/genres'
import { bestRankingOf, rankingOf } from './rankings'

const places = (genre: string, at: string) =>
  rankingOf(genre, 'day', new Date(at)).map(({ season, rank, previousRank }) => ({
    id: season.id,
    rank,
    previousRank,
  }))

test('rankings move every evening at seven in Tokyo, and say where each season stood before', () => {
  // 10:00 UTC is 19:00 in Tokyo, so these two times lie one second apart on either side of the
  // change.
  const before = places('all_genre', '2026-06-01T09:59:59Z')
  const after = places('all_genre', '2026-06-01T10:00:00Z')
  expect(after).not.toEqual(before)
  expect(places('all_genre', '2026-06-02T09:59:59Z')).toEqual(after)
  for (const { id, previousRank } of after)
    expect(previousRank).toBe(before.find((season) => season.id === id)?.rank)
})

test('each genre fills two rows, and the badge of its first season is no lower', () => {
  const now = new Date('2026-06-01T12:00:00Z')
  for (const { name } of genres) {
    const list = rankingOf(name, 'all', now)
    expect(list.length, name).toBeGreaterThanOrEqual(6)
    // Rank 1 in the genre's list for all time can't be beaten by another ranking.
    expect(bestRankingOf(list[0]!.season.id, now)?.rank).toBe(1)
  }
})
