import { enumeration, list, optional, record, text, type RecordOf } from './record'

export const popupTransitions = ['season', 'news', 'link'] as const

/** A picture that the home shows over itself once, and what it leads to. */
export const HomePopupEntity = record('HomePopupEntity', {
  id: text,
  campaignId: optional(text),
  seasonId: optional(text),
  newsId: optional(text),
  workId: optional(text),
  url: optional(text),
  transitionType: optional(enumeration('HomePopupTransitionType', popupTransitions)),
  imageUrls: list(text),
})
export type HomePopupEntity = RecordOf<typeof HomePopupEntity>
