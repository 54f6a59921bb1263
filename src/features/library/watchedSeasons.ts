/*
 * Keeps the viewer's watch history as a paged list and turns each season into the entry that the
 * history shows. A page comes from the back end, its seasons get their latest restart points and
 * the time of reading, and a derived atom then joins them with the ad-free ticket counts, which
 * load apart and may come later. Reading the first page also starts those side reads and lets the
 * home know of a changed history. Hiding removes records from the underlying pages, and the
 * derived list follows.
 */
import { atom } from 'jotai'

import type { App } from '../../core/app'
import { watchedEpisodesChangedAtom } from '../../core/homeRefresh'
import { loadable, mapData } from '../../core/loadable'
import { pagedList, type PagedList } from '../../core/pagedList'
import { activeSubscriptionAtom } from '../../core/subscriber'
import { bool, int, num, record, text, type RecordOf } from '../../models/record'
import type { SeasonCommercialFreeCounts } from '../../models/tickets'
import type { SeasonWatched } from '../../models/watchedSeasons'
import { EpisodeFreeTicketRemoteDataSource } from '../../net/sources/freeTicket'
import { SeasonWatchedRemoteDataSource } from '../../net/sources/seasonWatched'
import { syncSubscription } from '../subscription/syncSubscription'
import {
  displayWaitFreeTypeOf,
  EpisodeHistoryDisplayAdFreeType,
  EpisodeHistoryDisplayWaitFreeType,
  historyAdFreeTypeOf,
} from '../watching/freeAccess'
import { noteHistory } from '../watching/latestHistory'
import { dropPositionReports } from '../watching/positionReports'
import { withLatestRestartPoint } from '../watching/restartPoints'
import { isWatchedThrough } from '../watching/startEpisode'

/** Where the viewer goes on. */
export const SeasonWatchedDestination = record('SeasonWatchedDestination', {
  workId: text,
  workName: text,
  episodeId: text,
  seasonId: text,
  seasonName: text,
})
export type SeasonWatchedDestination = RecordOf<typeof SeasonWatchedDestination>

/** A season in the history. */
export const SeasonWatchedItem = record('SeasonWatchedItem', {
  id: text,
  seasonId: text,
  seasonThumbnailUrl: text,
  title: text,
  /** How much of the current episode was watched. */
  fraction: num,
  completedEpisodeCount: int,
  totalEpisodeNumber: int,
  destination: SeasonWatchedDestination,
  hasFinishedWatching: bool,
  displayWaitFreeType: EpisodeHistoryDisplayWaitFreeType,
  displayAdFreeType: EpisodeHistoryDisplayAdFreeType,
})
export type SeasonWatchedItem = RecordOf<typeof SeasonWatchedItem>

const adFreeCounts = loadable(
  (app) => EpisodeFreeTicketRemoteDataSource.getSeasonActiveCommercialFreeTicketCount(app),
  { ofViewer: true },
)

/** What only the labels need: they appear when it has come, and the list doesn't wait. */
function learnAboutTickets(app: App) {
  // Neither read is awaited, so a slow one can't hold up the history.
  void adFreeCounts.refresh(app)
  // Only undefined starts a sync; any other value counts as known already.
  if (app.store.get(activeSubscriptionAtom) === undefined) void syncSubscription(app)
}

const pages = pagedList(
  async (app, page: number = 1) => {
    // A missing cursor counts as page 1. Further pages skip this, so scrolling down doesn't read
    // the counts again.
    if (page === 1) learnAboutTickets(app)
    const { seasonsWatched, paginationInfo } =
      await SeasonWatchedRemoteDataSource.getWatchedSeasons(app, { page })
    // Only the first page holds the latest seasons, so later ones have nothing to compare. It gets
    // the back end's answer as it came, before restart points are merged in.
    if (page === 1) compareWithHome(app, seasonsWatched)
    // Taken once, after the answer and before the wait for restart points: all seasons of a page
    // share one moment, and that wait doesn't shift the start from which a ticket's seconds count.
    const readAt = app.clock.now()
    const items = seasonsWatched.map(async (season) => {
      const currentEpisode = await withLatestRestartPoint(app, season.currentEpisode)
      return { ...season, currentEpisode, readAt }
    })
    // Promise.all keeps the order of the answer, and a single rejected season fails the page. With
    // 3 pages in total, page 2 gives 3 as the next and page 3 gives undefined, which ends the
    // list.
    return {
      items: await Promise.all(items),
      next: page < paginationInfo.totalPages ? page + 1 : undefined,
    }
  },
  { ofViewer: true, freshFor: 0, idOf: ({ id }) => id },
)

