import { atom } from 'jotai'

import { perApp, type App } from '../../../core/app'
import { maximumHeights } from '../../video/videoQuality'
import { choosePreview } from './choosePreview'

/** How long a list rests before a card in it begins to move. */
const REST_MS = 1_000
/** In seconds: few viewers stay to the end. */
const BUFFER_AHEAD = 8

interface Card {
  readonly element: HTMLElement
  readonly videoUrl: string
}

/** The cards of one list, by the ids of their videos. */
export interface PreviewCards {
  /** Returns what takes the card out again. */
  add(id: string, card: Card): () => void
  /** Called when there is another card. */
  listen(onAdded: () => void): () => void
  all(): readonly (Card & { readonly id: string })[]
}

export function createPreviewCards(): PreviewCards {
  const cards = new Map<string, Card>()
  const listeners = new Set<() => void>()
  return {
    add(id, card) {
      cards.set(id, card)
      for (const listener of listeners) listener()
      return () => void cards.delete(id)
    },
    listen(onAdded) {
      listeners.add(onAdded)
      return () => void listeners.delete(onAdded)
    },
    all: () => [...cards].map(([id, card]) => ({ id, ...card })),
  }
}

/** Whose video is in the player, and whether it moves by now. */
export const currentPreviewAtom = atom<{ readonly id: string; readonly isMoving: boolean } | null>(
  null,
)

/** The one player of all previews, and where each was left. */
export const previewPlayer = perApp((app) => {
  const video = app.platform.video.createPlayer({
    loop: true,
    bufferAhead: BUFFER_AHEAD,
    isPreview: true,
  })
  video.setMuted(true)
  video.setMaximumHeight(maximumHeights.low)
  video.listen((event) => {
    if (event === 'error') app.store.set(currentPreviewAtom, null)
    if (event === 'playing')
      app.store.set(currentPreviewAtom, (now) => now && { ...now, isMoving: true })
  })
  return { video, positions: new Map<string, number>() }
})

/**
 * Lets one card of a list move whenever the list has rested for a moment. The returned function turns them
 * all into pictures again.
 */
export function startPreviews(app: App, list: HTMLElement, cards: PreviewCards): () => void {
  const { store, clock } = app
  let cancel = () => {}

  function restart() {
    cancel()
    if (cards.all().length > 0) cancel = clock.after(REST_MS, choose)
  }

  function choose() {
    const { top: listTop, height: listHeight } = list.getBoundingClientRect()
    const places = cards.all().map(({ id, element }) => {
      const { top, height } = element.getBoundingClientRect()
      return { id, top: top - listTop, height }
    })
    const currentId = store.get(currentPreviewAtom)?.id
    const id = choosePreview(places, listHeight, currentId)
    // The video may have been stopped from outside, or by a card that was drawn anew.
    if (id && id === currentId) return previewPlayer(app).video.play()
    rest(app)
    const card = cards.all().find((other) => other.id === id)
    if (!card) return
    const { video, positions } = previewPlayer(app)
    store.set(currentPreviewAtom, { id: card.id, isMoving: false })
    video.load({ url: card.videoUrl, start: positions.get(card.id) })
    video.play()
  }

  const life = new AbortController()
  const { signal } = life
  list.addEventListener('scroll', restart, { passive: true, signal })
  // A card may have got its height only now, or have moved into view.
  list.addEventListener('load', restart, { capture: true, signal })
  window.addEventListener('resize', restart, { signal })
  const stopListening = cards.listen(restart)
  restart()
  return () => {
    life.abort()
    stopListening()
    cancel()
    rest(app)
  }
}

/** Gives the card that moves its picture back. Its video goes on from here another time. */
function rest(app: App) {
  const current = app.store.get(currentPreviewAtom)
  if (!current) return
  const { video, positions } = previewPlayer(app)
  const { position, duration = 0 } = video.state()
  // So near to its end a video does not start again.
  if (current.isMoving) positions.set(current.id, position < duration - 1 ? position : 0)
  video.unload()
  app.store.set(currentPreviewAtom, null)
}
