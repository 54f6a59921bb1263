import {
  bool,
  enumeration,
  instant,
  int,
  list,
  optional,
  record,
  text,
  type RecordOf,
} from './record'

/** One of the seasons that a promotion has free. */
export const SegmentSeasonFreePromo = record('SegmentSeasonFreePromo', {
  createdAt: text,
  displayOrder: int,
  id: text,
  seasonId: text,
  thumbnailUrl: text,
  updatedAt: text,
  workId: text,
})
export type SegmentSeasonFreePromo = RecordOf<typeof SegmentSeasonFreePromo>

/** The viewer's own time in a promotion, which begins when they join it. */
export const FreePromoUserParticipation = record('FreePromoUserParticipation', {
  createdAt: text,
  durationSeconds: int,
  id: text,
  participatedAt: text,
  updatedAt: text,
  userId: text,
  endCampaignAt: instant,
})
export type FreePromoUserParticipation = RecordOf<typeof FreePromoUserParticipation>

export const FreePromo = record('FreePromo', {
  createdAt: text,
  durationSeconds: int,
  id: text,
  isReleased: bool,
  name: text,
  seasons: list(SegmentSeasonFreePromo),
  topicPattern: enumeration('FreePromoTopicPattern', ['single', 'twoColumn']),
  updatedAt: text,
  userParticipation: FreePromoUserParticipation,
  /** The topic of the home that shows it. */
  topic: optional(
    record('SegmentSeasonFreePromoTopic', { createdAt: text, topicId: text, updatedAt: text }),
  ),
  note: optional(text),
  releaseAt: optional(text),
  releaseEndAt: optional(text),
})
export type FreePromo = RecordOf<typeof FreePromo>
