/*
 * Checks how a work picks the episode it opens with, at which second that one starts, and what
 * follows the end of a season. The builders turn short ids and positions into seasons and restart
 * points, which go through the real route builder into the chooser. Its result depends on the
 * order of the seasons in the array, whereas the step to a following season goes by type and
 * number.
 */
import { expect, test } from 'vitest'

import type { EpisodeRestartPoint } from '../../models/episodes'
import type { PlaybackSeason } from '../../models/works'
import { workDetailRoute, type WorkDetailArguments } from '../../navigation/routes'
import { firstEpisodeOfFollowingSeason } from './episodeOrder'
import { chooseStartEpisode, startSecond } from './startEpisode'

/** Episodes of 100 seconds; the ids name season and number: "2b" is the second one of season 2. */
function season(
  number: number,
  ids: string[],
  type: PlaybackSeason['type'] = 'main',
): PlaybackSeason {
  // With a length of 100, a position reads as a percentage: 90 is the first that counts as watched
  // through.
  const episodes = ids.map((id) => ({ id, videoLength: 100, isPortraitVideo: true }))
  return { id: `${type}${number}`, name: '', number, thumbnailUrl: '', type, episodes }
}

/**
 * The making season stands between the main ones because the chooser takes the next episode from
 * the flattened list: after "1b" comes "making", not "2a".
 */
const work = {
  id: 'work',
  isKorea19: false,
  seasons: [season(1, ['1a', '1b']), season(1, ['making'], 'making'), season(2, ['2a', '2b'])],
}

/** At which second, and at which minute of the day, each episode was left. */
function points(left: Record<string, [second: number, minute?: number]>) {
  const entries = Object.entries(left).map(([id, [restartPoint, minute]]) => {
    // Without a minute the time stays undefined, which ranks the episode with those never watched,
    // whatever its second.
    const lastViewingAt = minute === undefined ? undefined : new Date(2026, 0, 1, 0, minute)
    return [id, { restartPoint, lastViewingAt }] as const
  })
  return new Map<string, EpisodeRestartPoint>(entries)
}

test.each<[string, Partial<WorkDetailArguments>, Parameters<typeof points>[0], string]>([
  ['a new work begins with its first episode', {}, {}, '1a'],
  ['the last watched one goes on', {}, { '1a': [10, 1], '2a': [20, 3], '1b': [30, 2] }, '2a'],
  ['of two watched at once, the first one', {}, { '2a': [20, 3], '1b': [30, 3] }, '1b'],
  ['a position without a time counts for nothing', {}, { '2a': [20] }, '1a'],
  ['after one that was watched to its end, the next', {}, { '1b': [90, 1] }, 'making'],
  ['after the very last one there is none', {}, { '2b': [100, 1] }, '2b'],
  ['a link names the episode', { episodeId: '2b' }, { '1a': [10, 1] }, '2b'],
  ['a link to an unknown one', { episodeId: 'gone' }, { '2a': [10, 1] }, '1a'],
  ['a chosen season begins anew', { seasonId: 'main2' }, { '1a': [10, 1] }, '2a'],
  ['but goes on where it was watched last', { seasonId: 'main2' }, { '2b': [10, 1] }, '2b'],
])('%s', (_, args, left, expected) => {
  const route = workDetailRoute({ workId: 'work', ...args })
  expect(chooseStartEpisode(work, points(left), route).episode.id).toBe(expected)
})

// Both seasons left have number 1, so there is no choice between seasons and the last watched "1b"
// stays, although the route names "making1".
test('a work of one season number begins anew for no season of it', () => {
  const single = { ...work, seasons: work.seasons.slice(0, 2) }
  const route = workDetailRoute({ workId: 'work', seasonId: 'making1' })
  expect(chooseStartEpisode(single, points({ '1b': [10, 1] }), route).episode.id).toBe('1b')
})

test('a work without episodes has nothing to begin with', () => {
  const empty = { ...work, seasons: [season(1, [])] }
  const route = workDetailRoute({ workId: 'work' })
  expect(() => chooseStartEpisode(empty, new Map(), route)).toThrow(
    'No episodes found for work work',
  )
})

// A length of 0 means unknown, so 500 is kept instead of starting over.
test('an episode goes on at its second, unless only its end is left', () => {
  const starts = [0, 89, 90, 100].map((second) => startSecond(second, 100))
  expect(starts).toEqual([0, 89, 0, 0])
  expect(startSecond(500, 0)).toBe(500)
})

// In the last case the empty seasons drop out, and of 4 and 3 the lower number wins.
test.each([
  ['behind the scenes of the same season', work.seasons, '1b', 'making'],
  ['then the next season', work.seasons, 'making', '2a'],
  ['nothing after the last one', work.seasons, '2b', undefined],
  [
    'over seasons that have nothing yet, whatever their order',
    [
      season(4, ['4a']),
      season(1, ['1a']),
      season(1, [], 'making'),
      season(2, []),
      season(3, ['3a']),
    ],
    '1a',
    '3a',
  ],
])('after a season: %s', (_, seasons, last, expected) => {
  expect(firstEpisodeOfFollowingSeason(seasons, last)?.id).toBe(expected)
})
