/*
 * Turns what was fetched for a topic into the section that the home draws. The kind of the content
 * picks a branch of one switch, and that branch maps the fetched records to items, each with what
 * it shows and a destination that says where a tap leads. Works and seasons share a second switch,
 * which turns their display type into a layout. The time of reading travels with the content, so
 * the end of a ticket's wait is worked out from that moment and not from the moment of the
 * mapping.
 */
import type { FreePromo } from '../../models/freePromos'
import type {
  Topic,
  TopicBanner,
  TopicDisplayType,
  TopicEpisodeHistory,
  TopicImage,
  TopicRanking,
  TopicSeason,
  TopicVideo,
  TopicWork,
} from '../../models/topics'
import { displayAdFreeTypeOf, displayWaitFreeTypeOf } from '../watching/freeAccess'
import { isWatchedThrough } from '../watching/startEpisode'
import type {
  EpisodeHistoryTopicItem,
  RankingTopicItem,
  TileTopicItem,
  TopicDestinationBannerType,
  TopicItems,
  TopicSection,
  VideoTopicItem,
} from './topicSection'

type Display = { readonly displayType: TopicDisplayType }

/** What was fetched for a topic. */
export type TopicContent =
  | ({ readonly kind: 'work'; readonly works: readonly TopicWork[] } & Display)
  | ({ readonly kind: 'season'; readonly seasons: readonly TopicSeason[] } & Display)
  | ({ readonly kind: 'ranking'; readonly rankings: readonly TopicRanking[] } & Display)
  | { readonly kind: 'topTrendingSearch'; readonly rankings: readonly TopicRanking[] }
  | { readonly kind: 'banner'; readonly banners: readonly TopicBanner[] }
  | { readonly kind: 'image'; readonly images: readonly TopicImage[] }
  | { readonly kind: 'video'; readonly videos: readonly TopicVideo[] }
  | {
      readonly kind: 'episodeHistory'
      readonly histories: readonly TopicEpisodeHistory[]
      /**
       * The remaining seconds of a ticket count from this moment; historyItem adds them to it to
       * get a fixed time.
       */
      readonly readAt: Date
    }
  | { readonly kind: 'freePromo'; readonly promo: FreePromo }

/**
 * Both type fields are left out because the content takes their place: its kind tells the records
 * apart, and displayType is there just for the kinds that have a choice of layout.
 */
export type LoadedTopic = Omit<Topic, 'topicDisplayType' | 'topicContentType'> & {
  readonly content: TopicContent
}

export function sectionFromLoadedTopic({
  topicId,
  title,
  backgroundImageUrl,
  isShowRanking,
  content,
}: LoadedTopic): TopicSection {
  return { id: topicId, title, backgroundImageUrl, items: itemsOf(content), isShowRanking }
}

/**
 * There is no default branch: with strict null checks, a kind added to TopicContent without a case
 * here fails to compile, as the function could then end without a result.
 */
export function itemsOf(content: TopicContent): TopicItems {
  switch (content.kind) {
    case 'work':
      return tiles(content, content.works.map(workItem))
    case 'season':
      return tiles(content, content.seasons.map(seasonItem))
    case 'ranking':
      // Just the display type 'ranking' keeps that look. Any other becomes 'rankingTile' and does
      // not throw, unlike in tiles.
      return {
        kind: content.displayType === 'ranking' ? 'ranking' : 'rankingTile',
        value: content.rankings.map(rankingItem),
      }
    case 'topTrendingSearch':
      return { kind: 'topTrendingSearch', value: content.rankings.map(rankingItem) }
    case 'banner':
      // A banner without a picture stays in the list with an empty address, so the positions of
      // the others do not shift.
      return {
        kind: 'banner',
        value: content.banners.map((banner) => ({
          thumbnailUrl: banner.imageUrl ?? '',
          destination: { kind: 'banner', type: bannerDestination(banner) },
        })),
      }
    case 'image':
      // The position is the index in the fetched list, counted from 0, so the third picture
      // carries 2.
      return {
        kind: 'image',
        value: content.images.map(({ imageUrl, url }, position) => ({
          imageUrl,
          destination: { kind: 'image', url, position },
        })),
      }
    case 'video':
      return { kind: 'video', value: content.videos.map(videoItem) }
    case 'episodeHistory':
      return {
        kind: 'episodeHistory',
        value: content.histories.map((history) => historyItem(history, content.readAt)),
      }
    case 'freePromo': {
      const { promo: freePromo } = content
      // The whole promo goes along beside the mapped seasons, because the view of the section
      // draws from the promo itself. The pattern changes the kind and nothing else.
      return {
        kind: freePromo.topicPattern === 'single' ? 'freePromoBanner' : 'freePromo',
        value: freePromo.seasons.map(({ thumbnailUrl, workId, seasonId }) => ({
          thumbnailUrl,
          destination: { kind: 'freePromo', workId, seasonId },
        })),
        freePromo,
      }
    }
  }
}

