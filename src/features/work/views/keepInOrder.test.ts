/*
 * Plays a jump from episode 1 to episode 30 twice against a test viewer with a clock moved by
 * hand. The first time the notice runs out and episode 1 goes on; the second time the viewer opens
 * the plans, subscribes and lands on episode 30.
 */
import { expect, test, vi } from 'vitest'

import { openWork } from '../../../../testing/openWork'
import { createViewer, orderOf } from '../../../../testing/viewer'
import { pop, topPage } from '../../../navigation/stack'
import { toastsAtom } from '../../../ui/layers/toasts'
import { syncSubscription } from '../../subscription/syncSubscription'
import { keepInOrder } from './keepInOrder'

test('who jumps ahead is held to the order, and sees the episode once they have subscribed', async () => {
  const { app, clock } = await createViewer()
  const parameters = { episode_transition_restriction: 'B' }
  app.platform.experiments.group = () => ({ name: 'B', parameters })
  const work = openWork(app, { workId: 'rainy-husband' })
  const isShown = () => [app.store.get(work.currentIdAtom), work.video.state().isPlaying]
  await clock.advance(3000)

  async function jumpAhead() {
    expect(await work.playback.choose('rainy-husband-1-e30')).toBe(false)
    // Not awaited: it cannot finish before the clock moves or the plans are opened.
    void keepInOrder(app, work, app.store.get(work.earlyChoices.atom).at(-1)!.value)
    expect(isShown()).toEqual(['rainy-husband-1-e1', false])
  }
  await jumpAhead()
  // As long as the notice stands, after which keepInOrder starts the paused video again.
  await clock.advance(4000)
  expect(isShown()).toEqual(['rainy-husband-1-e1', true])

  await jumpAhead()
  // Nothing is rendered here, so the button's handler is called through the props of the toast's
  // element.
  const [notice] = app.store.get(toastsAtom)
  ;(notice!.content as { props: { onPlans(): void } }).props.onPlans()
  await vi.waitFor(() => expect(topPage(app)?.location.text).toMatch('/subscription-detail'))
  await app.platform.store.buy(await orderOf(app, 'dorv_premium_weekly'))
  await syncSubscription(app)
  // Closing the plans ends the push that keepInOrder waits for. The subscription has to be synced
  // before, as it is checked right afterwards.
  pop(app, 'subscriptionChanged')
  await clock.advance(1000)
  expect(isShown()).toEqual(['rainy-husband-1-e30', true])
})
