import { atom } from 'jotai'
import { startTransition } from 'react'

import { detach } from '../../core/detach'
import { perPage } from '../../navigation/perPage'
import { track } from '../../net/track'
import type { VideoEvent, VideoPlayer, VideoState } from '../../platform/video'
import { useVideoState } from '../video/useVideoState'
import { createClipTrace } from './clipTrace'
import { createMilestones } from './milestones'
import {
  currentSlotAtom,
  lookAhead,
  recommendFeed,
  refreshFeed,
  reportView,
  slotAt,
  type RecommendFeedSlot,
} from './recommendFeed'

/** The clip that is shown, and one on each side that stands ready. */
const PLAYERS = 3
/** In seconds: most clips are left before their end. */
const BUFFER_AHEAD = 5

export type FeedPlayers = ReturnType<typeof feedPlayers.of>

/** What a slot's clip tells of itself; undefined until its player has it. */
export function useClipState<T extends string | number | boolean>(
  players: FeedPlayers,
  number: number,
  select: (state: VideoState) => T | undefined,
): T | undefined {
  return useVideoState(players.playerOf(number), (state) =>
    players.holds(number) ? select(state) : undefined,
  )
}

/** A few players that the slots take over from each other while the feed moves. */
export const feedPlayers = perPage((app, _, life) => {
  const { store } = app
  const players = Array.from({ length: PLAYERS }, () =>
    app.platform.video.createPlayer({ loop: true, bufferAhead: BUFFER_AHEAD }),
  )
  const loaded = new Map<VideoPlayer, RecommendFeedSlot>()
  const isPausedAtom = atom(false)
  const isMutedAtom = atom(false)
  let isOnScreen = false
  let milestones = createMilestones()
  const trace = createClipTrace(app)

  const current = () => store.get(currentSlotAtom)
  const playerOf = (number: number) => players[(number + PLAYERS) % PLAYERS]!

  for (const player of players) player.listen((event) => hear(player, event))
  life.atEnd(
    store.sub(recommendFeed.atom, () => {
      if (isOnScreen) prepare()
    }),
    () => players.forEach((player) => player.dispose()),
  )

  function hear(player: VideoPlayer, event: VideoEvent) {
    if (!isOnScreen) return
    if (event === 'firstFrame' || event === 'error') prepare()
    const slot = slotAt(app, current())
    if (!slot?.item || loaded.get(player) !== slot) return
    const { id: creativeId } = slot.item
    switch (event) {
      case 'playing':
        store.set(isPausedAtom, false)
        trace.stop()
        void reportView(app, slot)
        break
      case 'paused':
      case 'soundRefused':
        store.set(isPausedAtom, true)
        trace.discard()
        break
      case 'error':
        trace.discard()
        break
      case 'progress': {
        const { position, duration = 0 } = player.state()
        if (duration <= 0) break
        const percent = Math.min(Math.floor((position / duration) * 100), 100)
        for (const passed of milestones(percent))
          track.event(app, 'recommendTabCreativeViewProgress', {
            creativeId,
            viewPercentage: String(passed),
          })
      }
    }
  }

  /** Whether the slot's player has its clip, and not yet or no longer another one. */
  const holds = (number: number) => loaded.get(playerOf(number)) === slotAt(app, number)

  function load(number: number): VideoPlayer {
    const player = playerOf(number)
    const slot = slotAt(app, number)
    if (holds(number)) return player
    if (slot?.item) {
      loaded.set(player, slot)
      player.load(slot.item.video)
    } else if (loaded.delete(player)) player.unload()
    return player
  }

  /** Plays the clip that is seen; one that had failed is tried again. */
  function play() {
    if (playerOf(current()).state().error) loaded.delete(playerOf(current()))
    const player = load(current())
    if (loaded.has(player) && !store.get(isPausedAtom)) player.play()
  }

  /** Gets the neighbours ready, the next one first, each when nothing that is needed sooner is on its way. */
  function prepare() {
    for (const number of [current(), current() + 1, current() - 1]) {
      const { hasFrame, error } = load(number).state()
      if (slotAt(app, number)?.item && !hasFrame && !error) return
    }
  }

  function leave() {
    isOnScreen = false
    trace.discard()
    const shown = playerOf(current())
    shown.pause()
    for (const player of players) if (player !== shown && loaded.delete(player)) player.unload()
  }

  return {
    playerOf,
    holds,
    /** The viewer has stopped the clip. */
    isPausedAtom,
    isMutedAtom,

    /** The feed has come into view; the returned function says that it no longer is. */
    enter() {
      isOnScreen = true
      if (loaded.size === 0) trace.start('playFirstVideoOnRecommendFeed')
      play()
      prepare()
      lookAhead(app)
      return leave
    },
    /** Turns to another slot. */
    select(number: number) {
      const left = playerOf(current())
      // Drawing what follows can wait: the finger can't.
      startTransition(() => store.set(currentSlotAtom, number))
      store.set(isPausedAtom, false)
      left.pause()
      milestones = createMilestones()
      if (slotAt(app, number)?.item) trace.start('playNextVideoOnRecommendFeed')
      play()
      // A thumb in a hurry lets no slot arrive before the last one.
      lookAhead(app)
    },
    /** The slot has arrived: what is out of sight goes back to its beginning, and what comes next is loaded. */
    rest() {
      const shown = playerOf(current())
      for (const player of loaded.keys())
        if (player !== shown && player.state().position > 0) player.seek(0)
      prepare()
      lookAhead(app)
    },
    refresh() {
      store.set(isPausedAtom, false)
      detach(app, 'Refreshing the feed', refreshFeed(app))
    },
    togglePlay() {
      const player = playerOf(current())
      // Not by the player: a clip that is about to play can be stopped, too.
      const isPaused = !store.get(isPausedAtom)
      store.set(isPausedAtom, isPaused)
      if (isPaused) player.pause()
      else player.play()
    },
    /** A clip that was stopped plays again when the viewer comes back from another page. */
    forgetPause: () => store.set(isPausedAtom, false),
    toggleMute() {
      store.set(isMutedAtom, (isMuted) => !isMuted)
      for (const player of players) player.setMuted(store.get(isMutedAtom))
    },
  }
})
