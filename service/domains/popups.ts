import { popups as items } from '../catalogue/popups'
import type { Backend, Domain } from '../domain'
import { tokyoDay } from '../rules/release'

/**
 * The pictures that the home shows over itself: one on a viewer's first day, and another one on each day
 * after it. Each phone remembers which ones it has shown.
 */
export const popups = ({ now }: Backend): Domain => ({
  rest: {
    'GET /v1/modals': ({ viewer, media }) => {
      const daysHere = tokyoDay(now()) - tokyoDay(new Date(viewer().createdAt))
      const [welcome, ...others] = items
      const due = daysHere < 1 ? [welcome!] : others.slice(0, daysHere)
      return {
        modals: due.map(({ id, image, target }, modalDisplayOrder) => ({
          ID: id,
          isReleased: true,
          modalDisplayOrder,
          modalImages: [{ ID: `${id}-picture`, displayOrder: 0, url: media(image) }],
          newsID: target.kind === 'news' ? target.newsId : undefined,
          seasonID: target.kind === 'season' ? target.seasonId : undefined,
          transitionType: target.kind === 'url' ? 'link' : target.kind,
          url: target.kind === 'url' ? target.url : undefined,
          workID: target.kind === 'season' ? target.workId : undefined,
        })),
      }
    },
  },
})
