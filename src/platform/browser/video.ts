/*
 * Plays videos on pairs of decks, so that a source loaded ahead can take over at once. The player
 * passes its calls on to the shown deck, while a second one, made on the first `preload`, loads
 * out of sight; `load` then swaps the two if that deck holds the wanted source. Deck events run
 * through `tell`, which refreshes the cached state before the listeners hear of them.
 */
import type { Video, VideoEvent, VideoOptions, VideoPlayer, VideoSource } from '../video'
import { prepareVideosByTouch } from './touchedVideos'
import { createDeck, type Deck, type DeckSettings } from './videoDeck'

export function browserVideo(): Video {
  prepareVideosByTouch()
  // Shared by all players made here, so `isAwaited` counts hidden decks too; `dispose` must take a
  // player's decks out again.
  const decks = new Set<Deck>()
  return {
    createPlayer: (options = {}) => createPlayer(options, decks),
    preload: async () => (await import('./shaka')).preloadShaka(),
    isAwaited: () => [...decks].some((deck) => deck.isAwaited()),
  }
}

/** Two decks, as a disc jockey has them: one is shown, the other gets the next source ready. */
function createPlayer(options: VideoOptions, decks: Set<Deck>): VideoPlayer {
  const stage = document.createElement('div')
  Object.assign(stage.style, { position: 'relative', width: '100%', height: '100%' })
  const listeners = new Set<(event: VideoEvent) => void>()
  let settings: DeckSettings = { speed: 1, isMuted: false }
  let next: Deck | undefined
  let shown = addDeck()
  let state = shown.state()

  function addDeck(): Deck {
    const deck = createDeck(options, (event) => deck === shown && tell(event))
    deck.set(settings)
    decks.add(deck)
    stage.append(deck.element)
    return deck
  }

  function tell(event: VideoEvent) {
    // Comparing as JSON keeps the same state object while nothing differs, and silences a
    // 'changed' that changed nothing. Other events, such as 'progress', go out regardless.
    const found = shown.state()
    if (JSON.stringify(found) !== JSON.stringify(state)) state = found
    else if (event === 'changed') return
    for (const listener of listeners) listener(event)
  }

  function set(change: Partial<DeckSettings>) {
    settings = { ...settings, ...change }
    shown.set(settings)
    next?.set(settings)
  }

  function swap(ready: Deck) {
    // `shown` must change before the unload, so that what the old deck still tells is dropped. A
    // first frame that came while the new deck was hidden was dropped as well, hence it is told at
    // the end.
    next = shown
    shown = ready
    shown.element.style.visibility = 'visible'
    next.element.style.visibility = 'hidden'
    next.unload()
    tell(shown.state().hasFrame ? 'firstFrame' : 'changed')
  }

  async function leavePictureInPicture() {
    if (state.isInPictureInPicture) await document.exitPictureInPicture()
  }

  return {
    state: () => state,
    position: () => shown.position(),
    variants: () => shown.variants(),
    listen(listener) {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    place: (host) => host.append(stage),
    load(source) {
      // The small window over other apps belongs to one deck: there the next source follows in it.
      if (next && isReady(next, source) && !state.isInPictureInPicture) return swap(next)
      shown.load(source)
      tell('changed')
    },
    preload(source) {
      next ??= addDeck()
      next.element.style.visibility = 'hidden'
      if (!isReady(next, source)) next.load(source)
    },
    unload() {
      shown.unload()
      next?.unload()
      tell('changed')
    },
    play: () => shown.play(),
    pause: () => shown.pause(),
    seek: (seconds) => shown.seek(seconds),
    setSpeed: (speed) => set({ speed }),
    setMuted: (isMuted) => set({ isMuted }),
    setMaximumHeight: (maximumHeight, isSteady) => set({ maximumHeight, isSteady }),
    showCaptions: (captions) => shown.showCaptions(captions),
    leavePictureInPicture,
    dispose() {
      // Cleared first, so the teardown below reaches no listener.
      listeners.clear()
      leavePictureInPicture().catch(() => {})
      for (const deck of [shown, next]) {
        if (deck) decks.delete(deck)
        deck?.dispose()
      }
      stage.remove()
    },
  }
}

/**
 * Ready means asked for and not failed, perhaps still loading. The start counts as well: one url
 * from 0 and from 30 seconds makes two sources.
 */
function isReady(deck: Deck, source: VideoSource): boolean {
  return !deck.state().error && JSON.stringify(deck.source()) === JSON.stringify(source)
}
