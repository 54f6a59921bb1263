/*
 * Turns the answer for one work, together with positions, hearts, premium state and time, into
 * what the page shows below its player. `seasonsAtom` derives the seasons from the answer,
 * `indexAtom` picks one of them and `infoAtom` joins both, so a change in the store reaches the
 * page without reading the work again. Choosing a season changes this view, not the current
 * episode, and then asks for newer ad ticket counts. The minute timer runs until `life` ends.
 */
import { atom, type Atom } from 'jotai'

import { detach } from '../../../core/detach'
import { loadable, type LoadableState } from '../../../core/loadable'
import { isPremiumAtom } from '../../../core/subscriber'
import type { EpisodeRestartPoint } from '../../../models/episodes'
import { int, list, optional, record, type RecordOf } from '../../../models/record'
import type { SeasonCommercialFreeCounts } from '../../../models/tickets'
import type { DetailWork } from '../../../models/works'
import type { WorkDetailRoute } from '../../../navigation/routes'
import { EpisodeFreeTicketRemoteDataSource } from '../../../net/sources/freeTicket'
import { WorkRemoteDataSource } from '../../../net/sources/work'
import { track } from '../../../net/track'
import {
  changesSince,
  doneFavouriteChangesAtom,
  favouriteChangesAtom,
  type FavouriteChanges,
} from '../../library/favouriteChanges'
import {
  adFreeCountsOf,
  FreeAfterAdStatus,
  freeAfterAdStatus,
  FreeAfterWaitStatus,
  freeAfterWaitStatus,
  withNewerCounts,
} from '../../watching/freeAccess'
import { learnWorkNames } from '../../watching/workNames'
import { EpisodeListItem } from './episodeListItem'
import { withHeart } from './favourites'
import type { PageContext } from './pageContext'
import type { Positions } from './positions'
import { createSeasonPromotions, type SeasonPromotion } from './seasonPromotion'
import { followTickets } from './ticketReturns'
import {
  episodesAround,
  seasonIdOfEpisode,
  WorkDetailSeason,
  workDetailSeasons,
} from './workSeasons'

/** What the page tells of the work below its player. */
export const SeasonInfoData = record('SeasonInfoData', {
  seasons: list(WorkDetailSeason),
  currentSeasonIndex: int,
  displayMainEpisodes: list(EpisodeListItem),
  displayMakingEpisodes: optional(list(EpisodeListItem)),
  freeAfterWaitStatus: FreeAfterWaitStatus,
  freeAfterAdStatus: FreeAfterAdStatus,
})
export type SeasonInfoData = RecordOf<typeof SeasonInfoData>

/** With the hearts that the viewer had changed on this phone before it was asked for. */
type WorkAnswer = DetailWork & { readonly heartsBefore: FavouriteChanges }

export interface WorkDetails {
  /** The whole work as the back end tells it. */
  readonly work: LoadableState<WorkAnswer, []>
  /** The same as the page shows it; undefined until the work is loaded. */
  readonly atom: Atom<SeasonInfoData | undefined>
  /** The season that the viewer has chosen, else that of the current episode. */
  readonly currentAtom: Atom<WorkDetailSeason | undefined>
  /** That of the season above. */
  readonly promotion: SeasonPromotion
  /** That of the season in which the current episode is. */
  readonly episodePromotion: SeasonPromotion
  /**
   * Takes the position in the list of seasons, from 0, not the season's number. A position without
   * a season is ignored and not tracked.
   */
  select(index: number): void
}

const MINUTE_MS = 60_000

