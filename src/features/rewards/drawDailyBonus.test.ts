/*
 * Plays draws through on a test app whose back end, clock, ads and video can be made to misbehave,
 * then compares coins, notices and open overlays. phoneAtHome prepares a viewer on the work list,
 * with some draws already made if asked. An ordinary draw gives 2 coins here and the last one 100,
 * so a full day comes to 4 × 2 + 100 = 108.
 */
import { expect, test } from 'vitest'

import { createTestApp, type Failure, type TestApp } from '../../../testing/testApp'
import { settle } from '../../../testing/testClock'
import { createViewer } from '../../../testing/viewer'
import { offerWallLocation, workDetailLocation, workListLocation } from '../../navigation/routes'
import { go, goBack, push, stackAtom } from '../../navigation/stack'
import { CoinRemoteDataSource } from '../../net/sources/coin'
import { DailyBonusRemoteDataSource } from '../../net/sources/dailyBonus'
import { memoryStorage } from '../../platform/browser/storage'
import type { VideoEvent } from '../../platform/video'
import { toastsAtom } from '../../ui/layers/toasts'
import { dailyBonus } from './dailyBonus'
import { drawDailyBonus } from './drawDailyBonus'
import { settleOpenClaim } from './followDailyBonus'
import { isDailyBonusOpenAtom, showDailyBonusDialog } from './showDailyBonusDialog'

/**
 * isWanted takes the place of the dialog's isOpen and is asked while the draw runs.
 */
const draw = ({ app }: TestApp, isWanted = () => true) => drawDailyBonus(app, isWanted)

/** While nothing of the claim gets through. */
async function drawInVain(
  phone: Awaited<ReturnType<typeof createViewer>>,
  answer: Failure['answer'],
) {
  const heal = phone.controls.fail({ at: 'ReceiveDailyBonus', answer })
  // Not awaited yet, so that the clock can be moved while the draw is trying.
  const drawn = draw(phone)
  await phone.clock.advance(9000)
  await drawn
  heal()
}

/**
 * From the bottom of the stack to the top; pages are left out.
 */
const overlays = ({ app }: TestApp) =>
  app.store.get(stackAtom).flatMap(({ kind, name }) => (kind === 'overlay' ? name : []))

/** What the viewer has, and how often they are told of coins just now. */
async function coinsOf({ app }: TestApp) {
  // Asked of the back end, so it tells what was really granted, whatever the app shows.
  const { totalCoin } = await CoinRemoteDataSource.getCoinBalance(app)
  const notices = app.store.get(toastsAtom).filter(({ position }) => position === 'middle')
  return [totalCoin, notices.length]
}

async function phoneAtHome({ draws = 0 } = {}) {
  const storage = memoryStorage()
  const phone = await createViewer({ storage })
  phone.controls.gachaCoins = 100
  go(phone.app, workListLocation())
  for (let i = 0; i < draws; i++) await draw(phone)
  // Lets the notices of the prepared draws run out, so that a test starts with none.
  await phone.clock.advance(3000)
  // A new app on the same back end and storage, as after a restart.
  return { ...phone, startAgain: () => createTestApp({ service: phone.service, storage }) }
}

test.each([
  ['the claim gets lost', 'cut'],
  ['its answer gets lost', 'lost'],
  ['the back end fails', { status: 500 }],
  ['a Wi-Fi answers with its log-in page', { status: 200, body: '<h1>Welcome</h1>' }],
] as const)('a watched ad gives its coins once when %s and the app is ended', async (_, answer) => {
  const phone = await phoneAtHome()
  await drawInVain(phone, answer)
  // From here on a new ad would bring nothing, so coins can come only from the claim already
  // noted.
  phone.viewer.watchesAds = false
  await drawInVain(phone, answer)
  expect(overlays(phone)).toEqual(['dialog', 'dialog'])

  const restarted = phone.startAgain()
  restarted.viewer.watchesAds = false
  await settle()
  await draw(restarted)
  // The kept claim was sent several times, yet it gave 2 coins and one notice.
  expect(await coinsOf(restarted)).toEqual([2, 1])
  await draw(restarted)
  // The claim is settled now, and without a watched ad another draw changes nothing.
  expect(await coinsOf(restarted)).toEqual([2, 1])
  await dailyBonus.refresh(restarted.app)
  expect(restarted.app.store.get(dailyBonus.atom).data?.count).toBe(4)
})

