/*
 * Checks how topicFromResponse turns a topic of the response into what the home shows: the pair of
 * display and content type, or nothing, and then the fields that depend on a flag.
 */
import { expect, test } from 'vitest'

import type { ResponseTopic } from './api/home'
import { topicFromResponse } from './topics'

const shown = { id: 't', isShowTopicName: true, name: 'New', isShowBackgroundImage: false }

// The third column is null where no topic comes out. Type and pattern count together: 'slide' is
// refused with A1000 but becomes 'episodeHistory' with P1000, while 'slideLarge' keeps its own
// display type there. The row with 'a1000' shows that ids are matched by case.
test.each<[ResponseTopic['type'], string | undefined, [display: string, content: string] | null]>([
  ['panel', 'J1000', ['panel', 'work']],
  ['tile', 'K1000', ['tile', 'season']],
  ['slide', 'J1000', ['slide', 'work']],
  ['slide', 'P1000', ['episodeHistory', 'episodeHistory']],
  ['slideLarge', 'P1000', ['slideLarge', 'episodeHistory']],
  ['banner', 'N1000', ['banner', 'banner']],
  ['slide', 'A1000', null],
  ['ranking', 'A1000', ['ranking', 'ranking']],
  ['rankingTile', '5d8ed965-1091-4802-9b5e-461ec719cf72', ['rankingTile', 'ranking']],
  ['imageUrl', '8f7a298b-9011-4b36-8dd2-bac3f7ae3e87', ['image', 'image']],
  ['video', 'c9b95f00-d044-48ec-b160-0b816fac4dad', ['video', 'video']],
  ['slide', '977969fc-d282-44bd-82a3-22de9d55ed84', ['slide', 'topTrendingSearch']],
  ['ranking', 'a1000', null],
  ['slide', undefined, null],
  [undefined, 'J1000', null],
])('a topic of type %s with pattern %s', (type, listPatternID, kinds) => {
  const topic = topicFromResponse({ ...shown, type, listPatternID })
  expect(topic ? [topic.topicDisplayType, topic.topicContentType] : null).toEqual(kinds)
})

test('title and background show only where they are wanted, and must be there then', () => {
  // isShowRanking is left out here, so the false expected below is the default.
  const topic: ResponseTopic = { ...shown, type: 'tile', listPatternID: 'J1000' }
  const backgroundImageUrl = 'https://media/b.webp'
  expect(topicFromResponse({ ...topic, backgroundImageUrl, isShowTopicName: false })).toMatchObject(
    {
      title: undefined,
      backgroundImageUrl: undefined,
      isShowRanking: false,
    },
  )
  // The flag asks for an image that the topic doesn't have, which is an error and not a topic to
  // pass over.
  expect(() => topicFromResponse({ ...topic, isShowBackgroundImage: true })).toThrow(
    'backgroundImageUrl',
  )
  expect(() => topicFromResponse({ ...topic, id: undefined })).toThrow('id')
})
