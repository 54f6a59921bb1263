import { atom, type Atom } from 'jotai'

import { atMoment } from '../../../core/clock'
import { isPremiumAtom } from '../../../core/subscriber'
import { FreePromoRemoteDataSource } from '../../../net/sources/freePromo'
import type { PageContext } from './pageContext'
import type { WorkDetailSeason } from './workSeasons'

export interface SeasonPromotion {
  /** Until when a promotion opens the season for this viewer; null when none does. */
  readonly endAtom: Atom<Date | null>
  /**
   * Waits until that is known: by the same promise for all while one question is under way. A failure counts as
   * no promotion, and is made up for the next time.
   */
  find(): Promise<void>
  /** The back end has locked an episode all the same: it is asked anew the next time. */
  forget(): void
}

/**
 * The promotions of one work, whose seasons may be in different ones, or share one. `promotionOf(seasonAtom)` is
 * that of the season which the atom holds at the time.
 */
export function createSeasonPromotions({ app, life }: Pick<PageContext, 'app' | 'life'>) {
  const { store, clock } = app
  /** By the promotion's id; null for one that is not free for this viewer. */
  const endsAtom = atom<Readonly<Record<string, Date | null | undefined>>>({})
  const requests = new Map<string, Promise<void>>()

  const write = (id: string, end: Date | null | undefined) =>
    store.set(endsAtom, (ends) => ({ ...ends, [id]: end }))

  async function ask(freePromoID: string) {
    const participation = await FreePromoRemoteDataSource.getFreePromoUserParticipation(app, {
      freePromoID,
    })
    const end = participation?.endCampaignAt
    if (!end || end <= clock.now()) return write(freePromoID, null)
    write(freePromoID, end)
    const finish = () => {
      if (store.get(endsAtom)[freePromoID] === end) write(freePromoID, null)
    }
    life.atEnd(atMoment(clock, end, finish))
  }

  return (seasonAtom: Atom<WorkDetailSeason | undefined>): SeasonPromotion => {
    const idAtom = atom((get) =>
      get(isPremiumAtom) ? undefined : get(seasonAtom)?.segmentSeasonFreePromoId || undefined,
    )
    function find() {
      const id = store.get(idAtom)
      if (!id || store.get(endsAtom)[id] !== undefined) return Promise.resolve()
      const pending = requests.get(id)
      if (pending) return pending
      // After a failure, whoever asks next asks anew.
      const request = ask(id).catch(() => {})
      requests.set(id, request)
      void request.finally(() => requests.delete(id))
      return request
    }
    // The page tells of the promotion before an episode is chosen.
    life.atEnd(store.sub(idAtom, () => void find()))
    return {
      endAtom: atom((get) => get(endsAtom)[get(idAtom) ?? ''] ?? null),
      find,
      forget() {
        const id = store.get(idAtom)
        if (id) write(id, undefined)
      },
    }
  }
}