/** Another phone may have changed the history, of which the home shows the latest part. */
function compareWithHome(app: App, history: readonly SeasonWatched[]) {
  const latest = history.map(({ seasonId, currentEpisode: { lastViewingAt } }) => ({
    seasonId,
    lastViewingAt,
  }))
  // The flag is only raised here, never lowered: an unchanged history leaves an earlier true in
  // place.
  if (noteHistory(app, latest)) app.store.set(watchedEpisodesChangedAtom, true)
}

/** A ticket comes back so many seconds after this moment. */
export type WatchedSeasonEntry = SeasonWatchedItem & { readonly readAt: Date }

/** What the viewer watched, the latest first. Read again whenever it comes into view. */
export const watchedSeasons: Omit<PagedList<WatchedSeasonEntry>, 'remove'> = {
  ...pages,
  atom: atom((get) =>
    mapData(get(pages.atom), (list) => {
      // The counts are undefined until they have loaded. As this atom reads theirs, the entries
      // are worked out again when they arrive, without another read of the history.
      const { data: counts } = get(adFreeCounts.atom)
      return { ...list, items: list.items.map((season) => entryOf(season, counts)) }
    }),
  ),
}

/** Takes records out of the history, here and at home. False when the back end hid none of them. */
export async function hideWatchedSeasons(app: App, ids: readonly string[]): Promise<boolean> {
  // The answer may be lost when all is done.
  app.store.set(watchedEpisodesChangedAtom, true)
  // The ids name history records, but position reports go by season, so the seasons are looked up
  // in the loaded pages. This has to happen before the records are removed below. An id that isn't
  // loaded drops no report, yet is still sent to the back end.
  const seasons = app.store.get(pages.atom).data?.items ?? []
  const hidden = seasons.filter(({ id }) => ids.includes(id))
  dropPositionReports(
    app,
    hidden.map(({ seasonId }) => seasonId),
  )
  const { affectedCount } = await SeasonWatchedRemoteDataSource.hideWatchedSeasons(app, { ids })
  // With nothing hidden, the loaded list stays as it is. The same holds when the request throws,
  // as the removal comes after it.
  if (affectedCount < 1) return false
  pages.remove(app, ({ id }) => ids.includes(id))
  return true
}

function entryOf(
  season: SeasonWatched & { readonly readAt: Date },
  counts: SeasonCommercialFreeCounts | undefined,
): WatchedSeasonEntry {
  const { seasonId, seasonName, workId, workName, currentEpisode, ticket } = season
  const { restartPoint, videoLength, isWaitFree, isCommercialFree } = currentEpisode
  // A video length of 0 gives a fraction of 0, where the division would give NaN or Infinity; a
  // restart point of 300 in a length of 1200 gives 0.25. A running ticket is told by its expiry
  // being present, without a look at the clock.
  return {
    id: season.id,
    seasonId,
    seasonThumbnailUrl: season.seasonThumbnailUrl,
    title: seasonName,
    fraction: videoLength === 0 ? 0 : restartPoint / videoLength,
    completedEpisodeCount: season.completedEpisodeCount,
    totalEpisodeNumber: season.episodeCount,
    destination: { workId, workName, episodeId: currentEpisode.id, seasonId, seasonName },
    hasFinishedWatching: isWatchedThrough(restartPoint, videoLength),
    displayWaitFreeType: displayWaitFreeTypeOf({
      isWaitFree,
      hasRunningTicket: currentEpisode.seasonWaitFreeTicketExpiresAt !== undefined,
      ticket,
    }),
    displayAdFreeType: historyAdFreeTypeOf({ seasonId, isCommercialFree }, counts),
    readAt: season.readAt,
  }
}
