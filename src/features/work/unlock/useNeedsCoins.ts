import { useAtomValue } from 'jotai'

import { coinBalance } from '../../coins/coinBalance'
import type { LockedEpisode } from './lockedEpisode'
import { freeWay } from './unlockOptions'

/** Whether the episode costs more coins than the viewer has, as far as is known. */
export function useNeedsCoins(episode: LockedEpisode): boolean {
  const { data } = useAtomValue(coinBalance.atom)
  return !freeWay(episode) && (data === undefined || data.totalCoin < episode.price)
}
