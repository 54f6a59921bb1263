/*
 * Declares the schemas for free promotions of seasons aimed at a user segment, together with a
 * paginated season list. A promotion holds settings plus an ordered set of items, each pointing to
 * a season by id. Unlike most back office responses, the promotion responses require nearly all
 * their fields. Every message has its own copy of the topic pattern and user segment enumerations,
 * so a new value must be added to each of the four copies.
 */
import { bool, enumeration, int, list, optional, record, text } from '../../../record'
import { ResponsePaginationMeta } from './pagination'
import { ResponseSeasonAdmin } from './seasons'

/**
 * Both data and pagination are optional here, unlike in
 * ResponseSegmentSeasonFreePromoResponseBody, so a reader must cope with either one missing.
 */
export const ResponseSeasonsAdminPaginationResponseBody = record(
  'ResponseSeasonsAdminPaginationResponseBody',
  {
    data: optional(list(ResponseSeasonAdmin)),
    pagination: optional(ResponsePaginationMeta),
  },
)

/**
 * Order is carried by displayOrder in each item and not promised by the list position, so a reader
 * that needs the order should sort on it.
 */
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

export const ResponseSegmentSeasonFreePromoAdminResponseTopicPatternEnum = enumeration(
  'ResponseSegmentSeasonFreePromoAdminResponseTopicPatternEnum',
  ['singleColumn', 'twoColumns'],
)

/**
 * The object form lets member name and value differ: new_ stands for the value 'new', which is a
 * reserved word in the language, while the other three names equal their values. Compare received
 * data with 'new', not 'new_'.
 */
export const ResponseSegmentSeasonFreePromoAdminResponseUserSegmentEnum = enumeration(
  'ResponseSegmentSeasonFreePromoAdminResponseUserSegmentEnum',
  { new_: 'new', active: 'active', returning: 'returning', semiNew: 'semiNew' },
)

/**
 * Only note and the two release times are optional. The items are embedded, which the list version
 * leaves out.
 */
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

/**
 * Sends just the season and its place; the item's id, thumbnail and timestamps exist only in the
 * response record.
 */
export const RequestSegmentSeasonFreePromoItemRequest = record(
  'RequestSegmentSeasonFreePromoItemRequest',
  {
    displayOrder: int,
    seasonId: text,
  },
)

export const RequestSegmentSeasonFreePromoCreateRequestTopicPatternEnum = enumeration(
  'RequestSegmentSeasonFreePromoCreateRequestTopicPatternEnum',
  ['singleColumn', 'twoColumns'],
)

export const RequestSegmentSeasonFreePromoCreateRequestUserSegmentEnum = enumeration(
  'RequestSegmentSeasonFreePromoCreateRequestUserSegmentEnum',
  { new_: 'new', active: 'active', returning: 'returning', semiNew: 'semiNew' },
)

/**
 * isReleased may be left out of the request although the response always declares it. The item
 * list is required, but an empty list still fits its type.
 */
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

export const ResponseSegmentSeasonFreePromoForAdminListTopicPatternEnum = enumeration(
  'ResponseSegmentSeasonFreePromoForAdminListTopicPatternEnum',
  ['singleColumn', 'twoColumns'],
)

export const ResponseSegmentSeasonFreePromoForAdminListUserSegmentEnum = enumeration(
  'ResponseSegmentSeasonFreePromoForAdminListUserSegmentEnum',
  { new_: 'new', active: 'active', returning: 'returning', semiNew: 'semiNew' },
)

/**
 * Matches the full response without segmentSeasonFreePromoItems, so an editor opened from a list
 * row has to load the full promotion for its items.
 */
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

/**
 * Differs from the create item by an optional id, so one list can mix entries that carry an id
 * with entries that have none.
 */
export const RequestSegmentSeasonFreePromoIteUpdateRequest = record(
  'RequestSegmentSeasonFreePromoIteUpdateRequest',
  {
    displayOrder: int,
    id: optional(text),
    seasonId: text,
  },
)

export const ResponseSegmentSeasonFreePromoResponseBody = record(
  'ResponseSegmentSeasonFreePromoResponseBody',
  {
    data: list(ResponseSegmentSeasonFreePromoForAdminList),
    pagination: ResponsePaginationMeta,
  },
)

export const RequestSegmentSeasonFreePromoUpdateRequestTopicPatternEnum = enumeration(
  'RequestSegmentSeasonFreePromoUpdateRequestTopicPatternEnum',
  ['singleColumn', 'twoColumns'],
)

export const RequestSegmentSeasonFreePromoUpdateRequestUserSegmentEnum = enumeration(
  'RequestSegmentSeasonFreePromoUpdateRequestUserSegmentEnum',
  { new_: 'new', active: 'active', returning: 'returning', semiNew: 'semiNew' },
)

/**
 * Apart from the item record, the shape equals the create request. The promotion's own id isn't
 * part of the body.
 */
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