test('whatever ends an ad early gives nothing and leaves the button free', async () => {
  const phone = await phoneAtHome()
  phone.controls.fail({ at: '/ads/*', answer: { status: 404, body: { code: 3 } }, times: 1 })
  // Two calls at once make one draw. Were the second one separate, it would get past the ad
  // failure, which happens once, and earn coins.
  await Promise.all([draw(phone), draw(phone)])
  expect(overlays(phone)).toEqual(['dialog'])
  phone.viewer.watchesAds = false
  await draw(phone)
  phone.viewer.watchesAds = true
  // The ad is watched this time, but the viewer has left.
  await draw(phone, () => false)
  expect(await coinsOf(phone)).toEqual([0, 0])
  await Promise.all([draw(phone), draw(phone)])
  expect(await coinsOf(phone)).toEqual([2, 1])
})

test('the film of the last draw waits for Back once it is over, and then come the coins', async () => {
  const phone = await phoneAtHome({ draws: 4 })
  phone.video.duration = 5
  const drawn = draw(phone)
  await expect.poll(() => overlays(phone)).toEqual(['gachaMovie'])
  await phone.clock.advance(4000)
  goBack(phone.app)
  // After 4 of 5 seconds Back does nothing. The coins are already granted, but no notice tells of
  // them yet.
  expect([overlays(phone), await coinsOf(phone)]).toEqual([['gachaMovie'], [108, 0]])
  // Long after its end the film is still there; the next Back closes it.
  await phone.clock.advance(60_000)
  goBack(phone.app)
  await drawn
  expect([overlays(phone), await coinsOf(phone)]).toEqual([[], [108, 1]])
})

test('coins of which nobody knows when the app ends are told at its next start', async () => {
  const phone = await phoneAtHome({ draws: 4 })
  void draw(phone)
  // Once the film is up, the back end has given the coins, but the viewer hasn't been told.
  await expect.poll(() => overlays(phone)).toEqual(['gachaMovie'])
  const restarted = phone.startAgain()
  await settle()
  settleOpenClaim(restarted.app)
  // The noted claim is sent again under the same key, so the balance stays at 108 and the notice
  // is made up for.
  await expect.poll(() => coinsOf(restarted)).toEqual([108, 1])
})

test('a drama that opens over the bonus closes it and its film, and the coins are told; offers close nothing', async () => {
  const phone = await phoneAtHome({ draws: 4 })
  const { app } = phone
  void showDailyBonusDialog(app)
  const drawn = draw(phone, () => app.store.get(isDailyBonusOpenAtom))
  await expect.poll(() => overlays(phone)).toEqual(['dialog', 'gachaMovie'])
  // Opening a work takes both overlays away, and the draw then ends without a press.
  void push(app, workDetailLocation({ workId: 'moon-inn' }))
  await drawn
  expect([overlays(phone), await coinsOf(phone)]).toEqual([[], [108, 1]])

  // As two reminders do, the second of them above the offers.
  void showDailyBonusDialog(app)
  void push(app, offerWallLocation({ entrypoint: 'dailyBonusDialog', isDeviceInJapan: true }))
  expect(overlays(phone)).toEqual(['dialog'])
  // A dialog already stands below the offers. Afterwards there is a single one, on top.
  void showDailyBonusDialog(app)
  const names = app.store.get(stackAtom).map(({ name }) => name)
  expect(names).toEqual(['/workList', 'workDetailPage', '/offer-wall', 'dialog'])
})

