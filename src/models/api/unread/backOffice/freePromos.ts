import {
  bool,
  enumeration,
  int,
  list,
  optional,
  record,
  text,
  type RecordOf,
} from '../../../record'
import { ResponsePaginationMeta } from './pagination'
import { ResponseSeasonAdmin } from './seasons'

export const ResponseSeasonsAdminPaginationResponseBody = record(
  'ResponseSeasonsAdminPaginationResponseBody',
  {
    data: optional(list(ResponseSeasonAdmin)),
    pagination: optional(ResponsePaginationMeta),
  },
)
export type ResponseSeasonsAdminPaginationResponseBody = RecordOf<
  typeof ResponseSeasonsAdminPaginationResponseBody
>

export const ResponseSegmentSeasonFreePromoItemCommon = record(
  'ResponseSegmentSeasonFreePromoItemCommon',
  {
    createdAt: text,
    displayOrder: int,
    id: text,
    seasonId: text,
    thumbnailUrl: text,
    updatedAt: text,
  },
)
export type ResponseSegmentSeasonFreePromoItemCommon = RecordOf<
  typeof ResponseSegmentSeasonFreePromoItemCommon
>

export const ResponseSegmentSeasonFreePromoAdminResponseTopicPatternEnum = enumeration(
  'ResponseSegmentSeasonFreePromoAdminResponseTopicPatternEnum',
  ['singleColumn', 'twoColumns'],
)
export type ResponseSegmentSeasonFreePromoAdminResponseTopicPatternEnum = RecordOf<
  typeof ResponseSegmentSeasonFreePromoAdminResponseTopicPatternEnum
>

export const ResponseSegmentSeasonFreePromoAdminResponseUserSegmentEnum = enumeration(
  'ResponseSegmentSeasonFreePromoAdminResponseUserSegmentEnum',
  { new_: 'new', active: 'active', returning: 'returning', semiNew: 'semiNew' },
)
export type ResponseSegmentSeasonFreePromoAdminResponseUserSegmentEnum = RecordOf<
  typeof ResponseSegmentSeasonFreePromoAdminResponseUserSegmentEnum
>

export const ResponseSegmentSeasonFreePromoAdminResponse = record(
  'ResponseSegmentSeasonFreePromoAdminResponse',
  {
    createdAt: text,
    durationSeconds: int,
    id: text,
    isReleased: bool,
    name: text,
    note: optional(text),
    releaseAt: optional(text),
    releaseEndAt: optional(text),
    segmentSeasonFreePromoItems: list(ResponseSegmentSeasonFreePromoItemCommon),
    topicPattern: ResponseSegmentSeasonFreePromoAdminResponseTopicPatternEnum,
    updatedAt: text,
    userSegment: ResponseSegmentSeasonFreePromoAdminResponseUserSegmentEnum,
  },
)
export type ResponseSegmentSeasonFreePromoAdminResponse = RecordOf<
  typeof ResponseSegmentSeasonFreePromoAdminResponse
>

export const RequestSegmentSeasonFreePromoItemRequest = record(
  'RequestSegmentSeasonFreePromoItemRequest',
  {
    displayOrder: int,
    seasonId: text,
  },
)
export type RequestSegmentSeasonFreePromoItemRequest = RecordOf<
  typeof RequestSegmentSeasonFreePromoItemRequest
>

export const RequestSegmentSeasonFreePromoCreateRequestTopicPatternEnum = enumeration(
  'RequestSegmentSeasonFreePromoCreateRequestTopicPatternEnum',
  ['singleColumn', 'twoColumns'],
)
export type RequestSegmentSeasonFreePromoCreateRequestTopicPatternEnum = RecordOf<
  typeof RequestSegmentSeasonFreePromoCreateRequestTopicPatternEnum
>

export const RequestSegmentSeasonFreePromoCreateRequestUserSegmentEnum = enumeration(
  'RequestSegmentSeasonFreePromoCreateRequestUserSegmentEnum',
  { new_: 'new', active: 'active', returning: 'returning', semiNew: 'semiNew' },
)
export type RequestSegmentSeasonFreePromoCreateRequestUserSegmentEnum = RecordOf<
  typeof RequestSegmentSeasonFreePromoCreateRequestUserSegmentEnum
>

export const RequestSegmentSeasonFreePromoCreateRequest = record(
  'RequestSegmentSeasonFreePromoCreateRequest',
  {
    durationSeconds: int,
    isReleased: optional(bool),
    name: text,
    note: optional(text),
    releaseAt: optional(text),
    releaseEndAt: optional(text),
    segmentSeasonFreePromoItems: list(RequestSegmentSeasonFreePromoItemRequest),
    topicPattern: RequestSegmentSeasonFreePromoCreateRequestTopicPatternEnum,
    userSegment: RequestSegmentSeasonFreePromoCreateRequestUserSegmentEnum,
  },
)
export type RequestSegmentSeasonFreePromoCreateRequest = RecordOf<
  typeof RequestSegmentSeasonFreePromoCreateRequest
