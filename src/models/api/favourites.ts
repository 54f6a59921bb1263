import { int, list, optional, record, text } from '../record'

export const ResponseFavoriteSeason = record('ResponseFavoriteSeason', {
  createdAt: optional(text),
  id: optional(text),
  projectId: optional(text),
  projectMasterId: optional(text),
  projectName: optional(text),
  seasonId: optional(text),
  seasonName: optional(text),
  seasonNumber: optional(int),
  thumbnailUrl: optional(text),
  userId: optional(text),
  workId: optional(text),
  workName: optional(text),
})

export const ResponseFavoriteSeasonsGetResponseBody = record(
  'ResponseFavoriteSeasonsGetResponseBody',
  {
    seasons: optional(list(ResponseFavoriteSeason)),
  },
)

export const RequestFavoriteSeasonRequestBody = record('RequestFavoriteSeasonRequestBody', {
  seasonId: text,
})

export const RequestDeleteMultipleFavoriteSeasonsRequest = record(
  'RequestDeleteMultipleFavoriteSeasonsRequest',
  {
    seasonIds: list(text),
  },
)
