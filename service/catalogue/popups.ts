import type { Popup } from './types'

/** What the service tells everybody once, one each day in this order. */
export const popups: readonly Popup[] = [
  {
    id: 'popup-first-three-days',
    image: 'popups/first-three-days.webp',
    target: { kind: 'url', url: 'com.kinso.dorv://free-promo?free_promo_id=first-three-days' },
  },
  {
    id: 'popup-fox-magistrate',
    image: 'popups/fox-magistrate.webp',
    target: { kind: 'season', workId: 'fox-magistrate', seasonId: 'fox-magistrate-1' },
  },
  {
    id: 'popup-winter-lineup',
    image: 'popups/winter-lineup.webp',
    target: { kind: 'news', newsId: 'winter-lineup' },
  },
]
