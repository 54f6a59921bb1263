/*
 * Handles the taps on the search screen: each one reports the tap to marketing and opens the work.
 * Results, rankings and tiles know their work and go straight to `openWork`, while a banner has
 * only a link and learns the work from `openLink`. Taps on anything but a plain result also report
 * a selection from a list.
 */
import type { App } from '../../core/app'
import type { SeasonSearchRanking } from '../../models/seasonRankings'
import type { SeasonSummary } from '../../models/seasonSummary'
import { openWork } from '../../navigation/links'
import { track } from '../../net/track'
import { openLink } from '../links/openLink'
import type { BannerDisplayTypeItem, DisplayType, TilesDisplayTypeItem } from './displayTypes'

export function openSearchResult(app: App, season: SeasonSummary): void {
  const { workId, seasonId, seasonName } = season
  track.marketing(app, 'tapSearchScreenThumbnail', { workId, seasonId, seasonName })
  openWork(app, { workId, seasonId, source: 'SearchResult' })
}

export function openSearchRanking(app: App, ranking: SeasonSearchRanking): void {
  const { workId, seasonId, name: seasonName } = ranking
  track.marketing(app, 'tapSearchScreenThumbnail', { workId, seasonId, seasonName })
  // The item reported is the season, whereas tiles and banners report the work.
  track.selectItem(app, 'searchRanking', seasonId)
  openWork(app, { workId, seasonId, source: 'SearchRanking' })
}

export function openSearchTile(
  app: App,
  section: DisplayType,
  { workId, name: workName }: TilesDisplayTypeItem,
): void {
  track.marketing(app, 'tapSearchScreenThumbnail', { workId, workName })
  track.selectItem(app, listOf(section), workId)
  openWork(app, { workId })
}

export function openSearchBanner(
  app: App,
  section: DisplayType,
  { deepLink }: BannerDisplayTypeItem,
): Promise<void> {
  return openLink(app, deepLink, (target) => {
    // A banner may lead somewhere other than a work; such a tap is not tracked here.
    if (target.kind !== 'workDetail') return
    const { workId, seasonId } = target
    track.marketing(app, 'tapSearchScreenThumbnail', { workId, seasonId })
    track.selectItem(app, listOf(section), workId)
  })
}

/**
 * Section "newYear" gives `searchDisplayTypes_newYear`.
 */
const listOf = ({ id }: DisplayType) => `searchDisplayTypes_${id}`
