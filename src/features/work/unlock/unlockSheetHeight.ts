/**
 * How much of the screen's height the sheet takes, by what stands on it. The ways to unlock are to be seen
 * as a whole, above the part that the phone keeps for itself.
 */
export function unlockSheetHeight(
  content: 'coins' | 'oneOption' | 'options',
  screenWidth: number,
  safeBottomShare: number,
): number {
  const [wide, narrow] = heights[content]
  const height = screenWidth > 375 ? wide : narrow
  return content === 'coins' ? height : height + safeBottomShare
}

const heights = { coins: [0.65, 0.8], options: [0.55, 0.75], oneOption: [0.35, 0.45] } as const