export function createWorkDetails(
  { app, life, currentIdAtom, loadedAtom }: PageContext,
  { workId, source }: WorkDetailRoute,
  positions: Positions,
  /** Called after each reading of the work with where the viewer is in it, if that could be read. */
  onRead: (points?: ReadonlyMap<string, EpisodeRestartPoint>) => void,
): WorkDetails {
  const { store, clock } = app
  /** From which screen the viewer came counts once, however often the work is read. */
  let newsOfSource = source
  const work = loadable(async (): Promise<WorkAnswer> => {
    // Has to be noted before the request: a heart changed while the answer is on its way then
    // still counts as newer than the answer.
    const heartsBefore = store.get(doneFavouriteChangesAtom)
    let points: ReadonlyMap<string, EpisodeRestartPoint> | undefined
    try {
      const answer = await WorkRemoteDataSource.getWork(app, { workId, source: newsOfSource })
      // Cleared only after an answer has come, so a reading that failed sends the source again
      // with the next one.
      newsOfSource = undefined
      points = answer.restartPoints
      learnWorkNames(app, [
        [workId, answer.work.name],
        ...answer.work.seasons.map(({ id, name }) => [id, name] as const),
      ])
      return { ...answer.work, heartsBefore }
    } finally {
      // Runs after a failure, too, then with undefined, so whoever waits for the points isn't left
      // waiting.
      onRead(points)
    }
  })
  const ticketsReadAtAtom = followTickets({ app, life }, work)

  /** Tickets run out while the page stands open. */
  const nowAtom = atom(clock.now())
  let stopTicking = () => {}
  function tick() {
    store.set(nowAtom, clock.now())
    stopTicking = clock.after(MINUTE_MS, tick)
  }
  tick()
  // The arrow function matters: each tick puts a new `stopTicking` in place, and handing over the
  // present one would cancel only the first wait.
  life.atEnd(() => stopTicking())

  /** Asked for after the work itself. */
  const newerCountsAtom = atom<{ of: DetailWork; counts: SeasonCommercialFreeCounts } | null>(null)
  // Newer counts hold only for the very answer they were asked for, compared by identity. Once the
  // work is read again, the counts in its own seasons take over.
  const adFreeCountsAtom = atom((get): SeasonCommercialFreeCounts => {
    const { data } = get(work.atom)
    const newer = get(newerCountsAtom)
    if (data && newer?.of === data) return newer.counts
    return adFreeCountsOf(data?.seasons ?? [])
  })

  const seasonsAtom = atom((get) => {
    const { data } = get(work.atom)
    const seconds = get(positions.atom)
    const loaded = get(loadedAtom)
    const { countsBySeason } = get(adFreeCountsAtom)
    if (!data) return []
    // The earlier state travels with the answer it belongs to, so both are replaced together when
    // the work is read again.
    const changes = changesSince(data.heartsBefore, get(favouriteChangesAtom))
    return workDetailSeasons(data.seasons, {
      isPremium: get(isPremiumAtom),
      now: get(nowAtom),
      secondsOf: (id) => seconds.get(id) ?? 0,
      watchedAgainId: loaded?.wasWatchedThrough ? loaded.id : undefined,
      adFreeCountOf: (id) => countsBySeason[id] ?? 0,
    }).map((season) => withHeart(season, changes))
  })

  // Gives -1 while no season has the current episode, as before the work is loaded.
  const indexOfCurrentEpisodeAtom = atom((get) => {
    const id = get(currentIdAtom)
    const isIt = (episode: EpisodeListItem) => episode.id === id
    return get(seasonsAtom).findIndex(
      ({ mainEpisodes, makingEpisodes }) => mainEpisodes.some(isIt) || makingEpisodes?.some(isIt),
    )
  })

  /** Holds until an episode of another season begins. */
  const chosenAtom = atom<{ index: number; since: number } | null>(null)
  // With the episode in the season at 1 and 0 chosen, `since` is 1 and the result is 0. When an
  // episode of the season at 2 begins, 1 no longer matches and the result is 2. An index of -1
  // without a choice falls back to the first season.
  const indexAtom = atom((get) => {
    const index = get(indexOfCurrentEpisodeAtom)
    const chosen = get(chosenAtom)
    return chosen?.since === index ? chosen.index : Math.max(index, 0)
  })
  const currentAtom = atom((get) => get(seasonsAtom)[get(indexAtom)])
  // Made once for both promotions below, so they share known ends and pending requests: two
  // seasons with the same promotion id put one question.
  const promotionOf = createSeasonPromotions({ app, life })

  // Waiting tickets count down from the time they were read, in steps of the minute timer: read at
  // 12:00 and now 12:03 gives 180 seconds.
  const infoAtom = atom((get): SeasonInfoData | undefined => {
    const { data } = get(work.atom)
    const season = get(currentAtom)
    if (!data || !season) return undefined
    const currentId = get(currentIdAtom)
    const shown = episodesAround(season, currentId)
    const isPremium = get(isPremiumAtom)
    const seasonId = seasonIdOfEpisode(season, currentId)
    return {
      seasons: get(seasonsAtom),
      currentSeasonIndex: get(indexAtom),
      displayMainEpisodes: shown.main,
      displayMakingEpisodes: shown.making,
      freeAfterWaitStatus: freeAfterWaitStatus(
        data.seasons,
        season.mainEpisodes[0]?.id,
        isPremium,
        (get(nowAtom).getTime() - get(ticketsReadAtAtom).getTime()) / 1000,
      ),
      freeAfterAdStatus: freeAfterAdStatus(get(adFreeCountsAtom), seasonId, isPremium),
    }
  })

  // Asks for the main and the making season side by side. If one question fails, `Promise.all`
  // rejects and the counts stay as they were.
  async function refreshAdFreeCounts({ mainSeasonId, makingSeasonId }: WorkDetailSeason) {
    const { data } = store.get(work.atom)
    const ids = makingSeasonId ? [mainSeasonId, makingSeasonId] : [mainSeasonId]
    const answers = await Promise.all(
      ids.map((seasonId) =>
        EpisodeFreeTicketRemoteDataSource.getSeasonActiveCommercialFreeTicketCount(app, {
          seasonId,
        }),
      ),
    )
    // The work was read again meanwhile: these answers belong to the earlier reading and are
    // dropped.
    if (!data || store.get(work.atom).data !== data) return
    const newer = {
      countsBySeason: Object.assign({}, ...answers.map(({ countsBySeason }) => countsBySeason)),
      maxCount: answers.find(({ maxCount }) => maxCount !== undefined)?.maxCount,
    }
    // Reads the present counts only after the wait, so those that another season's refresh has
    // stored in the meantime are the ones built upon.
    const counts = withNewerCounts(store.get(adFreeCountsAtom), newer, ids)
    store.set(newerCountsAtom, { of: data, counts })
  }

  return {
    work,
    atom: infoAtom,
    currentAtom,
    promotion: promotionOf(currentAtom),
    episodePromotion: promotionOf(atom((get) => get(seasonsAtom)[get(indexOfCurrentEpisodeAtom)])),
    select(index) {
      const season = store.get(seasonsAtom)[index]
      if (!season) return
      // Notes where the current episode is at this moment, because `indexAtom` follows the choice
      // only while that index is the same.
      store.set(chosenAtom, { index, since: store.get(indexOfCurrentEpisodeAtom) })
      track.selectItem(app, 'workDetailSeasonList', season.mainSeasonId, season.seasonName)
      // Not waited for: the season shows at once with the counts at hand, and newer ones follow.
      detach(app, 'Counting the tickets of a season', refreshAdFreeCounts(season))
    },
  }
}
