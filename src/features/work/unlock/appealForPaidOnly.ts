import { atom } from 'jotai'

import type { App } from '../../../core/app'
import { purchasing } from '../../../core/purchasing'
import { appealForPremium } from '../../subscription/appealForPremium'
import type { LockedEpisode } from './lockedEpisode'
import { isOpenAnyway, openingEpisodesAtom, opensAnyway } from './openEpisode'
import type { Unlocking } from './unlocking'

/** Invites whoever stands in front of an episode that only coins or a plan open, unless they open it. */
export async function appealForPaidOnly(
  app: App,
  { page, offerAtom }: Unlocking,
  { id, isPaidOnly }: LockedEpisode,
): Promise<void> {
  if (!isPaidOnly || (await opensAnyway(app, page))) return
  const isWantedAtom = atom(
    (get) =>
      get(offerAtom)?.episode.id === id &&
      !isOpenAnyway(get, page) &&
      !get(openingEpisodesAtom)[id] &&
      !get(purchasing.atom),
  )
  const place = { page: page.life.id, video: page.video, isWantedAtom }
  if (app.store.get(isWantedAtom)) await appealForPremium(app, 'paidOnlyEpisode', place)
}
