import { useAtomValue } from 'jotai'

import { coinBalance } from '../../coins/coinBalance'
import type { LockedEpisode } from './lockedEpisode'

/** Whether the viewer has too few coins for the episode, as far as is known. */
export function useIsShortOfCoins({ price }: LockedEpisode): boolean {
  const { data } = useAtomValue(coinBalance.atom)
  return data === undefined || data.totalCoin < price
}
