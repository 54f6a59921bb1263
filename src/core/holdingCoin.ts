import type { HoldingCoin } from '../models/coins'
import { viewerAtom } from './viewer'

/** The viewer's coins; null until they have been fetched. Every call that reads the balance updates them. */
export const holdingCoinAtom = viewerAtom<HoldingCoin | null>(null)
