/*
 * Opens what a tapped item of the home leads to, and reports the tap to analytics and, for most
 * works, to marketing. Destinations that carry ids are reported at once and opened as a work.
 * Addresses go through `openLink`, which passes the target it has found to a callback, because
 * what is reported depends on where the address leads.
 */
import type { App } from '../../core/app'
import type { BestRanking } from '../../models/bestRanking'
import { openWork } from '../../navigation/links'
import { open } from '../../navigation/open'
import { newsLocation, rankingLocation } from '../../navigation/routes'
import { go } from '../../navigation/stack'
import { snakeCase } from '../../net/eventNames'
import { track } from '../../net/track'
import { openLink, type LinkDestination } from '../links/openLink'
import type { TopicDestination } from './topicSection'

/**
 * What the logger needs of a destination or a link's target. The names are optional since a
 * banner's work has ids only.
 */
interface TappedSeason {
  readonly workId: string
  readonly workName?: string
  readonly seasonId?: string
  readonly seasonName?: string
}

const listOf = (sectionId: string) => `workList_${sectionId}`

/** Opens what an item of the home leads to, and reports the tap. */
export function openTopicDestination(
  app: App,
  destination: TopicDestination,
  sectionId: string,
): void | Promise<void> {
  switch (destination.kind) {
    case 'work':
    case 'season': {
      logTopicThumbnailTap(app, sectionId, destination)
      const { workId, seasonId } = destination
      return openWork(app, { workId, seasonId })
    }
    case 'episode': {
      logTopicThumbnailTap(app, sectionId, destination)
      const { workId, episodeId } = destination
      return openWork(app, { workId, episodeId })
    }
    case 'freePromo': {
      const { workId, seasonId } = destination
      // A promo is counted by its season, not its work, and sends no marketing event.
      track.selectItem(app, listOf(sectionId), seasonId)
      return openWork(app, { workId, seasonId })
    }
    case 'image': {
      const { url, position } = destination
      return openLink(app, url, (target) => logImageTap(app, sectionId, position, target))
    }
    case 'banner':
      return openBanner(app, destination.type, sectionId)
  }
}

function openBanner(
  app: App,
  banner: Extract<TopicDestination, { kind: 'banner' }>['type'],
  sectionId: string,
) {
  switch (banner.kind) {
    case 'news':
      // News opens without any report.
      return open(app, newsLocation({ newsId: banner.newsId }))
    case 'work': {
      const { workId, seasonId } = banner
      logTopicThumbnailTap(app, sectionId, { workId, seasonId })
      return openWork(app, { workId, seasonId })
    }
    case 'url':
      return openLink(app, banner.url, (target) => logBannerTap(app, sectionId, target))
  }
}

/** Opens the ranking in which a season holds its best place. */
export function openBestRanking(
  app: App,
  { genreName, periodType }: BestRanking,
  destination: TopicDestination,
  sectionId: string,
): void {
  // Other kinds need not have a `seasonId`; for them the ranking opens uncounted.
  if (destination.kind === 'work' || destination.kind === 'season')
    track.selectItem(app, listOf(sectionId), destination.seasonId, genreName)
  go(app, rankingLocation({ genre: genreName, period: periodType }))
}

/** The analytics event names the work, the marketing event also the season. */
function logTopicThumbnailTap(app: App, sectionId: string, tapped: TappedSeason) {
  // `tapped` may be a whole destination, so the four fields are picked out and its kind or episode
  // stays out of the event.
  const { workId, workName, seasonId, seasonName } = tapped
  track.selectItem(app, listOf(sectionId), workId)
  track.marketing(app, 'tapHomeScreenThumbnail', { workId, workName, seasonId, seasonName })
}

function logBannerTap(app: App, sectionId: string, target: LinkDestination) {
  // A link to a work counts like a tap on its thumbnail, with both events.
  if (target.kind === 'workDetail') return logTopicThumbnailTap(app, sectionId, target)
  const itemId = destinationAnalyticsKey(target)
  if (itemId !== undefined) track.selectItem(app, listOf(sectionId), itemId)
}

function logImageTap(app: App, sectionId: string, position: number, target: LinkDestination) {
  const itemId = target.kind === 'workDetail' ? target.workId : destinationAnalyticsKey(target)
  if (itemId === undefined) return
  // `track.event` is given the finished id: `workList_newWork` becomes `work_list_new_work`, the
  // same list that `track.selectItem` reports for the other taps.
  const itemListId = snakeCase(listOf(sectionId))
  track.event(app, 'imageTopicsSelectItem', { itemListId, itemId, position })
  // The marketing event is about works, so any other target is done here.
  if (target.kind !== 'workDetail') return
  const { workId, seasonId } = target
  track.marketing(app, 'tapHomeScreenThumbnail', { workId, seasonId })
}

function destinationAnalyticsKey(target: LinkDestination): string | undefined {
  switch (target.kind) {
    case 'eventPage':
    case 'browser':
      return new URL(target.url).pathname
    case 'offerWall':
      return 'offer_wall'
    case 'subscriptions':
      return 'subscriptions'
    case 'coinSale':
      return 'discount_coin'
    case 'dailyBonus':
      return 'daily_bonus'
    // Targets without a key still open, but both callers then report nothing. A work ends up here
    // too, so the callers deal with it beforehand.
    default:
      return undefined
  }
}