>

export const ResponseSegmentSeasonFreePromoForAdminListTopicPatternEnum = enumeration(
  'ResponseSegmentSeasonFreePromoForAdminListTopicPatternEnum',
  ['singleColumn', 'twoColumns'],
)
export type ResponseSegmentSeasonFreePromoForAdminListTopicPatternEnum = RecordOf<
  typeof ResponseSegmentSeasonFreePromoForAdminListTopicPatternEnum
>

export const ResponseSegmentSeasonFreePromoForAdminListUserSegmentEnum = enumeration(
  'ResponseSegmentSeasonFreePromoForAdminListUserSegmentEnum',
  { new_: 'new', active: 'active', returning: 'returning', semiNew: 'semiNew' },
)
export type ResponseSegmentSeasonFreePromoForAdminListUserSegmentEnum = RecordOf<
  typeof ResponseSegmentSeasonFreePromoForAdminListUserSegmentEnum
>

export const ResponseSegmentSeasonFreePromoForAdminList = record(
  'ResponseSegmentSeasonFreePromoForAdminList',
  {
    createdAt: text,
    durationSeconds: int,
    id: text,
    isReleased: bool,
    name: text,
    note: optional(text),
    releaseAt: optional(text),
    releaseEndAt: optional(text),
    topicPattern: ResponseSegmentSeasonFreePromoForAdminListTopicPatternEnum,
    updatedAt: text,
    userSegment: ResponseSegmentSeasonFreePromoForAdminListUserSegmentEnum,
  },
)
export type ResponseSegmentSeasonFreePromoForAdminList = RecordOf<
  typeof ResponseSegmentSeasonFreePromoForAdminList
>

export const RequestSegmentSeasonFreePromoIteUpdateRequest = record(
  'RequestSegmentSeasonFreePromoIteUpdateRequest',
  {
    displayOrder: int,
    id: optional(text),
    seasonId: text,
  },
)
export type RequestSegmentSeasonFreePromoIteUpdateRequest = RecordOf<
  typeof RequestSegmentSeasonFreePromoIteUpdateRequest
>

export const ResponseSegmentSeasonFreePromoResponseBody = record(
  'ResponseSegmentSeasonFreePromoResponseBody',
  {
    data: list(ResponseSegmentSeasonFreePromoForAdminList),
    pagination: ResponsePaginationMeta,
  },
)
export type ResponseSegmentSeasonFreePromoResponseBody = RecordOf<
  typeof ResponseSegmentSeasonFreePromoResponseBody
>

export const RequestSegmentSeasonFreePromoUpdateRequestTopicPatternEnum = enumeration(
  'RequestSegmentSeasonFreePromoUpdateRequestTopicPatternEnum',
  ['singleColumn', 'twoColumns'],
)
export type RequestSegmentSeasonFreePromoUpdateRequestTopicPatternEnum = RecordOf<
  typeof RequestSegmentSeasonFreePromoUpdateRequestTopicPatternEnum
>

export const RequestSegmentSeasonFreePromoUpdateRequestUserSegmentEnum = enumeration(
  'RequestSegmentSeasonFreePromoUpdateRequestUserSegmentEnum',
  { new_: 'new', active: 'active', returning: 'returning', semiNew: 'semiNew' },
)
export type RequestSegmentSeasonFreePromoUpdateRequestUserSegmentEnum = RecordOf<
  typeof RequestSegmentSeasonFreePromoUpdateRequestUserSegmentEnum
>

export const RequestSegmentSeasonFreePromoUpdateRequest = record(
  'RequestSegmentSeasonFreePromoUpdateRequest',
  {
    durationSeconds: int,
    isReleased: optional(bool),
    name: text,
    note: optional(text),
    releaseAt: optional(text),
    releaseEndAt: optional(text),
    segmentSeasonFreePromoItems: list(RequestSegmentSeasonFreePromoIteUpdateRequest),
    topicPattern: RequestSegmentSeasonFreePromoUpdateRequestTopicPatternEnum,
    userSegment: RequestSegmentSeasonFreePromoUpdateRequestUserSegmentEnum,
  },
)
export type RequestSegmentSeasonFreePromoUpdateRequest = RecordOf<
  typeof RequestSegmentSeasonFreePromoUpdateRequest
>
