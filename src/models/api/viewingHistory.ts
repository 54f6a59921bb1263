/*
 * Describes which episodes a viewer has watched and where they go on, as the JSON has it.
 * Histories carry the names of their fields unchanged and may lack any of them; restart points
 * come under snake_case keys, which reading turns into the camelCase names here. Such renaming
 * makes each item a fresh object, while a history that fits as it stands is handed on itself.
 */
import { bool, int, key, list, optional, record, text, type RecordOf } from '../record'
import { ResponseSeasonCommercialAvailability, ResponseSeasonTicket } from './tickets'

export const ResponseMainViewingEpisodeHistory = record('ResponseMainViewingEpisodeHistory', {
  commercialTime: optional(text),
  episodeId: optional(text),
  episodeName: optional(text),
  episodeNumber: optional(int),
  id: optional(text),
  isCommercialFree: optional(bool),
  isFree: optional(bool),
  isPortrait: optional(bool),
  isWaitFree: optional(bool),
  lastViewingAt: optional(text),
  price: optional(int),
  projectId: optional(text),
  projectMasterId: optional(text),
  projectName: optional(text),
  restartPoint: optional(int),
  seasonCommercialCount: optional(ResponseSeasonCommercialAvailability),
  seasonFreeTicketTime: optional(text),
  seasonId: optional(text),
  seasonName: optional(text),
  seasonThumbnailUrl: optional(text),
  seasonTicket: optional(ResponseSeasonTicket),
  thumbnailUrl: optional(text),
  ticketTime: optional(text),
  titleHashtag: optional(text),
  userId: optional(text),
  videoLength: optional(int),
  workId: optional(text),
  workName: optional(text),
})
export type ResponseMainViewingEpisodeHistory = RecordOf<typeof ResponseMainViewingEpisodeHistory>

/**
 * A missing list stays undefined here; without `optional` it would read as an empty one.
 */
export const ResponseMainViewingEpisodeHistoryGetResponseBody = record(
  'ResponseMainViewingEpisodeHistoryGetResponseBody',
  {
    viewingEpisodesHistories: optional(list(ResponseMainViewingEpisodeHistory)),
  },
)

/**
 * An item that lacks one of these fields fails to read, and the whole list with it.
 */
export const ResponseUserEpisodeRestartPointItem = record('ResponseUserEpisodeRestartPointItem', {
  episodeId: key('episode_id', text),
  isHidden: key('is_hidden', bool),
  lastViewingAt: key('last_viewing_at', text),
  restartPoint: key('restart_point', int),
  updatedAt: key('updated_at', text),
})

export const ResponseUserEpisodeRestartPointGetResponseBody = record(
  'ResponseUserEpisodeRestartPointGetResponseBody',
  {
    items: optional(list(ResponseUserEpisodeRestartPointItem)),
    syncedAt: key('synced_at', text),
  },
)

export const RequestViewingEpisodeHistoryRequestBody = record(
  'RequestViewingEpisodeHistoryRequestBody',
  {
    restartPoint: optional(int),
  },
)
