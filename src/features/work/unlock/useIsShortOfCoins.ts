import { useAtomValue } from 'jotai'

import { holdingCoinAtom } from '../../../core/holdingCoin'
import type { LockedEpisode } from './lockedEpisode'

/** Whether the viewer has too few coins for the episode, as far as is known. */
export function useIsShortOfCoins({ price }: LockedEpisode): boolean {
  const coins = useAtomValue(holdingCoinAtom)
  return coins === null || coins.totalCoin < price
}
