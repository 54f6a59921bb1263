// @vitest-environment happy-dom
import { act, cleanup, configure, render, screen, waitFor } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { drawPictures } from '../../../testing/drawPictures'
import { createTestApp } from '../../../testing/testApp'
import { createTestClock, settle } from '../../../testing/testClock'
import { createViewer } from '../../../testing/viewer'
import type { App } from '../../core/app'
import { AppProvider } from '../../core/AppProvider'
import { HOUR_MS } from '../../core/clock'
import { subscriptionStatusAtom } from '../../core/subscriber'
import { PageStack } from '../../navigation/PageStack'
import { workListLocation } from '../../navigation/routes'
import { go, goBack, pop, stackAtom, topPage } from '../../navigation/stack'
import { FreePromoRemoteDataSource } from '../../net/sources/freePromo'
import { memoryStorage } from '../../platform/browser/storage'
import { toastsAtom } from '../../ui/layers/toasts'
import { plansOf } from '../subscription/plans'
import { purchaseSubscription } from '../subscription/subscribe'
import { currentFreePromoAtom, followFreePromos, freePromos, loadFreePromos } from './freePromos'
import { HomePopups } from './HomePopups'
import { openPopupTarget } from './showNextHomePopup'

// The first pop-up brings code of its own, which takes a busy machine a while.
configure({ asyncUtilTimeout: 10_000 })
// The tests share one document, so a dialog left over from one would be counted by the next.
afterEach(cleanup)

test('each promotion ends at its own time and says so, and none is left for a subscriber', async () => {
  const { app, clock, controls } = await createViewer({ clock: createTestClock(new Date()) })
  // Moves the back end's clock and the phone's by the same time. The back end's goes first, so
  // that requests made while the phone's clock advances meet a service that is already at the
  // later time.
  const pass = async (hours: number) => {
    controls.clockAheadHours += hours
    await clock.advance(hours * HOUR_MS)
  }
  // In order: the promotion counted down, how many are running, and how many toasts are there now,
  // which is no running total.
  const shown = () => [
    app.store.get(currentFreePromoAtom)?.id,
    app.store.get(freePromos.atom).data!.length,
    app.store.get(toastsAtom).length,
  ]
  // The back end's clock has gone on while the viewer signed up.
  await clock.advance(Date.now() - clock.now().getTime())
  followFreePromos(app)
  await clock.advance(0)
  // 23.99 hours are 36 seconds short of a day, so both promotions must still run. The 0.01 hours
  // after the check complete the day, and "one-night" ends.
  await pass(23.99)
  expect(shown()).toEqual(['one-night', 2, 0])
  await pass(0.01)
  await clock.advance(2000)
  expect(shown()).toEqual(['first-three-days', 1, 1])
  await pass(48)
  // The first one can be joined anew by now.
  expect(shown()).toEqual(['one-night', 1, 1])
  // followFreePromos listens to the subscription and empties the list at once, so no clock step is
  // needed. This way doesn't pass through its `end`, so no toast is added.
  app.store.set(subscriptionStatusAtom, { known: {} })
  expect(shown()).toEqual([undefined, 0, 1])
})

test('a subscriber takes part in none, also while the app starts', async () => {
  const storage = memoryStorage()
  const { app, service } = await createViewer({ storage })
  const [plan] = plansOf((await app.platform.store.offerings()).current!)
  await purchaseSubscription(app, { plan: plan!, source: 'subscriptionPage', isChange: false })
  // The second app keeps the service and the storage but has a store of its own, as after a
  // restart. loadFreePromos must therefore find out about the subscription itself before it
  // answers.
  expect(await loadFreePromos(createTestApp({ service, storage }).app)).toEqual([])
})

