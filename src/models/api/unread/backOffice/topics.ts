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

export const RequestBanners = record('RequestBanners', {
  displayOrder: optional(int),
  id: optional(text),
  inputCategory: optional(int),
  newsId: optional(text),
  seasonId: optional(text),
  url: optional(text),
})
export type RequestBanners = RecordOf<typeof RequestBanners>

export const ResponseBanners = record('ResponseBanners', {
  bannerImage: optional(text),
  displayOrder: optional(int),
  id: optional(text),
  inputCategory: optional(int),
  newsId: optional(text),
  seasonId: optional(text),
  url: optional(text),
})
export type ResponseBanners = RecordOf<typeof ResponseBanners>

export const ResponseDisplayFormatsMaster = record('ResponseDisplayFormatsMaster', {
  allowListPatterns: optional(list(text)),
  id: optional(text),
  name: optional(text),
  type: optional(text),
})
export type ResponseDisplayFormatsMaster = RecordOf<typeof ResponseDisplayFormatsMaster>

export const ResponseDisplayFormatsMasterGetResponse = record(
  'ResponseDisplayFormatsMasterGetResponse',
  {
    displayFormatsMaster: optional(list(ResponseDisplayFormatsMaster)),
  },
)
export type ResponseDisplayFormatsMasterGetResponse = RecordOf<
  typeof ResponseDisplayFormatsMasterGetResponse
>

export const RequestDisplayOrder = record('RequestDisplayOrder', {
  displayOrder: optional(int),
  topicId: optional(text),
})
export type RequestDisplayOrder = RecordOf<typeof RequestDisplayOrder>

export const ResponseListPatternsMaster = record('ResponseListPatternsMaster', {
  id: optional(text),
  name: optional(text),
  type: optional(text),
})
export type ResponseListPatternsMaster = RecordOf<typeof ResponseListPatternsMaster>

export const ResponseListPatternsMasterGetResponse = record(
  'ResponseListPatternsMasterGetResponse',
  {
    listPatternsMaster: optional(list(ResponseListPatternsMaster)),
  },
)
export type ResponseListPatternsMasterGetResponse = RecordOf<
  typeof ResponseListPatternsMasterGetResponse
>

export const RequestSelectedAddItem = record('RequestSelectedAddItem', {
  itemId: text,
  order: optional(int),
})
export type RequestSelectedAddItem = RecordOf<typeof RequestSelectedAddItem>

export const ResponseSelectedAddItem = record('ResponseSelectedAddItem', {
  itemId: optional(text),
  itemName: optional(text),
  itemPublishedCountries: optional(list(text)),
  order: optional(int),
  workId: optional(text),
})
export type ResponseSelectedAddItem = RecordOf<typeof ResponseSelectedAddItem>

export const ResponseTopicAdminDisplayFormatTypeEnum = enumeration(
  'ResponseTopicAdminDisplayFormatTypeEnum',
  [
    'panel',
    'tile',
    'slide',
    'slideLarge',
    'slideIcon',
    'banner',
    'ranking',
    'rankingTile',
    'tileTwoColumns',
  ],
)
export type ResponseTopicAdminDisplayFormatTypeEnum = RecordOf<
  typeof ResponseTopicAdminDisplayFormatTypeEnum
>

export const ResponseTopicAdminUserSegmentEnum = enumeration('ResponseTopicAdminUserSegmentEnum', {
  new_: 'new',
  returning: 'returning',
  active: 'active',
  semiNew: 'semiNew',
})
export type ResponseTopicAdminUserSegmentEnum = RecordOf<typeof ResponseTopicAdminUserSegmentEnum>

export const ResponseTopicAdmin = record('ResponseTopicAdmin', {
  backgroundImageUrl: optional(text),
  country: optional(text),
  displayFormat: optional(text),
  displayFormatId: optional(text),
  displayFormatType: optional(ResponseTopicAdminDisplayFormatTypeEnum),
  isGuestOnly: optional(bool),
  isReleased: optional(bool),
  isReleasedForUser: optional(bool),
  isShowBackgroundImage: optional(bool),
  isShowRanking: optional(bool),
  isShowTopicName: optional(bool),
  listPattern: optional(text),
  listPatternId: optional(text),
  listPatternType: optional(text),
  tabId: optional(text),
  topicId: optional(text),
  topicName: optional(text),
  userSegment: ResponseTopicAdminUserSegmentEnum,
})
export type ResponseTopicAdmin = RecordOf<typeof ResponseTopicAdmin>