/**
 * The kind serves the error message alone. Both slide types come out as one kind and differ in
 * slideType, and 'tileTwoColumns' loses its last letter on the way. The const assertions keep the
 * kinds as literal types, which the union of topic items needs.
 */
function tiles({ kind, displayType }: Display & { kind: string }, value: readonly TileTopicItem[]) {
  switch (displayType) {
    case 'panel':
      return { kind: 'panel', value } as const
    case 'tile':
      return { kind: 'tile', value } as const
    case 'tileTwoColumns':
      return { kind: 'tileTwoColumn', value } as const
    case 'slide':
      return { kind: 'slide', value, slideType: 'middle' } as const
    case 'slideLarge':
      return { kind: 'slide', value, slideType: 'large' } as const
    default:
      // A work or season topic with the display type 'ranking' ends here, for example. The error
      // passes through itemsOf to whoever asked for the section.
      throw new Error(`Unsupported ${kind} topic display type`)
  }
}

/**
 * A work opens at its main season, so that id goes into the destination.
 */
function workItem(work: TopicWork): TileTopicItem {
  const { id, name, thumbnailUrl, mainSeasonId, totalEpisodeCount, bestRanking } = work
  return {
    name,
    thumbnailUrl,
    destination: { kind: 'work', workId: id, workName: name, seasonId: mainSeasonId },
    totalEpisodeCount,
    bestRanking,
  }
}

/**
 * The episodes counted here are those of the one season. They go into the same field as the total
 * of a work, so one tile can draw both.
 */
function seasonItem(season: TopicSeason): TileTopicItem {
  const { id, name, number, thumbnailUrl, workId, episodeCount, bestRanking } = season
  return {
    name,
    thumbnailUrl,
    destination: { kind: 'season', workId, seasonNumber: number, seasonName: name, seasonId: id },
    totalEpisodeCount: episodeCount,
    bestRanking,
  }
}

function rankingItem(ranking: TopicRanking): RankingTopicItem {
  // The ids and the season number are split off and go into the destination alone; whatever else
  // the ranking has is copied to the item as it is. The season name is needed in both places, so
  // it is read from the rest after the split.
  const { workId, seasonId, seasonNumber, ...shown } = ranking
  const { seasonName } = shown
  return { ...shown, destination: { kind: 'season', workId, seasonNumber, seasonName, seasonId } }
}

function videoItem(video: TopicVideo): VideoTopicItem {
  const { workId, workName, seasonId, seasonName, videoUrl, thumbnailUrl } = video
  const { seasonEpisodeCount, seasonEpisodeFreeCount } = video
  return {
    videoTopicId: video.id,
    workName,
    seasonName,
    videoUrl,
    thumbnailUrl,
    seasonEpisodeCount,
    seasonEpisodeFreeCount,
    destination: { kind: 'work', workId, workName, seasonId },
  }
}

/**
 * Any category other than news and season counts as a plain link. The defaults replace undefined
 * but not null, and seasonId has none, so a work can be opened without a season.
 */
function bannerDestination(banner: TopicBanner): TopicDestinationBannerType {
  const { inputCategory, newsId = '', url = '', workId = '', seasonId } = banner
  if (inputCategory === 'news') return { kind: 'news', newsId }
  if (inputCategory === 'season') return { kind: 'work', workId, seasonId }
  return { kind: 'url', url }
}

function historyItem(history: TopicEpisodeHistory, readAt: Date): EpisodeHistoryTopicItem {
  const { restartPoint, videoLength, workId, workName, seasonId, seasonName } = history
  // A length of 0 would give NaN or Infinity. Otherwise 300 of 1200 gives 0.25. Nothing caps the
  // value, so a restart point beyond the length gives more than 1.
  const fraction = videoLength === 0 ? 0 : restartPoint / videoLength
  // A missing flag counts as not wait-free. A ticket counts as running as soon as its time is
  // present, even if that time is 0.
  const displayType = displayWaitFreeTypeOf({
    isWaitFree: history.isWaitFree ?? false,
    hasRunningTicket: history.seasonFreeTicketTime !== undefined,
    ticket: history.ticket,
  })
  // An episode without a name is titled '#3' and not '#3 ' with a space at the end. The return
  // time exists just for a ticket that is recovering, since spreading false adds no field, and the
  // row starts a countdown where it finds one. The remaining time is in seconds: read at 12:00:00
  // with 90 left, the ticket returns at 12:01:30.
  return {
    seasonThumbnailUrl: history.seasonThumbnailUrl,
    title: `#${history.number} ${history.name}`.trimEnd(),
    fraction,
    destination: { workId, workName, episodeId: history.id, seasonId, seasonName },
    hasFinishedWatching: isWatchedThrough(restartPoint, videoLength),
    displayType,
    adFreeType: displayAdFreeTypeOf({
      isCommercialFree: history.isCommercialFree ?? false,
      availableCount: history.seasonCommercialCount?.availableCount,
      maxCount: history.seasonCommercialCount?.maxCount,
    }),
    ...(displayType.kind === 'ticketRecovery' && {
      ticketReturnsAt: new Date(readAt.getTime() + displayType.remainingTime * 1000),
    }),
  }
}
