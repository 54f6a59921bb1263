/*
 * Checks which badge a ranking earns, from the wire text on: 'WEEK' is no declared period and
 * reads as 'all', which is why romance at rank 1 gets a badge for it but not for 'DAY'.
 */
import { expect, test } from 'vitest'

import { BestRanking, genreRankingTypeOf } from './bestRanking'
import { readRecord } from './record'

test.each([
  ['all_genre', 'DAY', 1, 'allGenreTop'],
  ['all_genre', 'DAY', 2, 'otherGenreSecondary'],
  ['all_genre', 'WEEK', 4, 'none'],
  ['romance', 'DAY', 1, 'none'],
  ['romance', 'WEEK', 1, 'otherGenreTop'],
  ['romance', 'ALL', 3, 'otherGenreSecondary'],
])('%s, %s, rank %i has the badge %s', (genreName, periodType, rank, type) => {
  const ranking = { genreName, periodType, rank }
  const named = { ...ranking, genreDisplayName: 'Genre' }
  expect(genreRankingTypeOf(readRecord(BestRanking, named))).toBe(type)
  // Without a display name no rank earns a badge.
  expect(genreRankingTypeOf(readRecord(BestRanking, ranking))).toBe('none')
})
