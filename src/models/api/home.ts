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

export const ResponseTabTabTypeEnum = enumeration('ResponseTabTabTypeEnum', ['topics', 'ranking'])

export const ResponseTab = record('ResponseTab', {
  displayOrder: int,
  id: text,
  name: text,
  tabType: ResponseTabTabTypeEnum,
})

export const ResponseTabsGetResponseBody = record('ResponseTabsGetResponseBody', {
  tabs: optional(list(ResponseTab)),
})

export const ResponseTopicTypeEnum = enumeration('ResponseTopicTypeEnum', [
  'panel',
  'tile',
  'slide',
  'slideLarge',
  'banner',
  'ranking',
  'rankingTile',
  'imageUrl',
  'tileTwoColumns',
  'segmentSeasonFreePromo',
  'video',
])
export type ResponseTopicTypeEnum = RecordOf<typeof ResponseTopicTypeEnum>

export const ResponseTopicVariantEnum = enumeration('ResponseTopicVariantEnum', ['A', 'B'])

export const ResponseTopic = record('ResponseTopic', {
  backgroundImageUrl: optional(text),
  displayFormatID: optional(text),
  displayOrder: optional(int),
  id: optional(text),
  isShowBackgroundImage: optional(bool),
  isShowRanking: optional(bool),
  isShowTopicName: optional(bool),
  listPatternID: optional(text),
  name: optional(text),
  type: fallback(optional(ResponseTopicTypeEnum)),
  updatedAt: optional(text),
  variant: fallback(optional(ResponseTopicVariantEnum)),
})
export type ResponseTopic = RecordOf<typeof ResponseTopic>

export const ResponseTopicsGetResponseBody = record('ResponseTopicsGetResponseBody', {
  topics: optional(list(ResponseTopic)),
})

export const ResponseTopicBanner = record('ResponseTopicBanner', {
  displayOrder: optional(int),
  id: optional(text),
  imageUrl: optional(text),
  inputCategory: optional(int),
  newsID: optional(text),
  seasonID: optional(text),
  topicID: optional(text),
  updatedAt: optional(text),
  url: optional(text),
  workID: optional(text),
})

export const ResponseTopicBannersGetResponseBody = record('ResponseTopicBannersGetResponseBody', {
  topicBanners: optional(list(ResponseTopicBanner)),
})

export const ResponseTopicImage = record('ResponseTopicImage', {
  id: optional(text),
  imageUrl: optional(text),
  topicID: optional(text),
  updatedAt: optional(text),
  url: optional(text),
})

export const ResponseTopicImagesGetResponseBody = record('ResponseTopicImagesGetResponseBody', {
  topicImages: optional(list(ResponseTopicImage)),
})

export const ResponseTopicVideo = record('ResponseTopicVideo', {
  id: text,
  seasonEpisodeCount: int,
  seasonEpisodeFreeCount: int,
  seasonID: text,
  seasonName: text,
  thumbnailUrl: text,
  topicID: text,
  videoUrl: text,
  workID: text,
  workName: text,
})

export const ResponseTopicVideosGetResponseBody = record('ResponseTopicVideosGetResponseBody', {
  topicVideos: list(ResponseTopicVideo),
})

export const ResponseModalImage = record('ResponseModalImage', {
  ID: optional(text),
  displayOrder: optional(int),
  updatedAt: optional(text),
  url: optional(text),
})

export const ResponseModal = record('ResponseModal', {
  ID: optional(text),
  buttonLabel: optional(text),
  campaignID: optional(text),
  isReleased: optional(bool),
  modalDisplayOrder: optional(int),
  modalImages: optional(list(ResponseModalImage)),
  newsID: optional(text),
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  seasonID: optional(text),
  transitionID: optional(text),
  transitionType: optional(text),
  url: optional(text),
  workID: optional(text),
})
export type ResponseModal = RecordOf<typeof ResponseModal>

export const ResponseModalsGetResponseBody = record('ResponseModalsGetResponseBody', {
  modals: optional(list(ResponseModal)),
})

export const ResponseDisplayTypeIDResponse = record('ResponseDisplayTypeIDResponse', {
  displayTypeID: optional(text),
})
