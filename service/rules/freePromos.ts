import { partOf } from '../accounts'
import { freePromos } from '../catalogue/collections'
import type { FreePromo, Season } from '../catalogue/types'
import type { Account } from '../data/tables'
import type { Backend } from '../domain'
import { tokyoDay } from './release'

export interface Participation {
  readonly joinedAt: string
  readonly durationSeconds: number
}

const participationsOf = (viewer: Account) =>
  partOf<Record<string, Participation>>(viewer, 'promotions', () => ({}))

/** The promotion that has this season free for those who join. */
export const promotionOf = ({ id }: Season): FreePromo | undefined =>
  freePromos.find(({ seasonIds }) => seasonIds.includes(id))

/** That promotion, if the viewer joined it and it is not over for them. */
export function joinedPromotion(viewer: Account, season: Season, now: Date): FreePromo | undefined {
  const promo = promotionOf(season)
  const participation = promo && participationsOf(viewer)[promo.id]
  return participation && isRunning(participation, now) ? promo : undefined
}

/**
 * The viewer's part in a promotion. Whoever asks joins; undefined once it is over for them, until the next
 * day, when they can join anew.
 */
export function takePart(
  { panel, now }: Backend,
  viewer: Account,
  promo: FreePromo,
): Participation | undefined {
  const all = participationsOf(viewer)
  const last = all[promo.id]
  const time = now()
  if (last && isRunning(last, time)) return last
  if (last && tokyoDay(endOf(last)) === tokyoDay(time) && endOf(last) <= time) return undefined
  const durationSeconds = panel.controls.promotionSeconds || promo.durationSeconds
  return (all[promo.id] = { joinedAt: time.toISOString(), durationSeconds })
}

const endOf = ({ joinedAt, durationSeconds }: Participation) =>
  new Date(Date.parse(joinedAt) + durationSeconds * 1000)

/** A participation that begins later is from before the clock was set back. */
const isRunning = (participation: Participation, now: Date) =>
  Date.parse(participation.joinedAt) <= now.getTime() && now < endOf(participation)
