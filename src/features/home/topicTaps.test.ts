/*
 * Taps one destination after another and checks both what opens and what analytics hears of it.
 * Each row runs in a new test app whose platform notes the addresses that leave the app instead of
 * opening them. The report is read from the uploads of the test service.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { settle } from '../../../testing/testClock'
import { topPage } from '../../navigation/stack'
import { setStartPage } from '../../navigation/startPage'
import { toastsAtom } from '../../ui/layers/toasts'
import type { TopicDestination } from './topicSection'
import { openTopicDestination } from './topicTaps'

const banner = (url: string): TopicDestination => ({ kind: 'banner', type: { kind: 'url', url } })
/**
 * The position 2 comes back as the text '2' in the reports on pictures; banners report none.
 */
const image = (url: string): TopicDestination => ({ kind: 'image', url, position: 2 })

/**
 * The section 'newWork' becomes `workList_newWork`, which is sent in snake case.
 */
const list = 'work_list_new_work'

// The last value of a row is `undefined` where no selection may be reported, as for news and for a
// link that ends in a toast.
test.each<[TopicDestination, opened: string, reported: object | undefined]>([
  [
    { kind: 'work', workId: 'w', workName: 'Work', seasonId: 's' },
    '/workdetail/w?seasonId=s',
    { item_list_id: list, item_id: 'w' },
  ],
  [
    { kind: 'episode', workId: 'w', workName: '', episodeId: 'e', seasonId: 's', seasonName: '' },
    '/workdetail/w?episodeId=e',
    { item_list_id: list, item_id: 'w' },
  ],
  [{ kind: 'banner', type: { kind: 'news', newsId: 'n' } }, '/news/n', undefined],
  [
    banner('com.kinso.dorv://workdetail?workid=w'),
    '/workdetail/w',
    { item_list_id: list, item_id: 'w' },
  ],
  [
    image('https://link.dorv.example/workdetail?workid=w&season_id=s'),
    '/workdetail/w?seasonId=s',
    { item_list_id: list, item_id: 'w', position: '2' },
  ],
  [
    banner('com.kinso.dorv://subscriptions'),
    '/subscription-detail',
    { item_list_id: list, item_id: 'subscriptions' },
  ],
  [
    image('http://dorv.test/event/winter'),
    '/event-page?url=http%3A%2F%2Fdorv.test%2Fevent%2Fwinter',
    { item_list_id: list, item_id: '/event/winter', position: '2' },
  ],
  [
    banner('com.kinso.dorv://offer-wall?entrypoint=home'),
    '/offer-wall',
    { item_list_id: list, item_id: 'offer_wall' },
  ],
  [
    banner('https://example.com/fair?day=1'),
    'https://example.com/fair?day=1',
    { item_list_id: list, item_id: '/fair' },
  ],
  [banner('javascript:alert(1)'), 'a toast', undefined],
])('a tap on %o opens %s', async (destination, opened, reported) => {
  const outside: string[] = []
  const applicationLinks = {
    launchLink: async () => null,
    onLink: () => () => {},
    open: async (url: string) => void outside.push(url),
  }
  const { app, service } = createTestApp({ platform: { applicationLinks } })
  setStartPage(app, { state: 'data', data: 'home' })
  void openTopicDestination(app, destination, 'newWork')
  await settle()

  const toast = app.store.get(toastsAtom).length > 0 ? 'a toast' : undefined
  // The start page lies on top even when nothing was opened, so an outside address and a toast are
  // looked at before it.
  expect(outside[0] ?? toast ?? topPage(app)?.location.text).toBe(opened)
  // Pictures are reported with an event of their own, `imageTopicsSelectItem`, so the end of the
  // name is compared and not the whole.
  const selections = service.controls.uploads.filter(
    ({ channel, name }) => channel === 'analytics' && name.endsWith('select_item'),
  )
  // The arrays must be of equal length, so a tap reported twice fails too, while further fields in
  // `items` are allowed.
  expect(selections).toMatchObject(reported ? [{ items: reported }] : [])
})
