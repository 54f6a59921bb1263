import {
  bool,
  enumeration,
  fallback,
  int,
  list,
  optional,
  record,
  text,
  type RecordOf,
} from '../record'

export const ResponseSegmentSeasonFreePromoItemResponseBody = record(
  'ResponseSegmentSeasonFreePromoItemResponseBody',
  {
    createdAt: text,
    displayOrder: int,
    id: text,
    seasonId: text,
    thumbnailUrl: text,
    updatedAt: text,
    workId: text,
  },
)

export const ResponseSegmentSeasonFreePromoTopicResponseBody = record(
  'ResponseSegmentSeasonFreePromoTopicResponseBody',
  {
    createdAt: text,
    topicId: text,
    updatedAt: text,
  },
)

export const ResponseEnsureUserParticipationFreePromoResponseBodyTopicPatternEnum = enumeration(
  'ResponseEnsureUserParticipationFreePromoResponseBodyTopicPatternEnum',
  ['singleColumn', 'twoColumns'],
)

export const ResponseFreePromoUserParticipationResponseBody = record(
  'ResponseFreePromoUserParticipationResponseBody',
  {
    createdAt: text,
    durationSeconds: int,
    id: text,
    participatedAt: text,
    updatedAt: text,
    userId: text,
  },
)
export type ResponseFreePromoUserParticipationResponseBody = RecordOf<
  typeof ResponseFreePromoUserParticipationResponseBody
>

export const ResponseEnsureUserParticipationFreePromoResponseBody = record(
  'ResponseEnsureUserParticipationFreePromoResponseBody',
  {
    createdAt: text,
    durationSeconds: int,
    id: text,
    isReleased: bool,
    name: text,
    note: optional(text),
    releaseAt: optional(text),
    releaseEndAt: optional(text),
    seasons: list(ResponseSegmentSeasonFreePromoItemResponseBody),
    topic: optional(ResponseSegmentSeasonFreePromoTopicResponseBody),
    topicPattern: fallback(
      ResponseEnsureUserParticipationFreePromoResponseBodyTopicPatternEnum,
      'twoColumns',
    ),
    updatedAt: text,
    userParticipation: ResponseFreePromoUserParticipationResponseBody,
  },
)
export type ResponseEnsureUserParticipationFreePromoResponseBody = RecordOf<
  typeof ResponseEnsureUserParticipationFreePromoResponseBody
>

export const ResponseEnsureUserParticipationResponseBody = record(
  'ResponseEnsureUserParticipationResponseBody',
  {
    freePromos: list(ResponseEnsureUserParticipationFreePromoResponseBody),
  },
)
