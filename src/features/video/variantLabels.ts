import type { VideoState, VideoVariant, VideoVariants } from '../../platform/video'

const unknown = '--p'

/** What the badge says of the first episode of a page, and of those that follow it. */
const occasions = { initial: '初回再生', continuous: '連続再生' }
export type PlaybackOccasion = keyof typeof occasions

/** For testers: in which quality the video began, and which one it has now. */
export function occasionText(
  occasion: PlaybackOccasion,
  { first, current }: VideoVariants,
  size: VideoState['size'],
): string {
  const now = sizeLabel(size)
  const shown = now === unknown ? variantLabel(current) : now
  return `${occasions[occasion]}\n初回取得 ${variantLabel(first)} / 現在 ${shown}`
}

/** "720p", or "480p -> 720p" once it has changed. */
export function transitionText(
  { first, current }: VideoVariants,
  size: VideoState['size'],
): string {
  if (!first && !current) return sizeLabel(size)
  const [from, to] = [variantLabel(first), variantLabel(current)]
  if (from === unknown) return to
  return to === unknown || to === from ? from : `${from} -> ${to}`
}

function variantLabel({ url = '', size, bitrate = 0 }: VideoVariant = {}): string {
  const named = /(?:^|[/_-])(\d{2,4})p(?:[/_.-]|$)/.exec(url)
  if (named) return `${named[1]}p`
  if (size) return sizeLabel(size)
  return bitrate > 0 ? `${Math.round(bitrate / 1000)}kbps` : unknown
}

function sizeLabel(size: VideoState['size']): string {
  const shorter = size ? Math.round(Math.min(size.width, size.height)) : 0
  return shorter > 0 ? `${shorter}p` : unknown
}