test('nobody waits long for a film that does not come, or sees one after they have left', async () => {
  const phone = await phoneAtHome({ draws: 4 })
  const { createPlayer } = phone.video
  // This player ignores load, so no film gets ready.
  phone.video.createPlayer = () => ({ ...createPlayer(), load() {} })
  const drawn = draw(phone)
  // The claim has been answered by now; what is left to wait for is the film.
  await expect.poll(() => phone.app.store.get(dailyBonus.atom).data?.count).toBe(0)
  await phone.clock.advance(10_000)
  await drawn
  expect([overlays(phone), await coinsOf(phone)]).toEqual([[], [108, 1]])

  phone.video.createPlayer = createPlayer
  // A new day brings five new draws: four make 108 + 8 = 116, and the last one 216.
  phone.controls.clockAheadHours = 24
  for (let i = 0; i < 4; i++) await draw(phone)
  let isOpen = true
  phone.controls.latencyMs = 30
  const last = draw(phone, () => isOpen)
  // Real time, not the test clock: 15 ms lie within the latency of 30, so the viewer leaves while
  // the draw is still waiting.
  await new Promise((resolve) => setTimeout(resolve, 15))
  isOpen = false
  await last
  expect([overlays(phone), (await coinsOf(phone))[0]]).toEqual([[], 216])
})

test('a phone that plays no film by itself shows the coins at once', async () => {
  const phone = await phoneAtHome({ draws: 4 })
  const { createPlayer } = phone.video
  phone.video.createPlayer = () => {
    // Does nothing until listen puts the draw's own listener in its place.
    let tell = (_event: VideoEvent) => {}
    const listen = (listener: typeof tell) => {
      tell = listener
      return () => {}
    }
    return { ...createPlayer(), load() {}, listen, play: () => tell('soundRefused') }
  }
  // The clock isn't moved here, so the draw has to end without waiting for the film.
  await draw(phone)
  expect([overlays(phone), await coinsOf(phone)]).toEqual([[], [108, 1]])
})

test('the last draw whose answer was lost is told when the viewer looks again', async () => {
  const phone = await phoneAtHome({ draws: 4 })
  const { app, controls } = phone
  await drawInVain(phone, 'lost')
  goBack(app)
  // The back end has booked the draw, but its answer got lost: coins without a notice.
  expect(await coinsOf(phone)).toEqual([108, 0])
  controls.clockAheadHours = 24
  void showDailyBonusDialog(app)
  await expect.poll(() => coinsOf(phone)).toEqual([108, 1])
  // The late answer speaks of the day before, when none were left. The count is therefore read
  // anew and is 5.
  expect([overlays(phone), app.store.get(dailyBonus.atom).data?.count]).toEqual([['dialog'], 5])
  await draw(phone)
  // One more draw makes 108 + 2. The clock has stood still, so the earlier notice is counted too.
  expect(await coinsOf(phone)).toEqual([110, 2])
})

test.each([200, 409])(
  'a claim that is refused with status %i is not sent again',
  async (status) => {
    const phone = await phoneAtHome()
    const errors = [{ message: 'This key was used.', extensions: { code: 'CONFLICT' } }]
    // It fails once, so the same claim would succeed if it were sent again.
    phone.controls.fail({
      at: 'ReceiveDailyBonus',
      answer: { status, body: { errors } },
      times: 1,
    })
    await draw(phone)
    phone.viewer.watchesAds = false
    await draw(phone)
    // The refusal has removed the note. The second draw needs a new ad, which isn't watched.
    expect(await coinsOf(phone)).toEqual([0, 0])
  },
)

test('a last draw that was taken on another phone ends the day without a word', async () => {
  const phone = await phoneAtHome({ draws: 4 })
  const input = { idempotencyKey: 'of the other phone' }
  // Takes the fifth draw under another key, without this app's state learning of it.
  await DailyBonusRemoteDataSource.receiveDailyBonus(phone.app, { input })
  await draw(phone)
  // The refusal says that the reward was already received, which sets the count to 0 without a
  // dialog.
  expect([overlays(phone), phone.app.store.get(dailyBonus.atom).data?.count]).toEqual([[], 0])
})
