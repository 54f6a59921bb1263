import type { App } from '../../../core/app'
import type { PlaybackWork } from '../../../models/works'
import type { VideoSource } from '../../../platform/video'
import { resolvePlayback, type ResolvedPlayback } from './resolvePlayback'
import { videoHeaders } from '../../video/videoHeaders'

export interface PreparedEpisode extends ResolvedPlayback {
  /** Its video; undefined when it can't be played. */
  readonly source?: VideoSource
  /** Whether the back end no longer gives out the video for this answer. */
  isExpired(): boolean
}

/** Asks for an episode, and puts together what the player needs to begin it at its second. */
export async function prepareEpisode(
  app: App,
  work: PlaybackWork,
  wantedId: string,
  startOf: (episodeId: string) => number,
): Promise<PreparedEpisode> {
  const resolved = await resolvePlayback(app, work, wantedId)
  const { result } = resolved.playback
  if (result.kind !== 'playable') return { ...resolved, isExpired: () => true }
  const { videoUrl: url, cookies, expiresAt } = result
  const headers = await videoHeaders(app, cookies)
  // A phone whose clock is ahead would find every answer too old.
  const isClockRight = app.clock.now() < expiresAt
  return {
    ...resolved,
    source: { url, headers, start: startOf(resolved.episodeId) },
    isExpired: () => isClockRight && app.clock.now() >= expiresAt,
  }
}
