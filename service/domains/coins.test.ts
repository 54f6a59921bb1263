/*
 * Checks how coins are bought, spent, expired and listed, by calling the app's own data sources
 * against the service. `viewerWithCoins` makes a viewer, buys the given packs and returns short
 * helpers for buying an episode and reading the balance. Expiry is tested by setting the service's
 * clock ahead instead of waiting.
 */
import { expect, test } from 'vitest'

import { CoinRemoteDataSource } from '../../src/net/sources/coin'
import { PurchaseHistoryRemoteDataSource } from '../../src/net/sources/purchaseHistory'
import { buyCoins, createViewer } from '../../testing/viewer'

const episode = (number: number) => `moon-inn-1-e${number}`

async function viewerWithCoins(...packs: string[]) {
  const { app, service } = await createViewer()
  // One after the other, so that the grants have a known order in the history.
  for (const pack of packs) await buyCoins(app, pack)
  return {
    app,
    service,
    buy: (episodeId: string, coin: number) =>
      CoinRemoteDataSource.purchaseEpisode(app, { body: { episodeId, coin } }),
    // Bought coins come first in the pair, free ones second.
    async coins() {
      const { purchasedCoin, freeCoin } = await CoinRemoteDataSource.getCoinBalance(app)
      return [purchasedCoin, freeCoin]
    },
  }
}

test('an episode is paid once, first with the coins that expire', async () => {
  const { app, buy, coins } = await viewerWithCoins('coins_370')
  // Both requests run at once. The pack gives 370 bought and 30 free coins, and one payment of 80
  // leaves 320 and 0; a second debit would leave 240.
  await Promise.all([buy(episode(24), 80), buy(episode(24), 80)])
  expect(await coins()).toEqual([320, 0])
  // An episode that is open anyway succeeds without coins and leaves no entry in the history
  // below.
  await buy(episode(1), 0)
  await buy(episode(23), 80)
  const history = await PurchaseHistoryRemoteDataSource.getPurchasedEpisodeHistory(app)
  // The newest comes first. Episode 24 took the 30 free coins and 50 bought ones, so episode 23
  // had to be paid with 80 bought ones.
  expect(
    history.map(({ episodeNumber, purchasedCoin, freeCoin }) => [
      episodeNumber,
      purchasedCoin,
      freeCoin,
    ]),
  ).toEqual([
    [23, 80, 0],
    [24, 50, 30],
  ])
})

test.each([
  ['a wrong price', episode(24), 1],
  ['too few coins', episode(24), 80],
  ['an unknown episode', 'moon-inn-1-e99', 80],
])('%s is refused and costs nothing', async (_, id, price) => {
  const { app, buy, coins } = await viewerWithCoins('coins_120')
  // Spends 80 of the 120 coins, so the 40 left are too few for the second case. The case with the
  // wrong price keeps all 120 and fails by its price alone.
  if (price === 80) await buy(episode(23), 80)
  const before = await coins()
  await expect(buy(id, price)).rejects.toMatchObject({ kind: 'ClientError' })
  expect(await coins()).toEqual(before)
  const history = await PurchaseHistoryRemoteDataSource.getPurchasedEpisodeHistory(app)
  expect(history.map(({ id: bought }) => bought)).not.toContain(id)
})

test('only free coins expire, and of one day all are told at once', async () => {
  const { app, service, coins } = await viewerWithCoins('coins_370', 'coins_370')
  const { nearestExpirationAt, nearestExpiringAmount } =
    await CoinRemoteDataSource.getCoinBalance(app)
  // Each pack brings a bonus of 30 that ends on the same day, hence 60.
  expect(nearestExpiringAmount).toBe(60)
  const hours = (nearestExpirationAt!.getTime() - Date.now()) / 3_600_000
  // An hour before the end the free coins still count; an hour after it, below, they are gone.
  service.controls.clockAheadHours = hours - 1
  expect(await coins()).toEqual([740, 60])
  service.controls.clockAheadHours = hours + 1
  expect(await coins()).toEqual([740, 0])
  const { items } = await PurchaseHistoryRemoteDataSource.getCoinHistory(app)
  // Newest first: within a purchase the bonus is granted last and so stands on top.
  expect(items.map(({ method, isExpired }) => [method, isExpired])).toEqual([
    ['coinPurchaseBonus', true],
    ['purchase', false],
    ['coinPurchaseBonus', true],
    ['purchase', false],
  ])
})

test('the history of coins has every grant once, also when one comes between two pages', async () => {
  // 21 grants are one more than the default page of 20, which forces a second page.
  const packs = Array.from({ length: 21 }, () => 'coins_120')
  const { app } = await viewerWithCoins(...packs)
  const first = await PurchaseHistoryRemoteDataSource.getCoinHistory(app)
  await buyCoins(app, 'coins_120')
  const cursor = first.nextCursor!
  const second = await PurchaseHistoryRemoteDataSource.getCoinHistory(app, { cursor })
  expect(second.nextCursor).toBeNull()
  // The first page has 20 and the second the one left over. The grant made in between is newer
  // than the cursor and shows up in neither.
  expect(new Set([...first.items, ...second.items].map(({ id }) => id)).size).toBe(21)
})
