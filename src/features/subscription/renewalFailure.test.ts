/*
 * Walks one subscriber through several days and pages, counting the dialogs that followRenewals
 * puts on the stack. The steps build on each other: the day last noted and the page on top carry
 * over from one count to the next.
 */
import { expect, test } from 'vitest'

import { createViewer, orderOf } from '../../../testing/viewer'
import { DAY_MS } from '../../core/clock'
import {
  myPageLocation,
  subscriptionDetailLocation,
  workDetailLocation,
  workListLocation,
} from '../../navigation/routes'
import { go, pop, push, stackAtom } from '../../navigation/stack'
import { followRenewals } from './renewalFailure'
// The dialog is fetched when it is first needed, and that can take long.
import './showRenewalFailure'

test('a failed renewal is told once a day, on the way to a page and never over a work', async () => {
  const { app, clock, changeAtStore } = await createViewer()
  await app.platform.store.buy(await orderOf(app, 'dorv_premium_monthly'))
  go(app, workListLocation())
  followRenewals(app)
  // Lets waiting work finish first, then closes a dialog it found, so that the next count starts
  // without it.
  const count = async () => {
    await clock.advance(0)
    const dialogs = app.store.get(stackAtom).filter(({ name }) => name === 'dialog').length
    if (dialogs > 0) pop(app)
    return dialogs
  }
  expect(await count()).toBe(0)

  await changeAtStore('failPayment')
  await clock.advance(60_000)
  go(app, myPageLocation())
  expect(await count()).toBe(1)
  go(app, workListLocation())
  expect(await count()).toBe(0)

  await clock.advance(DAY_MS)
  void push(app, workDetailLocation({ workId: 'moon-inn' }))
  expect(await count()).toBe(0)
  // Going back uncovers the list, whose id is lower than that of the work: it doesn't count as a
  // new page, even on a new day.
  pop(app)
  expect(await count()).toBe(0)
  void push(app, subscriptionDetailLocation())
  expect(await count()).toBe(1)

  await clock.advance(DAY_MS)
  await changeAtStore('pay')
  go(app, myPageLocation())
  expect(await count()).toBe(0)
})
