import { ResponseModalsGetResponseBody } from '../../src/models/api/home'
import { popups as items } from '../catalogue/popups'
import { answer, type Backend, type Domain } from '../domain'
import { tokyoDay } from '../rules/release'

/**
 * The pictures that the home shows over itself: one for a new viewer, and another one each day. Each phone
 * remembers which ones it has shown.
 */
export const popups = ({ now }: Backend): Domain => ({
  rest: {
    'GET /v1/modals': ({ viewer, media }) => {
      const daysHere = tokyoDay(now()) - tokyoDay(new Date(viewer().createdAt))
      return answer(ResponseModalsGetResponseBody, {
        modals: items.slice(0, daysHere + 1).map(({ id, image, target }, modalDisplayOrder) => ({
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
      })
    },
  },
})
