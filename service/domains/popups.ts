import { ResponseModalsGetResponseBody } from '../../src/models/api/home'
import { popups as items } from '../catalogue/popups'
import { answer, type Domain } from '../domain'

/** The pictures that the home shows over itself. Each phone remembers which ones it has shown. */
export const popups = (): Domain => ({
  rest: {
    'GET /v1/modals': ({ media }) =>
      answer(ResponseModalsGetResponseBody, {
        modals: items.map(({ id, image, target }, modalDisplayOrder) => ({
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
      }),
  },
})
