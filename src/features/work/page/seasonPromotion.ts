import { atom, type Atom } from 'jotai'

import { atMoment } from '../../../core/clock'
import { isPremiumAtom } from '../../../core/subscriber'
import { FreePromoRemoteDataSource } from '../../../net/sources/freePromo'
import type { PageContext } from './pageContext'
import type { WorkDetailSeason } from './workSeasons'

export interface SeasonPromotion {
  /** Until when a promotion has the current season free for this viewer; null when none does. */
  readonly freePromoEndAtom: Atom<Date | null>
  /** Waits until that is known. A failure counts as no promotion, and is made up for the next time. */
  findFreePromo(): Promise<void>
  /** The back end has locked an episode all the same: it is asked anew the next time. */
  forgetFreePromo(): void
}

export function createSeasonPromotion(
  { app, life }: Pick<PageContext, 'app' | 'life'>,
  seasonAtom: Atom<WorkDetailSeason | undefined>,
): SeasonPromotion & { stop(): void } {
  const { store, clock } = app
  const idAtom = atom((get) =>
    get(isPremiumAtom) ? undefined : get(seasonAtom)?.segmentSeasonFreePromoId || undefined,
  )
  /** By the promotion's id; null for one that is not free for this viewer. */
  const endsAtom = atom<Readonly<Record<string, Date | null | undefined>>>({})
  const requests = new Map<string, Promise<void>>()
  const stops: (() => void)[] = []

  const write = (id: string, end: Date | null | undefined) =>
    store.set(endsAtom, (ends) => ({ ...ends, [id]: end }))

  async function ask(freePromoID: string) {
    const participation = await FreePromoRemoteDataSource.getFreePromoUserParticipation(app, {
      freePromoID,
    })
    if (life.signal.aborted) return
    const end = participation?.endCampaignAt
    if (!end || end <= clock.now()) return write(freePromoID, null)
    write(freePromoID, end)
    const finish = () => {
      if (store.get(endsAtom)[freePromoID] === end) write(freePromoID, null)
    }
    stops.push(atMoment(clock, end, finish))
  }

  async function findFreePromo() {
    const id = store.get(idAtom)
    if (!id || store.get(endsAtom)[id] !== undefined) return
    if (!requests.has(id)) {
      // A failure is made up for the next time.
      const request = ask(id).catch(() => {})
      requests.set(id, request)
      void request.finally(() => requests.delete(id))
    }
    await requests.get(id)
  }

  // The page tells of the promotion before an episode is chosen.
  stops.push(store.sub(idAtom, () => void findFreePromo()))

  return {
    freePromoEndAtom: atom((get) => get(endsAtom)[get(idAtom) ?? ''] ?? null),
    findFreePromo,
    forgetFreePromo() {
      const id = store.get(idAtom)
      if (id) write(id, undefined)
    },
    stop: () => stops.forEach((stop) => stop()),
  }
}
