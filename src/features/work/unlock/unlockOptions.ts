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

/** The way that opens the episode for free now: no other is offered then, and nothing is bought unasked. */
export function freeWay({
  hasWaitTicket,
}: Pick<UnlockFacts, 'hasWaitTicket'>): 'waitFree' | undefined {
  return hasWaitTicket ? 'waitFree' : undefined
}

/** The ways to open a locked episode, in the order in which they are shown. */
export function unlockOptions(episode: UnlockFacts, isPremium: boolean): readonly UnlockOption[] {
  const free = freeWay(episode)
  if (free) return [{ kind: free }]
  const { price, adTickets } = episode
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
  /** The viewer has too few coins for that. */
  | 'notEnoughCoin'
  /** The viewer can have the episode for an advertisement. */
  | 'commercial'

/**
 * What the season's automatic purchase makes of a locked episode. It is `armed` once something on the
 * page has cost coins, or could have.
 */
export function autoPurchaseOutcome(
  episode: UnlockFacts,
  coins: number,
  isArmed: boolean,
): AutoPurchaseOutcome {
  if (freeWay(episode)) return 'off'
  const { price, adTickets } = episode
  if (adTickets > 0) return 'commercial'
  if (price < 1 || !isArmed) return 'off'
  return coins < price ? 'notEnoughCoin' : 'buys'
}
