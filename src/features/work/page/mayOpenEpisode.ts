import type { DetailEpisode } from '../../../models/works'

/**
 * Some viewers may not jump ahead in a season: they see the episode before first. What is free, was
 * opened or was watched already stays within reach.
 */
export function mayOpenEpisode({
  episode,
  previous,
  isViewed,
  isPreviousViewed,
  isPremium,
  isFreePromo,
  now,
}: {
  episode: DetailEpisode
  /** Absent for the first one of a season. */
  previous?: DetailEpisode
  isViewed: boolean
  isPreviousViewed: boolean
  isPremium: boolean
  isFreePromo: boolean
  now: Date
}): boolean {
  const isOpen = [episode.seasonWaitFreeTicketExpiresAt, episode.seasonCommercialExpiresAt].some(
    (end) => end !== undefined && end > now,
  )
  return (
    isPremium ||
    isFreePromo ||
    !previous ||
    previous.isFree ||
    episode.isFree ||
    episode.isPurchased ||
    isOpen ||
    isViewed ||
    isPreviousViewed
  )
}
