import { atom } from 'jotai'

import { perApp, type App } from '../../core/app'
import { evenIfAnswerLost } from '../../core/lostAnswer'
import { queue } from '../../core/queue'
import { viewerAtom } from '../../core/viewer'
import type { SeasonSummary } from '../../models/seasonSummary'
import { SeasonRemoteDataSource } from '../../net/sources/season'
import { SeasonFavoriteRemoteDataSource } from '../../net/sources/seasonFavorite'

interface FavouriteChange {
  readonly season: SeasonSummary
  readonly isFavorite: boolean
}

/** By season. */
export type FavouriteChanges = ReadonlyMap<string, FavouriteChange>

const wishedAtom = viewerAtom<FavouriteChanges>(new Map())

/** What the back end has done since the app was started. */
export const doneFavouriteChangesAtom = viewerAtom<FavouriteChanges>(new Map())

/**
 * The viewer's last word on each season, for every heart and list. An answer of the back end holds what
 * had been done when it was asked for; `changesSince` tells the rest.
 */
export const favouriteChangesAtom = atom(
  (get): FavouriteChanges => new Map([...get(doneFavouriteChangesAtom), ...get(wishedAtom)]),
)

export function changesSince(done: FavouriteChanges, all: FavouriteChanges): FavouriteChanges {
  return new Map([...all].filter(([seasonId, change]) => done.get(seasonId) !== change))
}

/** One call at a time: none can overtake another. */
const inTurn = perApp(() => queue())

/**
 * Makes a season a favourite, or ends that. It shows at once, and turns back when the back end doesn't
 * follow. Of several changes that wait for their turn only the last one is sent.
 */
export async function changeFavourite(
  app: App,
  season: SeasonSummary,
  isFavorite: boolean,
): Promise<'done' | 'failed' | 'overtaken'> {
  const { store } = app
  const { seasonId } = season
  const wish = { season, isFavorite }
  store.set(wishedAtom, (wishes) => new Map(wishes).set(seasonId, wish))
  const isWanted = () => store.get(wishedAtom).get(seasonId) === wish

  return inTurn(app)(async () => {
    if (!isWanted()) return 'overtaken'
    try {
      await evenIfAnswerLost(
        async () => {
          if (isFavorite) await SeasonRemoteDataSource.addFavorite(app, { body: { seasonId } })
          else await SeasonRemoteDataSource.deleteFavorite(app, { seasonId })
          return true
        },
        async () => {
          const favourites = await SeasonFavoriteRemoteDataSource.getFavoriteSeasons(app)
          return favourites.some((one) => one.seasonId === seasonId) === isFavorite
        },
      )
      addDone(app, [wish])
      return 'done'
    } catch {
      return isWanted() ? 'failed' : 'overtaken'
    } finally {
      if (isWanted())
        store.set(wishedAtom, (wishes) => new Map([...wishes].filter(([id]) => id !== seasonId)))
    }
  })
}

/** Ends several at once; they show until it is done. Fails when the back end doesn't follow. */
export function removeFavourites(app: App, seasons: readonly SeasonSummary[]): Promise<void> {
  return inTurn(app)(async () => {
    const seasonIds = seasons.map(({ seasonId }) => seasonId)
    await SeasonFavoriteRemoteDataSource.deleteFavoriteSeasons(app, { body: { seasonIds } })
    addDone(
      app,
      seasons.map((season) => ({ season, isFavorite: false })),
    )
  })
}

function addDone(app: App, changes: readonly FavouriteChange[]) {
  const added = changes.map((change) => [change.season.seasonId, change] as const)
  app.store.set(doneFavouriteChangesAtom, (done) => new Map([...done, ...added]))
}
