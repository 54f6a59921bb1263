import {
  bool,
  enumeration,
  initially,
  instant,
  int,
  list,
  optional,
  record,
  text,
  type RecordOf,
} from '../../../record'

export const RequestTabAdminCreateRequestBodyCountryEnum = enumeration(
  'RequestTabAdminCreateRequestBodyCountryEnum',
  ['JP', 'US', 'KR', 'TW', 'XX'],
)
export type RequestTabAdminCreateRequestBodyCountryEnum = RecordOf<
  typeof RequestTabAdminCreateRequestBodyCountryEnum
>

export const RequestTabAdminCreateRequestBodyTabTypeEnum = enumeration(
  'RequestTabAdminCreateRequestBodyTabTypeEnum',
  ['topics', 'ranking'],
)
export type RequestTabAdminCreateRequestBodyTabTypeEnum = RecordOf<
  typeof RequestTabAdminCreateRequestBodyTabTypeEnum
>

export const RequestTabAdminCreateRequestBodyUserSegmentEnum = enumeration(
  'RequestTabAdminCreateRequestBodyUserSegmentEnum',
  { new_: 'new', active: 'active', returning: 'returning', semiNew: 'semiNew' },
)
export type RequestTabAdminCreateRequestBodyUserSegmentEnum = RecordOf<
  typeof RequestTabAdminCreateRequestBodyUserSegmentEnum
>

export const RequestTabAdminCreateRequestBody = record('RequestTabAdminCreateRequestBody', {
  country: RequestTabAdminCreateRequestBodyCountryEnum,
  isReleased: optional(bool),
  name: text,
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  tabType: initially('topics', optional(RequestTabAdminCreateRequestBodyTabTypeEnum)),
  userSegment: RequestTabAdminCreateRequestBodyUserSegmentEnum,
})
export type RequestTabAdminCreateRequestBody = RecordOf<typeof RequestTabAdminCreateRequestBody>

export const ResponseTabAdminGetResponseBodyTabTypeEnum = enumeration(
  'ResponseTabAdminGetResponseBodyTabTypeEnum',
  ['topics', 'ranking'],
)
export type ResponseTabAdminGetResponseBodyTabTypeEnum = RecordOf<
  typeof ResponseTabAdminGetResponseBodyTabTypeEnum
>

export const ResponseTabAdminGetResponseBody = record('ResponseTabAdminGetResponseBody', {
  country: optional(text),
  displayOrder: optional(int),
  id: optional(text),
  isReleased: optional(bool),
  name: optional(text),
  releaseAt: optional(instant),
  releaseEndAt: optional(instant),
  tabType: ResponseTabAdminGetResponseBodyTabTypeEnum,
  topicCount: optional(int),
  userSegment: optional(text),
})
export type ResponseTabAdminGetResponseBody = RecordOf<typeof ResponseTabAdminGetResponseBody>

export const ResponseTabAdminResponseTabTypeEnum = enumeration(
  'ResponseTabAdminResponseTabTypeEnum',
  ['topics', 'ranking'],
)
export type ResponseTabAdminResponseTabTypeEnum = RecordOf<
  typeof ResponseTabAdminResponseTabTypeEnum
>

export const ResponseTabAdminResponse = record('ResponseTabAdminResponse', {
  country: text,
  createdAt: text,
  displayOrder: int,
  id: text,
  isReleased: optional(bool),
  name: text,
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  tabType: ResponseTabAdminResponseTabTypeEnum,
  updatedAt: text,
  userSegment: text,
})
export type ResponseTabAdminResponse = RecordOf<typeof ResponseTabAdminResponse>

export const RequestTabAdminUpdateRequestBody = record('RequestTabAdminUpdateRequestBody', {
  isReleased: optional(bool),
  name: text,
  releaseAt: optional(text),
  releaseEndAt: optional(text),
})
export type RequestTabAdminUpdateRequestBody = RecordOf<typeof RequestTabAdminUpdateRequestBody>

export const RequestTabDisplayOrder = record('RequestTabDisplayOrder', {
  displayOrder: int,
  tabId: text,
})
export type RequestTabDisplayOrder = RecordOf<typeof RequestTabDisplayOrder>

export const RequestTabDisplayOrderPatchRequestBody = record(
  'RequestTabDisplayOrderPatchRequestBody',
  {
    displayOrder: list(RequestTabDisplayOrder),
  },
)
export type RequestTabDisplayOrderPatchRequestBody = RecordOf<
  typeof RequestTabDisplayOrderPatchRequestBody
>

export const ResponseTabsAdminGetResponseBody = record('ResponseTabsAdminGetResponseBody', {
  tabs: optional(list(ResponseTabAdminGetResponseBody)),
})
export type ResponseTabsAdminGetResponseBody = RecordOf<typeof ResponseTabsAdminGetResponseBody>
