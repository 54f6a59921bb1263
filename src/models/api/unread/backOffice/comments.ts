import { bool, int, list, optional, record, text } from '../../../record'

export const SqlNullString = record('SqlNullString', {
  string: optional(text),
  valid: optional(bool),
})

export const ResponseCommentAdmin = record('ResponseCommentAdmin', {
  body: optional(text),
  createdAt: optional(text),
  episodeID: optional(text),
  episodeName: optional(text),
  episodeNumber: optional(int),
  episodesIsDeleted: optional(bool),
  id: optional(text),
  isDeleted: optional(bool),
  replyCommentID: optional(SqlNullString),
  seasonID: optional(text),
  seasonIsDeleted: optional(bool),
  seasonName: optional(text),
  spamApplied: optional(int),
  userId: optional(text),
  userIsDeleted: optional(bool),
  userName: optional(text),
  workID: optional(text),
  workIsDeleted: optional(bool),
  workName: optional(text),
})

export const ResponseGetCommentAdminResponseBody = record('ResponseGetCommentAdminResponseBody', {
  comments: optional(list(ResponseCommentAdmin)),
  count: optional(int),
})

export const ResponsePutCommentAdminBanResponseBody = record(
  'ResponsePutCommentAdminBanResponseBody',
  {
    id: optional(text),
  },
)
