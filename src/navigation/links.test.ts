/*
 * Sends links into a test app the way the phone or a notification would, and reads the stack and
 * the bonus requests to see what became of them. Most tests call `enterHome` first, because a
 * destination is only kept as pending until the start page is the home. What can hold a link back,
 * such as a covering ad, a running payment or a slow answer about a short link, is started by the
 * test and then ended by hand or by the test clock.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { settle } from '../../testing/testClock'
import type { App } from '../core/app'
import { sleep } from '../core/clock'
import { purchasing } from '../core/purchasing'
import type { ApplicationLinks } from '../platform/applicationLinks'
import { takeBack } from '../platform/coveringLayers'
import { dailyBonusRequests, handleLink, openPendingDeepLink, startLinks } from './links'
import { searchLocation, workListLocation } from './routes'
import { go, openOverlay, push, stackAtom } from './stack'
import { enterHome, setStartPage } from './startPage'

const work = (id: string) => `com.kinso.dorv://workdetail?workid=${id}`

/**
 * Stands in for the phone's side of links. `launchLink` is the one that started the app, or null
 * for none.
 */
function phone(launchLink: string | null) {
  let receive: (link: string) => void = () => {}
  const applicationLinks: ApplicationLinks = {
    launchLink: async () => launchLink,
    onLink(listener) {
      receive = listener
      return () => {}
    },
    open: async () => {},
  }
  // Wrapped in a function, since `onLink` puts the real listener into `receive` only later; handed
  // out directly it would stay the empty one.
  return { applicationLinks, receive: (link: string) => receive(link) }
}

/**
 * Lists the stack from the bottom up: pages by the text of their location, dialogs and sheets by
 * their name.
 */
const opened = (app: App) =>
  app.store
    .get(stackAtom)
    .map((entry) => (entry.kind === 'page' ? entry.location.text : entry.name))

test('a link that comes before the hub waits for it, and opens once', async () => {
  const { applicationLinks, receive } = phone(work('1'))
  const { app } = createTestApp({ platform: { applicationLinks } })
  setStartPage(app, { state: 'data', data: 'welcome' })
  startLinks(app)
  await settle()
  // The launch link for work 1 is already pending by now. Work 2 overwrites it, while the link
  // after it has no known destination and changes nothing.
  receive(work('2'))
  receive('https://elsewhere.example/workdetail?workid=3')
  await settle()
  expect(opened(app)).toEqual(['/welcome'])

  enterHome(app)
  openPendingDeepLink(app)
  expect(opened(app)).toEqual(['/workList', '/workdetail/2'])
  go(app, workListLocation())
  // The first call has emptied the pending destination, so this one finds null and the hub stays
  // as it is.
  openPendingDeepLink(app)
  expect(opened(app)).toEqual(['/workList'])
})

test('a work takes the place of the one that is open, along with its dialogs', async () => {
  const { app } = createTestApp()
  enterHome(app)
  await handleLink(app, work('1'))
  const dialog = openOverlay(app, { name: 'question', render: () => null })
  await handleLink(app, work('2'))
  expect(opened(app)).toEqual(['/workList', '/workdetail/2'])
  // The dialog goes along with the page of work 1 and ends without an answer, so whoever waits for
  // it is not left hanging.
  await expect(dialog.result).resolves.toBeUndefined()

  // Now the search is on top and not a work, so work 3 opens over it and work 2 stays below.
  void push(app, searchLocation())
  await handleLink(app, work('3'))
  expect(opened(app)).toEqual(['/workList', '/workdetail/2', '/search', '/workdetail/3'])
})

test('a work opens after the ad that covers the app, and not below it', async () => {
  const { app } = createTestApp()
  enterHome(app)
  // Covers the app until `leave` is called; meanwhile `openFromOutside` waits and leaves the stack
  // alone.
  const leave = takeBack(() => {})
  await handleLink(app, work('1'))
  expect(opened(app)).toEqual(['/workList'])
  leave()
  await settle()
  expect(opened(app)).toEqual(['/workList', '/workdetail/1'])
})

test('a bonus that is still on its way does not come over a page that is asked for after it', async () => {
  const { app } = createTestApp()
  enterHome(app)
  const waiting = () => app.store.get(dailyBonusRequests.atom).length
  await handleLink(app, 'com.kinso.dorv://daily_bonus')
  // A coin sale opens no page, so it is the one destination that leaves waiting bonus requests in
  // place.
  await handleLink(app, 'com.kinso.dorv://coin_sale?billing_item_id=coins_370')
  expect(waiting()).toBe(1)
  await handleLink(app, work('1'))
  expect(waiting()).toBe(0)
})

test('a link waits until nobody pays any more on the page that it would close', async () => {
  const { app } = createTestApp()
  enterHome(app)
  void push(app, searchLocation())
  let pay = () => {}
  // The purchase runs until `pay` resolves its promise, which keeps `purchasing.atom` set while
  // the link arrives.
  const paying = purchasing.run(app, () => new Promise<void>((resolve) => (pay = resolve)))
  await handleLink(app, 'com.kinso.dorv://ranking')
  expect(opened(app)).toEqual(['/workList', '/search'])
  pay()
  await paying
  await settle()
  expect(opened(app)).not.toContain('/search')
})

test('short links are resolved, but not those of a live activity', async () => {
  const { app, clock } = createTestApp()
  const resolve = async (link: string) => {
    if (link.endsWith('/x1')) return sleep(clock, 3000).then(() => work('7'))
    // Never answers. Work 8 can be read without an answer, so it opens after 2 seconds of waiting,
    // where a short link would get 10.
    if (link.endsWith('=8')) return new Promise<never>(() => {})
    throw new Error('No connection')
  }
  Object.assign(app.platform.attribution, { resolveLink: resolve })
  enterHome(app)
  // Not awaited, because the answer comes only once the clock below has moved on by 3 seconds.
  void handleLink(app, 'https://link.dorv.example/x1')
  await clock.advance(3000)
  expect(opened(app)).toEqual(['/workList', '/workdetail/7'])
  // Here the resolver throws, and the link is then read as it stands.
  await handleLink(app, 'https://link.dorv.example/ranking?genre=romance')
  expect(opened(app)).toEqual(['/workList'])
  void handleLink(app, work('8'))
  await clock.advance(2000)
  expect(opened(app)).toEqual(['/workList', '/workdetail/8'])
  await handleLink(app, 'com.kinso.dorv://daily_bonus?source=live_activity')
  expect(app.store.get(dailyBonusRequests.atom).map(({ value }) => value)).toMatchObject([
    { fromLiveActivity: true },
  ])
})
