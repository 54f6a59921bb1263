import { bool, int, list, optional, record, text } from '../record'

export const ResponseEpisode = record('ResponseEpisode', {
  commercialTime: optional(text),
  id: optional(text),
  isCommercialFree: optional(bool),
  isFree: optional(bool),
  isPortrait: optional(bool),
  isPurchased: optional(bool),
  isWaitFree: optional(bool),
  name: optional(text),
  number: optional(int),
  price: optional(int),
  releaseAt: optional(text),
  seasonCommercialTime: optional(text),
  seasonFreeTicketTime: optional(text),
  thumbnailUrl: optional(text),
  ticketTime: optional(text),
  titleHashtag: optional(text),
  updatedAt: optional(text),
  videoLength: optional(int),
  viewingCount: optional(int),
  workId: optional(text),
})

export const ResponseSeason = record('ResponseSeason', {
  isPortrait: optional(bool),
  name: optional(text),
  number: optional(int),
  projectId: optional(text),
  projectMasterId: optional(text),
  releaseAt: optional(text),
  seasonId: optional(text),
  thumbnailUrl: optional(text),
  titleHashtag: optional(text),
  updatedAt: optional(text),
  viewingCount: optional(int),
  workId: optional(text),
  workName: optional(text),
})

export const ResponseWork = record('ResponseWork', {
  createdAt: optional(text),
  isKorea19: optional(bool),
  isPortrait: optional(bool),
  name: optional(text),
  newStatusKind: optional(text),
  releaseAt: optional(text),
  seasonId: optional(text),
  thumbnailUrl: optional(text),
  updatedAt: optional(text),
  workId: optional(text),
  workProvider: optional(text),
})

export const ResponseSearchBody = record('ResponseSearchBody', {
  episodes: optional(list(ResponseEpisode)),
  seasons: optional(list(ResponseSeason)),
  works: optional(list(ResponseWork)),
})
