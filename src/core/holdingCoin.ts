import type { HoldingCoin } from '../models/coins'
import { viewerAtom } from './viewer'

/** The viewer's coins as last told by the back end; every reading of the balance renews it. */
export const holdingCoinAtom = viewerAtom<HoldingCoin | null>(null)
