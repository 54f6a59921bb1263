import { bool, enumeration, int, list, optional, record, text } from '../../../record'

export const RequestBanners = record('RequestBanners', {
  displayOrder: optional(int),
  id: optional(text),
  inputCategory: optional(int),
  newsId: optional(text),
  seasonId: optional(text),
  url: optional(text),
})

export const ResponseBanners = record('ResponseBanners', {
  bannerImage: optional(text),
  displayOrder: optional(int),
  id: optional(text),
  inputCategory: optional(int),
  newsId: optional(text),
  seasonId: optional(text),
  url: optional(text),
})

export const ResponseDisplayFormatsMaster = record('ResponseDisplayFormatsMaster', {
  allowListPatterns: optional(list(text)),
  id: optional(text),
  name: optional(text),
  type: optional(text),
})

export const ResponseDisplayFormatsMasterGetResponse = record(
  'ResponseDisplayFormatsMasterGetResponse',
  {
    displayFormatsMaster: optional(list(ResponseDisplayFormatsMaster)),
  },
)

export const RequestDisplayOrder = record('RequestDisplayOrder', {
  displayOrder: optional(int),
  topicId: optional(text),
})

export const ResponseListPatternsMaster = record('ResponseListPatternsMaster', {
  id: optional(text),
  name: optional(text),
  type: optional(text),
})

export const ResponseListPatternsMasterGetResponse = record(
  'ResponseListPatternsMasterGetResponse',
  {
    listPatternsMaster: optional(list(ResponseListPatternsMaster)),
  },
)

export const RequestSelectedAddItem = record('RequestSelectedAddItem', {
  itemId: text,
  order: optional(int),
})

export const ResponseSelectedAddItem = record('ResponseSelectedAddItem', {
  itemId: optional(text),
  itemName: optional(text),
  itemPublishedCountries: optional(list(text)),
  order: optional(int),
  workId: optional(text),
})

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

export const ResponseTopicAdminUserSegmentEnum = enumeration('ResponseTopicAdminUserSegmentEnum', {
  new_: 'new',
  returning: 'returning',
  active: 'active',
  semiNew: 'semiNew',
})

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

export const RequestTopicImages = record('RequestTopicImages', {
  displayOrder: optional(int),
  id: optional(text),
  url: optional(text),
})

export const RequestTopicVideos = record('RequestTopicVideos', {
  customVideoUrl: optional(text),
  hasFileUpload: optional(bool),
  id: optional(text),
  seasonId: optional(text),
})

export const RequestTopicAdminPatchRequestBodyUserSegmentEnum = enumeration(
  'RequestTopicAdminPatchRequestBodyUserSegmentEnum',
  { new_: 'new', returning: 'returning', active: 'active', semiNew: 'semiNew' },
)

export const RequestTopicAdminPatchRequestBodyVariantEnum = enumeration(
  'RequestTopicAdminPatchRequestBodyVariantEnum',
  ['A', 'B'],
)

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

export const RequestTopicAdminPostRequestBodyUserSegmentEnum = enumeration(
  'RequestTopicAdminPostRequestBodyUserSegmentEnum',
  { new_: 'new', returning: 'returning', active: 'active', semiNew: 'semiNew' },
)

export const RequestTopicAdminPostRequestBodyVariantEnum = enumeration(
  'RequestTopicAdminPostRequestBodyVariantEnum',
  ['A', 'B'],
)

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

export const RequestTopicDisplayOrderPatchRequestBody = record(
  'RequestTopicDisplayOrderPatchRequestBody',
  {
    displayOrder: optional(list(RequestDisplayOrder)),
  },
)

export const ResponseTopicImages = record('ResponseTopicImages', {
  displayOrder: optional(int),
  id: optional(text),
  image: optional(text),
  url: optional(text),
})

export const ResponseTopicVideos = record('ResponseTopicVideos', {
  customVideoUrl: optional(text),
  id: optional(text),
  seasonId: optional(text),
  streamingVideoUrl: optional(text),
  thumbnail: optional(text),
  videoUrl: optional(text),
})

export const ResponseTopicsAdminDetailResponseBodyUserSegmentEnum = enumeration(
  'ResponseTopicsAdminDetailResponseBodyUserSegmentEnum',
  { new_: 'new', returning: 'returning', active: 'active' },
)

export const ResponseTopicsAdminDetailResponseBodyVariantEnum = enumeration(
  'ResponseTopicsAdminDetailResponseBodyVariantEnum',
  ['A', 'B'],
)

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

export const ResponseTopicsAdminGetResponseBody = record('ResponseTopicsAdminGetResponseBody', {
  topics: optional(list(ResponseTopicAdmin)),
})

export const ResponseTransitionsMaster = record('ResponseTransitionsMaster', {
  id: optional(text),
  name: optional(text),
  type: optional(text),
})

export const ResponseTransitionsMasterGetResponse = record('ResponseTransitionsMasterGetResponse', {
  transitionsMaster: optional(list(ResponseTransitionsMaster)),
})
