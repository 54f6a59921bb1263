/*
 * Holds the banners as plain data, in the order of the list.
 */
import type { Banner } from './types'

/**
 * season('seven-keys', 2) leads to the season "seven-keys-2" with the image
 * "banners/seven-keys.webp". The id leaves the number out, so a second banner for the same work
 * would repeat it.
 */
const season = (workId: string, number = 1): Banner => ({
  id: `banner-${workId}`,
  image: `banners/${workId}.webp`,
  target: { kind: 'season', workId, seasonId: `${workId}-${number}` },
})

/** The carousel at the top of the home. */
export const banners: Banner[] = [
  season('seven-keys', 2),
  season('fox-magistrate'),
  season('divorce-day'),
  {
    id: 'banner-winter',
    image: 'banners/winter.webp',
    target: { kind: 'news', newsId: 'winter-lineup' },
  },
  season('rainy-husband', 2),
  {
    id: 'banner-seven-nights',
    image: 'banners/seven-nights.webp',
    target: { kind: 'url', url: '/event/seven-nights' },
  },
  season('dragon-accountant', 3),
  season('memory-pawnshop', 2),
]
