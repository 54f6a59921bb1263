import type { App } from '../../../core/app'
import type { PlaybackWork } from '../../../models/works'
import type { VideoSource } from '../../../platform/video'
import { videoHeaders } from '../../video/videoHeaders'
import { resolvePlayback, type ResolvedPlayback } from './resolvePlayback'

export interface PreparedEpisode extends ResolvedPlayback {
  /** Its video; undefined when it can't be played. */
  readonly source?: VideoSource
  /** Until when the back end gives out the video for this answer. */
  readonly expiresAt?: Date
}

export const isExpired = ({ expiresAt }: PreparedEpisode, now: Date): boolean =>
  expiresAt !== undefined && now >= expiresAt

/** Asks for an episode, and puts together what the player needs to begin it at its second. */
export async function prepareEpisode(
  app: App,
  outline: PlaybackWork,
  wantedId: string,
  startOf: (episodeId: string) => number,
): Promise<PreparedEpisode> {
  const resolved = await resolvePlayback(app, outline, wantedId)
  const { result } = resolved.playback
  if (result.kind !== 'playable') return resolved
  const { videoUrl: url, cookies, expiresAt } = result
  const headers = await videoHeaders(app, cookies)
  return {
    ...resolved,
    source: { url, headers, start: startOf(resolved.episodeId) },
    // A phone whose clock is ahead would find every answer too old.
    expiresAt: app.clock.now() < expiresAt ? expiresAt : undefined,
  }
}
