import { EpisodeDetailV2, PlayabilityReason, type EpisodePlayback } from '../../../models/episodes'
import { bool, int, optional, record, text, type RecordOf } from '../../../models/record'

/** What the player, its reports and the ways to unlock know of the current episode. */
export const PlayingEpisode = record('PlayingEpisode', {
  id: text,
  workId: text,
  workName: text,
  name: text,
  number: int,
  seasonId: text,
  seasonName: text,
  videoUrl: text,
  isPortrait: bool,
  thumbnailUrl: text,
  videoLength: int,
  isFree: bool,
  price: int,
  isWaitFreeTicketAvailable: bool,
  isCommercialFreeTicketAvailable: bool,
  playabilityReason: optional(PlayabilityReason),
})
export type PlayingEpisode = RecordOf<typeof PlayingEpisode>

export function playingEpisode(
  detail: EpisodeDetailV2,
  { result, playabilityReason, userState }: EpisodePlayback,
): PlayingEpisode {
  return {
    id: detail.id,
    workId: detail.workId,
    workName: detail.workName,
    name: detail.name,
    number: detail.number,
    seasonId: detail.seasonId,
    seasonName: detail.seasonName,
    videoUrl: result.kind === 'playable' ? result.videoUrl : detail.videoUrl,
    isPortrait: detail.isPortrait,
    thumbnailUrl: detail.thumbnailUrl,
    videoLength: detail.videoLength,
    isFree: detail.isFree,
    price: detail.price,
    isWaitFreeTicketAvailable: userState?.isWaitFreeTicketAvailable ?? false,
    isCommercialFreeTicketAvailable: userState?.isCommercialFreeTicketAvailable ?? false,
    playabilityReason,
  }
}
