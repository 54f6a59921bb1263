/*
 * Pins down which start `workDetailRoute` picks from overlapping arguments, and how ids are
 * escaped in a location's text.
 */
import { expect, test } from 'vitest'

import { workDetailLocation, workDetailRoute } from './routes'

test.each([
  [{ workId: '42' }, { start: 'work' }],
  [
    { workId: '42', seasonId: '7' },
    { start: 'season', seasonId: '7' },
  ],
  [
    { workId: '42', episodeId: '9', seasonId: '7' },
    { start: 'episode', episodeId: '9' },
  ],
  [
    { workId: '42', seasonId: '7', episodeId: '9', restartPoint: 0 },
    { start: 'episodeRecommend', seasonId: '7', restartPoint: 0 },
  ],
  [{ workId: '42', restartPoint: 120 }, { start: 'work' }],
  [
    { workId: '42', source: 'SearchResult' as const },
    { start: 'work', source: 'SearchResult' },
  ],
])('%o begins at %o', (given, start) => {
  // Matches only the fields named in the row, so a `source` that is undefined does not matter.
  expect(workDetailRoute(given)).toMatchObject({ workId: '42', ...start })
})

test('an id stays one segment of the path, whatever it holds', () => {
  // The 0 stays in the text: only undefined, false and an empty string are left out.
  const { text } = workDetailLocation({ workId: 'a/b?c', seasonId: 'x&y', restartPoint: 0 })
  expect(text).toBe('/workdetail/a%2Fb%3Fc?seasonId=x%26y&restartPoint=0')
})
