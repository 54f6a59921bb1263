import type { EpisodeOfWork } from '../catalogue/catalogue'
import type { PricingGroup } from '../catalogue/types'
import type { Account } from '../data/tables'
import type { Backend } from '../domain'
import { ownsEpisode } from '../purchasedEpisodes'
import { isSubscribed } from '../store/subscriptions'
import { joinedPromotion } from './freePromos'
import { pricingGroups } from './pricing'
import { isReleased } from './release'
import { openingOf } from './tickets'

type Reason = 'FREE' | 'SUBSCRIBED' | 'PURCHASED' | 'WAIT_FREE' | 'COMMERCIAL_FREE' | 'FREE_PROMO'

/** Why the viewer may play an episode, or why not. */
export type Playability = Reason | 'NOT_RELEASED_YET' | 'REQUIRES_PURCHASE'

/**
 * Whether this viewer may play this episode now. A subscription comes last: the client locks that
 * answer again for somebody whom it doesn't know as a subscriber.
 */
export function playabilityOf(
  backend: Backend,
  viewer: Account,
  { episode, season }: EpisodeOfWork,
  group: PricingGroup,
): Playability {
  const now = backend.now()
  if (!isReleased(backend, episode)) return 'NOT_RELEASED_YET'
  if (episode.offers[group].isFree) return 'FREE'
  if (ownsEpisode(viewer, episode.id)) return 'PURCHASED'
  const opening = openingOf(viewer, episode.id, now)
  if (opening) return opening.by === 'wait' ? 'WAIT_FREE' : 'COMMERCIAL_FREE'
  if (joinedPromotion(viewer, season, now)) return 'FREE_PROMO'
  if (isSubscribed(backend, viewer)) return 'SUBSCRIBED'
  return 'REQUIRES_PURCHASE'
}

export const isPlayable = (playability: Playability): playability is Reason =>
  playability !== 'NOT_RELEASED_YET' && playability !== 'REQUIRES_PURCHASE'

/** Whether the viewer has it open whatever their group: a purchase doesn’t name it. */
export const isOpenInEveryGroup = (
  backend: Backend,
  viewer: Account,
  found: EpisodeOfWork,
): boolean =>
  pricingGroups.every((group) => isPlayable(playabilityOf(backend, viewer, found, group)))
