import { useAtomValue } from 'jotai'

import { coinBalance } from '../../coins/coinBalance'
import type { LockedEpisode } from './lockedEpisode'

/** Whether the episode costs more coins than the viewer has, as far as is known. */
export function useNeedsCoins({ price, hasWaitTicket }: LockedEpisode): boolean {
  const { data } = useAtomValue(coinBalance.atom)
  return !hasWaitTicket && (data === undefined || data.totalCoin < price)
}
