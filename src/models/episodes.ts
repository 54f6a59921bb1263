import { union } from './data'
import {
  bool,
  enumeration,
  instant,
  int,
  list,
  optional,
  record,
  secret,
  text,
  type RecordOf,
} from './record'

/** What the back end knows of an episode, whoever asks. */
export const EpisodeDetailV2 = record('EpisodeDetailV2', {
  id: text,
  number: int,
  name: text,
  /** In whole seconds. */
  videoLength: int,
  thumbnailUrl: text,
  /** A still from its beginning, for the time until the video is there. */
  loadingImageUrl: text,
  digestVideoUrl: text,
  videoUrl: text,
  isFree: bool,
  isPortrait: bool,
  isPortraitVideo: bool,
  /** In coins. */
  price: int,
  releaseAt: instant,
  workId: text,
  workName: text,
  workProvider: text,
  seasonId: text,
  seasonName: text,
})
export type EpisodeDetailV2 = RecordOf<typeof EpisodeDetailV2>

/** Why an episode may be played. */
export const PlayabilityReason = enumeration('PlayabilityReason', {
  free: 'FREE',
  purchased: 'PURCHASED',
  subscribed: 'SUBSCRIBED',
  waitFree: 'WAIT_FREE',
  commercialFree: 'COMMERCIAL_FREE',
  freePromo: 'FREE_PROMO',
})
export type PlayabilityReason = RecordOf<typeof PlayabilityReason>

/** By which tickets the viewer could open the episode. */
export const EpisodeUserState = record('EpisodeUserState', {
  isWaitFreeTicketAvailable: bool,
  isCommercialFreeTicketAvailable: bool,
})
export type EpisodeUserState = RecordOf<typeof EpisodeUserState>

/** The cookies open the video to whoever has them. */
const cookies = secret(list(text))

export const EpisodePlaybackResult = union('EpisodePlaybackResult', {
  playable: { videoUrl: text, cookies, expiresAt: instant },
  locked: { message: optional(text) },
  notReleased: { message: optional(text) },
  notFound: {},
})
export type EpisodePlaybackResult = RecordOf<typeof EpisodePlaybackResult>

/** The answer to the question whether this viewer may play an episode now. */
export const EpisodePlayback = record('EpisodePlayback', {
  result: EpisodePlaybackResult,
  playabilityReason: optional(PlayabilityReason),
  userState: optional(EpisodeUserState),
})
export type EpisodePlayback = RecordOf<typeof EpisodePlayback>

export const EpisodeNextResult = union('EpisodeNextResult', {
  found: { id: text },
  noNextInSeason: {},
})
export type EpisodeNextResult = RecordOf<typeof EpisodeNextResult>

export const CaptionTrack = record('CaptionTrack', {
  languageCode: text,
  /** Of a WebVTT file. */
  url: text,
  displayText: text,
})
export type CaptionTrack = RecordOf<typeof CaptionTrack>

export const EpisodeCaptions = record('EpisodeCaptions', {
  localizations: list(CaptionTrack),
  cookies,
  captionId: text,
  expiresAt: optional(instant),
})
export type EpisodeCaptions = RecordOf<typeof EpisodeCaptions>

/** With which captions an episode begins for a viewer of some language. */
export const EpisodeDefaultCaption = record('EpisodeDefaultCaption', {
  isDefaultOn: bool,
  caption: optional(CaptionTrack),
  cookies,
})
export type EpisodeDefaultCaption = RecordOf<typeof EpisodeDefaultCaption>

/** Where an episode goes on, and when it was last watched. */
export const EpisodeRestartPoint = record('EpisodeRestartPoint', {
  /** In whole seconds. */
  restartPoint: int,
  lastViewingAt: optional(instant),
})
export type EpisodeRestartPoint = RecordOf<typeof EpisodeRestartPoint>
