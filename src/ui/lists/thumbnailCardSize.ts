const kinds = {
  small: () => ({ width: 109, height: 154, gap: 4 }),
  middle: () => ({ width: 162, height: 229, gap: 8 }),
  large(screenWidth: number) {
    const width = Math.min((screenWidth * 120) / 169, 180)
    return { width, height: Math.min((width * 154) / 109, 253), gap: 8 }
  },
  /** Three across the screen. */
  tile(screenWidth: number) {
    const width = Math.floor((screenWidth - 32 - 16) / 3)
    return { width, height: (width * 154) / 109, gap: 4 }
  },
  list: () => ({ width: 81, height: 114, gap: 4 }),
  listSmall: () => ({ width: 57, height: 80, gap: 4 }),
  /** Two across the screen. */
  tileTwoColumn(screenWidth: number) {
    const width = (screenWidth - 42) * 0.5
    return { width, height: (width * 235) / 167, gap: 4 }
  },
  mini: () => ({ width: 30, height: 42, gap: 2 }),
}

export type ThumbnailCardSizeType = keyof typeof kinds

export interface ThumbnailCardSize {
  readonly width: number
  readonly height: number
  /** What callers put between neighbours. */
  readonly gap: number
}

/** The one rule for the size of a work's picture. */
export function thumbnailCardSize(
  type: ThumbnailCardSizeType,
  screenWidth: number,
): ThumbnailCardSize {
  return kinds[type](screenWidth)
}
