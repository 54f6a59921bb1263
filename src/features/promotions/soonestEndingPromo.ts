import type { FreePromo } from '../../models/freePromos'

/** Those that are not over yet. */
export function runningPromos(promos: readonly FreePromo[], now: Date): readonly FreePromo[] {
  return promos.filter(({ userParticipation }) => userParticipation.endCampaignAt > now)
}

/** Of those that end at the same moment the last one. */
export function soonestEndingPromo(promos: readonly FreePromo[]): FreePromo | undefined {
  return promos.reduce<FreePromo | undefined>(
    (soonest, promo) => (soonest && endOf(soonest) < endOf(promo) ? soonest : promo),
    undefined,
  )
}

const endOf = ({ userParticipation }: FreePromo) => userParticipation.endCampaignAt.getTime()
