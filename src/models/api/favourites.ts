import { int, list, optional, record, text, type RecordOf } from '../record'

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
export type ResponseFavoriteSeason = RecordOf<typeof ResponseFavoriteSeason>

export const ResponseFavoriteSeasonsGetResponseBody = record(
  'ResponseFavoriteSeasonsGetResponseBody',
  {
    seasons: optional(list(ResponseFavoriteSeason)),
  },
)
export type ResponseFavoriteSeasonsGetResponseBody = RecordOf<
  typeof ResponseFavoriteSeasonsGetResponseBody
>

export const RequestFavoriteSeasonRequestBody = record('RequestFavoriteSeasonRequestBody', {
  seasonId: text,
})
export type RequestFavoriteSeasonRequestBody = RecordOf<typeof RequestFavoriteSeasonRequestBody>

export const RequestDeleteMultipleFavoriteSeasonsRequest = record(
  'RequestDeleteMultipleFavoriteSeasonsRequest',
  {
    seasonIds: list(text),
  },
)
export type RequestDeleteMultipleFavoriteSeasonsRequest = RecordOf<
  typeof RequestDeleteMultipleFavoriteSeasonsRequest
>
