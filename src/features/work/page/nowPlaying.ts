/*
 * Writes the episode and whole second that play to one atom for the whole app, at each progress of
 * the page's video, and empties it when the page ends.
 */
import { atom, type Atom } from 'jotai'

import { int, optional, record, type RecordOf } from '../../../models/record'
import type { PageContext } from './pageContext'
import { PlayingEpisode } from './playingEpisode'

/** What plays in the app now, for every place that lists it. */
export const NowPlayingEpisodeState = record('NowPlayingEpisodeState', {
  episodeDetail: optional(PlayingEpisode),
  progressInSeconds: optional(int),
})
export type NowPlayingEpisodeState = RecordOf<typeof NowPlayingEpisodeState>

export const nowPlayingAtom = atom<NowPlayingEpisodeState>({})

export function publishNowPlaying(
  { app: { store }, life, video, loadedAtom }: PageContext,
  detailAtom: Atom<PlayingEpisode | null>,
): void {
  video.listen((event) => {
    const episodeDetail = store.get(detailAtom)
    if (event !== 'progress' || !episodeDetail) return
    // The details may already be those of another episode than the loaded one, whose seconds would
    // then be credited wrongly.
    if (episodeDetail.id !== store.get(loadedAtom)?.id || !video.state().isPlaying) return
    const progressInSeconds = Math.floor(video.state().position)
    const before = store.get(nowPlayingAtom)
    // Progress at 12.2 and 12.7 seconds both gives 12, so the second is not written.
    if (before.episodeDetail === episodeDetail && before.progressInSeconds === progressInSeconds)
      return
    store.set(nowPlayingAtom, { episodeDetail, progressInSeconds })
  })
  life.atEnd(() => store.set(nowPlayingAtom, {}))
}