export const RequestTopicImages = record('RequestTopicImages', {
  displayOrder: optional(int),
  id: optional(text),
  url: optional(text),
})
export type RequestTopicImages = RecordOf<typeof RequestTopicImages>

export const RequestTopicVideos = record('RequestTopicVideos', {
  customVideoUrl: optional(text),
  hasFileUpload: optional(bool),
  id: optional(text),
  seasonId: optional(text),
})
export type RequestTopicVideos = RecordOf<typeof RequestTopicVideos>

export const RequestTopicAdminPatchRequestBodyUserSegmentEnum = enumeration(
  'RequestTopicAdminPatchRequestBodyUserSegmentEnum',
  { new_: 'new', returning: 'returning', active: 'active', semiNew: 'semiNew' },
)
export type RequestTopicAdminPatchRequestBodyUserSegmentEnum = RecordOf<
  typeof RequestTopicAdminPatchRequestBodyUserSegmentEnum
>

export const RequestTopicAdminPatchRequestBodyVariantEnum = enumeration(
  'RequestTopicAdminPatchRequestBodyVariantEnum',
  ['A', 'B'],
)
export type RequestTopicAdminPatchRequestBodyVariantEnum = RecordOf<
  typeof RequestTopicAdminPatchRequestBodyVariantEnum
>

export const RequestTopicAdminPatchRequestBody = record('RequestTopicAdminPatchRequestBody', {
  backgroundImageUrl: optional(text),
  banners: optional(list(RequestBanners)),
  country: optional(text),
  displayFormatId: text,
  isGuestOnly: optional(bool),
  isReleased: optional(bool),
  isShowBackgroundImage: optional(bool),
  isShowRanking: optional(bool),
  isShowTopicName: optional(bool),
  listPatternId: text,
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  segmentSeasonFreePromoID: optional(text),
  selectedAddItem: optional(list(RequestSelectedAddItem)),
  tabID: text,
  topicId: optional(text),
  topicImages: optional(list(RequestTopicImages)),
  topicName: text,
  topicVideos: optional(list(RequestTopicVideos)),
  userSegment: RequestTopicAdminPatchRequestBodyUserSegmentEnum,
  variant: RequestTopicAdminPatchRequestBodyVariantEnum,
})
export type RequestTopicAdminPatchRequestBody = RecordOf<typeof RequestTopicAdminPatchRequestBody>

export const RequestTopicAdminPostRequestBodyUserSegmentEnum = enumeration(
  'RequestTopicAdminPostRequestBodyUserSegmentEnum',
  { new_: 'new', returning: 'returning', active: 'active', semiNew: 'semiNew' },
)
export type RequestTopicAdminPostRequestBodyUserSegmentEnum = RecordOf<
  typeof RequestTopicAdminPostRequestBodyUserSegmentEnum
>

export const RequestTopicAdminPostRequestBodyVariantEnum = enumeration(
  'RequestTopicAdminPostRequestBodyVariantEnum',
  ['A', 'B'],
)
export type RequestTopicAdminPostRequestBodyVariantEnum = RecordOf<
  typeof RequestTopicAdminPostRequestBodyVariantEnum
>

export const RequestTopicAdminPostRequestBody = record('RequestTopicAdminPostRequestBody', {
  backgroundImageUrl: optional(text),
  banners: optional(list(RequestBanners)),
  country: optional(text),
  displayFormatId: text,
  isGuestOnly: optional(bool),
  isReleased: optional(bool),
  isShowBackgroundImage: optional(bool),
  isShowRanking: optional(bool),
  isShowTopicName: optional(bool),
  listPatternId: text,
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  segmentSeasonFreePromoID: optional(text),
  selectedAddItem: optional(list(RequestSelectedAddItem)),
  tabID: text,
  topicImages: optional(list(RequestTopicImages)),
  topicName: text,
  topicVideos: optional(list(RequestTopicVideos)),
  userSegment: RequestTopicAdminPostRequestBodyUserSegmentEnum,
  variant: RequestTopicAdminPostRequestBodyVariantEnum,
})
export type RequestTopicAdminPostRequestBody = RecordOf<typeof RequestTopicAdminPostRequestBody>

