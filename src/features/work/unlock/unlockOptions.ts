import { union } from '../../../models/data'
import { int, type RecordOf } from '../../../models/record'

export const UnlockOption = union('UnlockOption', {
  /** By the season's waiting ticket. */
  waitFree: {},
  premium: {},
  coinPurchase: { price: int },
  rewardedAd: { remainingCount: int },
  /** Earned at the offer wall. */
  freeCoins: {},
})
export type UnlockOption = RecordOf<typeof UnlockOption>

interface UnlockFacts {
  /** In coins. */
  readonly price: number
  /** Whether a waiting ticket opens the episode now. */
  readonly hasWaitTicket: boolean
  /** How many advertisements could still open it today. */
  readonly adTickets: number
}

/** The ways to open a locked episode, in the order in which they are shown. */
export function unlockOptions(
  { price, hasWaitTicket, adTickets }: UnlockFacts,
  isPremium: boolean,
): readonly UnlockOption[] {
  if (hasWaitTicket) return [{ kind: 'waitFree' }]
  const options: UnlockOption[] = []
  if (price > 0 && !isPremium) options.push({ kind: 'premium' })
  if (price > 0) options.push({ kind: 'coinPurchase', price })
  options.push(
    adTickets > 0 ? { kind: 'rewardedAd', remainingCount: adTickets } : { kind: 'freeCoins' },
  )
  return options
}

export type AutoPurchaseOutcome =
  /** Nothing: the viewer chooses. */
  | 'off'
  /** The episode is bought without asking. */
  | 'buys'
  /** It would have been. */
  | 'notEnoughCoin'
  /** The viewer can have the episode for an advertisement. */
  | 'commercial'

/**
 * What the season's automatic purchase makes of a locked episode. It is `armed` once something on the
 * page has cost coins, or could have.
 */
export function autoPurchaseOutcome(
  { price, hasWaitTicket, adTickets }: UnlockFacts,
  coins: number,
  isArmed: boolean,
): AutoPurchaseOutcome {
  if (hasWaitTicket) return 'off'
  if (adTickets > 0) return 'commercial'
  if (price < 1 || !isArmed) return 'off'
  return coins < price ? 'notEnoughCoin' : 'buys'
}
