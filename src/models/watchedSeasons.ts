/*
 * Declares the answer that lists the seasons a viewer has watched, page by page, and the result of
 * an action on several at once. Each season carries its ticket and the episode to go on with,
 * nested as records of their own.
 */
import { bool, int, list, optional, record, text, type RecordOf } from './record'
import { SeasonTicket } from './tickets'

/** The episode with which the viewer goes on in a season. */
export const EpisodeWatchingHistory = record('EpisodeWatchingHistory', {
  id: text,
  name: optional(text),
  number: int,
  isWaitFree: bool,
  isCommercialFree: bool,
  lastViewingAt: text,
  /** In whole seconds. */
  videoLength: int,
  restartPoint: int,
  thumbnailUrl: text,
  seasonWaitFreeTicketExpiresAt: optional(text),
})
export type EpisodeWatchingHistory = RecordOf<typeof EpisodeWatchingHistory>

/**
 * Both ticket and currentEpisode are required, so a season that lacks either fails the read of the
 * whole answer.
 */
export const SeasonWatched = record('SeasonWatched', {
  /** Of the record that it was watched, not of the season. */
  id: text,
  seasonId: text,
  seasonName: text,
  seasonThumbnailUrl: text,
  workId: text,
  workName: text,
  episodeCount: int,
  completedEpisodeCount: int,
  ticket: SeasonTicket,
  currentEpisode: EpisodeWatchingHistory,
})
export type SeasonWatched = RecordOf<typeof SeasonWatched>

export const PaginationInfo = record('PaginationInfo', {
  currentPage: int,
  pageSize: int,
  totalItems: int,
  totalPages: int,
})

/**
 * A missing seasonsWatched reads as an empty list, but a missing paginationInfo is an error.
 */
export const SeasonsWatchedResponse = record('SeasonsWatchedResponse', {
  seasonsWatched: list(SeasonWatched),
  paginationInfo: PaginationInfo,
})
export type SeasonsWatchedResponse = RecordOf<typeof SeasonsWatchedResponse>

export const BulkActionResult = record('BulkActionResult', { affectedCount: int })
