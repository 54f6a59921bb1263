/** How much of the screen's height the sheet takes, by what stands on it. */
export function unlockSheetHeight(
  content: 'coins' | 'oneOption' | 'options',
  screenWidth: number,
): number {
  const [wide, narrow] = heights[content]
  return screenWidth > 375 ? wide : narrow
}

const heights = { coins: [0.65, 0.8], options: [0.55, 0.75], oneOption: [0.35, 0.45] } as const
