/*
 * Checks when an appeal rests the video and when the video plays on. createWatching builds the
 * common scene, a viewer who may be invited in front of a playing video, and hands out the place
 * that appealForPremium is given. The tests keep the promise of the appeal, act while it is
 * pending and await it before the last look at dialogs and player.
 */
import { atom } from 'jotai'
import { expect, test } from 'vitest'

import { drawPictures } from '../../../testing/drawPictures'
import { createTestApp } from '../../../testing/testApp'
import { settle } from '../../../testing/testClock'
import { workDetailLocation, workListLocation } from '../../navigation/routes'
import { go, pop, push, stackAtom, topPage } from '../../navigation/stack'
import { appealForPremium } from './appealForPremium'
import { setSubscription } from './syncSubscription'

/** A viewer without a subscription, in front of a video that plays. */
function createWatching(decode = async () => {}) {
  drawPictures(decode)
  const phone = createTestApp()
  const { app } = phone
  // Null means known to have no subscription; with another value isAppealDue says no and nothing
  // would be shown.
  setSubscription(app, null)
  go(app, workListLocation())
  void push(app, workDetailLocation({ workId: 'moon-inn' }))
  const video = app.platform.video.createPlayer()
  video.load({ url: 'video.mpd' })
  video.play()
  const place = { page: topPage(app)!.id, video }
  const dialogs = () => app.store.get(stackAtom).filter(({ kind }) => kind === 'overlay').length
  return { ...phone, place, dialogs, isPlaying: () => video.state().isPlaying }
}

test.each([
  ['cmFreeExhausted', true],
  ['paidOnlyEpisode', false],
] as const)('the video rests under an appeal for %s; then it plays: %s', async (type, playsOn) => {
  const { app, place, dialogs, isPlaying } = createWatching()
  const appeal = appealForPremium(app, type, place)
  // The history and the picture are still being waited for, so the video isn't held yet.
  expect(isPlaying()).toBe(true)
  await settle()
  expect([dialogs(), isPlaying()]).toEqual([1, false])
  // An episode that was just unlocked begins below.
  place.video.play()
  // While the hold lasts, a new play() doesn't get the video going either.
  expect(isPlaying()).toBe(false)
  pop(app)
  await appeal
  // cmFreeExhausted plays on by its type; paidOnlyEpisode would need isWantedAtom to be false, and
  // here it stays at its default, true.
  expect(isPlaying()).toBe(playsOn)
})

test('an appeal goes when the episode opens below it, which then plays', async () => {
  const { app, place, dialogs, isPlaying } = createWatching()
  const isWantedAtom = atom(true)
  const appeal = appealForPremium(app, 'paidOnlyEpisode', { ...place, isWantedAtom })
  await settle()
  expect([dialogs(), isPlaying()]).toEqual([1, false])
  // Closes the dialog through the subscription in showAppeal, and also makes goesOn true for a
  // type that otherwise leaves the video resting.
  app.store.set(isWantedAtom, false)
  await appeal
  expect([dialogs(), isPlaying()]).toEqual([0, true])
})

test.each(['without its picture', 'behind the back of the viewer'])(
  'no appeal is shown %s',
  async (what) => {
    const isLost = what === 'without its picture'
    const decode = () => (isLost ? Promise.reject(new Error('EncodingError')) : Promise.resolve())
    const { app, place, dialogs, isPlaying } = createWatching(decode)
    const appeal = appealForPremium(app, 'cmFreeExhausted', place)
    // Leaves the page while the appeal is still loading, so isThere() fails before anything is
    // held or shown.
    if (!isLost) pop(app)
    await appeal
    expect([dialogs(), isPlaying()]).toEqual([0, true])
  },
)
