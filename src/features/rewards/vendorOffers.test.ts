/*
 * Checks that the offer wall belongs to one viewer: it is loaded before and after a sign-up, and
 * the coin history then shows what was paid.
 */
import { expect, test } from 'vitest'

import { createViewer, signUp } from '../../../testing/viewer'
import { currentUserAtom } from '../../core/currentUser'
import { PurchaseHistoryRemoteDataSource } from '../../net/sources/purchaseHistory'
import { vendorOffers } from './vendorOffers'

test('offers pay once, and only who is signed in, also after another viewer', async () => {
  const { app } = await createViewer({ country: 'KR' })
  await vendorOffers.ensure(app)
  const former = app.store.get(currentUserAtom)

  await signUp(app)
  expect(app.store.get(currentUserAtom)).not.toEqual(former)
  await vendorOffers.ensure(app)
  const { show } = app.store.get(vendorOffers.atom).data!
  // Both calls start at once, yet the history must hold just these four entries, in this order and
  // without doubles.
  await Promise.all([show(), show()])
  const { items } = await PurchaseHistoryRemoteDataSource.getCoinHistory(app)
  expect(items.map(({ method, freeCoin }) => [method, freeCoin])).toEqual([
    ['offerWall', 30],
    ['offerWall', 40],
    ['offerWall', 90],
    ['offerWall', 120],
  ])
})
