/*
 * Checks which coin plans are offered and in what order, and that the list recovers from a store
 * that never answers.
 */
import { expect, test, vi } from 'vitest'

import { createViewer } from '../../../testing/viewer'
import { coinPlans, loadCoinPlans } from './coinPlans'

test('coins are offered from the cheapest on, and a sale only to those who ask for it', async () => {
  const { app } = await createViewer()
  const plans = await loadCoinPlans(app)
  const withSale = await loadCoinPlans(app, { withHidden: true })
  const prices = withSale.map(({ storePackage }) => storePackage.product.price)
  expect(prices).toEqual(prices.toSorted((a, b) => a - b))
  // What only the second list holds must be exactly the one hidden sale; another hidden item would
  // fail this too.
  expect(
    withSale.filter(({ productId }) => !plans.some((one) => one.productId === productId)),
  ).toMatchObject([{ productId: 'coins_sale_400', coin: 400, bonusCoin: 100 }])
})

test('a store that keeps silent once can be asked again', async () => {
  const { app, clock } = await createViewer()
  const offerings = vi.spyOn(app.platform.store, 'offerings')
  // This promise never settles, so only a time limit can end the load; later calls reach the store
  // again.
  offerings.mockReturnValueOnce(new Promise(() => {}))
  void coinPlans.ensure(app)
  await clock.advance(10_000)
  expect(app.store.get(coinPlans.atom).state).toBe('error')
  await coinPlans.retry(app)
  expect(app.store.get(coinPlans.atom).state).toBe('data')
})
