import type { App } from '../../../core/app'
import { purchasing } from '../../../core/purchasing'
import { appealForPremium } from '../../subscription/appealForPremium'
import type { LockedEpisode } from './lockedEpisode'
import { isOpenAnyway, openingEpisodesAtom } from './openEpisode'
import type { Unlocking } from './unlocking'

/** Invites whoever stands in front of an episode that only coins or a plan open, unless they open it. */
export async function appealForPaidOnly(
  app: App,
  { page, offerAtom }: Unlocking,
  { id, isPaidOnly }: LockedEpisode,
): Promise<void> {
  const { store } = app
  const isWanted = () =>
    store.get(offerAtom)?.episode.id === id &&
    !isOpenAnyway(app, page) &&
    !store.get(openingEpisodesAtom)[id] &&
    !store.get(purchasing.atom)
  const place = { page: page.life.id, video: page.video, isWanted }
  if (isPaidOnly && isWanted()) await appealForPremium(app, 'paidOnlyEpisode', place)
}
