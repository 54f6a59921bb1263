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
} from '../../../record'

export const RequestTabAdminCreateRequestBodyCountryEnum = enumeration(
  'RequestTabAdminCreateRequestBodyCountryEnum',
  ['JP', 'US', 'KR', 'TW', 'XX'],
)

export const RequestTabAdminCreateRequestBodyTabTypeEnum = enumeration(
  'RequestTabAdminCreateRequestBodyTabTypeEnum',
  ['topics', 'ranking'],
)

export const RequestTabAdminCreateRequestBodyUserSegmentEnum = enumeration(
  'RequestTabAdminCreateRequestBodyUserSegmentEnum',
  { new_: 'new', active: 'active', returning: 'returning', semiNew: 'semiNew' },
)

export const RequestTabAdminCreateRequestBody = record('RequestTabAdminCreateRequestBody', {
  country: RequestTabAdminCreateRequestBodyCountryEnum,
  isReleased: optional(bool),
  name: text,
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  tabType: initially('topics', optional(RequestTabAdminCreateRequestBodyTabTypeEnum)),
  userSegment: RequestTabAdminCreateRequestBodyUserSegmentEnum,
})

export const ResponseTabAdminGetResponseBodyTabTypeEnum = enumeration(
  'ResponseTabAdminGetResponseBodyTabTypeEnum',
  ['topics', 'ranking'],
)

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

export const ResponseTabAdminResponseTabTypeEnum = enumeration(
  'ResponseTabAdminResponseTabTypeEnum',
  ['topics', 'ranking'],
)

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

export const RequestTabAdminUpdateRequestBody = record('RequestTabAdminUpdateRequestBody', {
  isReleased: optional(bool),
  name: text,
  releaseAt: optional(text),
  releaseEndAt: optional(text),
})

export const RequestTabDisplayOrder = record('RequestTabDisplayOrder', {
  displayOrder: int,
  tabId: text,
})

export const RequestTabDisplayOrderPatchRequestBody = record(
  'RequestTabDisplayOrderPatchRequestBody',
  {
    displayOrder: list(RequestTabDisplayOrder),
  },
)

export const ResponseTabsAdminGetResponseBody = record('ResponseTabsAdminGetResponseBody', {
  tabs: optional(list(ResponseTabAdminGetResponseBody)),
})
