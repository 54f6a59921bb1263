import { isLandscape, type ScreenSize } from '../../../ui/useScreenSize'

/** Where a turned phone or an enlarged page is too low for the shares below, the only button is still in view. */
const LEAST_WHERE_LOW = 270

/**
 * How much of the screen's height the sheet takes, by what stands on it. The ways to unlock are to be seen
 * as a whole, above the part that the phone keeps for itself.
 */
export function unlockSheetHeight(
  content: 'coins' | 'oneOption' | 'options',
  screen: ScreenSize,
  safeBottomShare: number,
): number {
  const [wide, narrow] = heights[content]
  const share = screen.width > 375 ? wide : narrow
  const isLow = isLandscape(screen) || screen.height < 480
  const height = isLow ? Math.max(share, LEAST_WHERE_LOW / screen.height) : share
  return Math.min(content === 'coins' ? height : height + safeBottomShare, 1)
}

const heights = { coins: [0.65, 0.8], options: [0.55, 0.75], oneOption: [0.35, 0.45] } as const
