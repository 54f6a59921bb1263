/**
 * What the open page is asked to do once: whoever shows it takes them from the queue while no other page
 * lies above. A kind that a view doesn't know is dropped. Plain toasts need no request.
 */
export type WorkPageRequest = {
  /** The viewer has to watch the episode before first. */
  readonly kind: 'episodeTransitionRestricted'
  readonly episodeId: string
  /** The video rests while the viewer reads that, and then goes on. */
  readonly wasPlaying: boolean
}