test('a promotion that is over is told apart from one that could not be read', async () => {
  const { app, controls } = await createViewer()
  // Turns each outcome into one word: the id of a promotion, "over" for an answer without one, and
  // "failed" for a rejected request.
  const read = () =>
    FreePromoRemoteDataSource.getFreePromoDetail(app, { freePromoId: 'one-night' }).then(
      (promo) => promo?.id ?? 'over',
      () => 'failed',
    )
  expect(await read()).toBe('one-night')
  for (const [answer, result] of [
    [{ status: 404 }, 'over'],
    [{ status: 204 }, 'over'],
    [{ status: 500 }, 'failed'],
    ['cut', 'failed'],
  ] as const) {
    // The failure is set for a single request, the one that the next line makes, so it doesn't run
    // into the following round.
    controls.fail({ at: '/v1/users/free-promo/one-night', answer, times: 1 })
    expect(await read()).toBe(result)
  }
})

test('each pop-up is shown once, whatever closes it or the app', async () => {
  let lost = 'second'
  drawPictures(async function () {
    // This can't be an arrow function: the picture arrives as `this`. Only "/second.webp" contains
    // the lost word, so the other two pictures load.
    if (lost && this.src.includes(lost)) throw new Error('No connection')
  })
  const storage = memoryStorage()
  const { app, service, controls } = await createViewer({ storage })
  const modals = ['first', 'second', 'third'].map((id, modalDisplayOrder) => ({
    ID: id,
    isReleased: true,
    modalDisplayOrder,
    modalImages: [{ ID: id, displayOrder: 0, url: `/${id}.webp` }],
    transitionType: 'link',
  }))
  controls.fail({ at: '/v1/modals', answer: { status: 200, body: { modals } } })
  const start = (phone: App) => {
    go(phone, workListLocation())
    render(
      <AppProvider app={phone}>
        <PageStack hub={HomePopups} />
      </AppProvider>,
    )
  }
  const shows = (phone: App, ...ids: string[]) =>
    waitFor(async () => {
      // The saved ids are compared in order, which shows both what was shown and when. The single
      // dialog proves that no pop-up lies on top of another.
      expect((await phone.preferences()).texts('savedModalIds')).toEqual(ids)
      expect(screen.getAllByRole('dialog')).toHaveLength(1)
    })

  start(app)
  await shows(app, 'first')
  await act(async () => goBack(app))
  // Going back leaves the pop-up open, so the stack still holds the home and the pop-up. Only the
  // pop that follows closes it.
  expect(app.store.get(stackAtom)).toHaveLength(2)
  await act(async () => void pop(app))
  // The second one has no picture for now.
  await shows(app, 'first', 'third')
  // The third pop-up is still open here, as when the app is closed under it. It counts as shown
  // all the same.
  cleanup()

  lost = ''
  const { app: restarted } = createTestApp({ service, storage })
  start(restarted)
  // The second one comes last despite its earlier display order: without its picture it was not
  // saved as shown, so it alone is left for this start.
  await shows(restarted, 'first', 'third', 'second')
  const readyForOthers = () =>
    restarted.platform.journal.entries('marketing').filter(({ what }) => what.startsWith('[Ready]'))
  // The marketing messages have to wait until the last pop-up is closed; the pop below then brings
  // exactly one entry.
  expect(readyForOthers()).toHaveLength(0)
  await act(async () => void pop(restarted))
  await waitFor(() => expect(readyForOthers()).toHaveLength(1))
  expect(restarted.store.get(stackAtom)).toHaveLength(1)
})

test.each([
  [{ transitionType: 'season', workId: 'w', seasonId: 's' }, '/workdetail/w?seasonId=s'],
  [{ transitionType: 'season', seasonId: 's' }, undefined],
  [{ transitionType: 'news', newsId: 'n' }, '/news/n'],
  [{ transitionType: 'news' }, undefined],
  [
    { transitionType: 'link', url: 'com.kinso.dorv://free-promo?free_promo_id=p' },
    '/free-promo-event?freePromoId=p',
  ],
  [{ transitionType: 'link' }, undefined],
  [{}, undefined],
] as const)('a tap on a pop-up with %o opens %s', async (target, opened) => {
  const { app } = createTestApp()
  openPopupTarget(app, { id: 'popup', imageUrls: [], ...target })
  await settle()
  // The app starts without a page, so undefined means that the tap opened none, as for a season
  // without its work or a link without a url.
  expect(topPage(app)?.location.text).toBe(opened)
  // A target that lacks its id is passed over without a message to the viewer.
  expect(app.store.get(toastsAtom)).toEqual([])
})