export const RequestTopicDisplayOrderPatchRequestBody = record(
  'RequestTopicDisplayOrderPatchRequestBody',
  {
    displayOrder: optional(list(RequestDisplayOrder)),
  },
)
export type RequestTopicDisplayOrderPatchRequestBody = RecordOf<
  typeof RequestTopicDisplayOrderPatchRequestBody
>

export const ResponseTopicImages = record('ResponseTopicImages', {
  displayOrder: optional(int),
  id: optional(text),
  image: optional(text),
  url: optional(text),
})
export type ResponseTopicImages = RecordOf<typeof ResponseTopicImages>

export const ResponseTopicVideos = record('ResponseTopicVideos', {
  customVideoUrl: optional(text),
  id: optional(text),
  seasonId: optional(text),
  streamingVideoUrl: optional(text),
  thumbnail: optional(text),
  videoUrl: optional(text),
})
export type ResponseTopicVideos = RecordOf<typeof ResponseTopicVideos>

export const ResponseTopicsAdminDetailResponseBodyUserSegmentEnum = enumeration(
  'ResponseTopicsAdminDetailResponseBodyUserSegmentEnum',
  { new_: 'new', returning: 'returning', active: 'active' },
)
export type ResponseTopicsAdminDetailResponseBodyUserSegmentEnum = RecordOf<
  typeof ResponseTopicsAdminDetailResponseBodyUserSegmentEnum
>

export const ResponseTopicsAdminDetailResponseBodyVariantEnum = enumeration(
  'ResponseTopicsAdminDetailResponseBodyVariantEnum',
  ['A', 'B'],
)
export type ResponseTopicsAdminDetailResponseBodyVariantEnum = RecordOf<
  typeof ResponseTopicsAdminDetailResponseBodyVariantEnum
>

export const ResponseTopicsAdminDetailResponseBody = record(
  'ResponseTopicsAdminDetailResponseBody',
  {
    backgroundImageUrl: optional(text),
    banners: optional(list(ResponseBanners)),
    country: optional(text),
    displayFormatId: optional(text),
    displayFormatType: optional(text),
    displayOrder: optional(int),
    isGuestOnly: optional(bool),
    isReleased: optional(bool),
    isShowBackgroundImage: optional(bool),
    isShowRanking: optional(bool),
    isShowTopicName: optional(bool),
    listPatternId: optional(text),
    listPatternType: optional(text),
    releaseAt: optional(text),
    releaseEndAt: optional(text),
    segmentSeasonFreePromoId: optional(text),
    selectedAddItem: optional(list(ResponseSelectedAddItem)),
    tabId: optional(text),
    topicId: optional(text),
    topicImages: optional(list(ResponseTopicImages)),
    topicName: optional(text),
    topicVideos: optional(list(ResponseTopicVideos)),
    userSegment: ResponseTopicsAdminDetailResponseBodyUserSegmentEnum,
    variant: ResponseTopicsAdminDetailResponseBodyVariantEnum,
  },
)
export type ResponseTopicsAdminDetailResponseBody = RecordOf<
  typeof ResponseTopicsAdminDetailResponseBody
>

export const ResponseTopicsAdminGetResponseBody = record('ResponseTopicsAdminGetResponseBody', {
  topics: optional(list(ResponseTopicAdmin)),
})
export type ResponseTopicsAdminGetResponseBody = RecordOf<typeof ResponseTopicsAdminGetResponseBody>

export const ResponseTransitionsMaster = record('ResponseTransitionsMaster', {
  id: optional(text),
  name: optional(text),
  type: optional(text),
})
export type ResponseTransitionsMaster = RecordOf<typeof ResponseTransitionsMaster>

export const ResponseTransitionsMasterGetResponse = record('ResponseTransitionsMasterGetResponse', {
  transitionsMaster: optional(list(ResponseTransitionsMaster)),
})
export type ResponseTransitionsMasterGetResponse = RecordOf<
  typeof ResponseTransitionsMasterGetResponse
>
