/*
 * Fetches the popups of the home screen and renames their fields to those of the app; a reply
 * without a list gives an empty one.
 */
import { ResponseModalsGetResponseBody, type ResponseModal } from '../../models/api/home'
import { popupTransitions, type HomePopupEntity } from '../../models/popups'
import { optional } from '../../models/record'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { rest } from '../rest'

export const PopupRemoteDataSource = dataSource('PopupRemoteDataSource', {
  getHomePopups: rest({
    method: 'GET',
    path: '/v1/modals',
    answer: optional(ResponseModalsGetResponseBody),
    result: (answer) => answer?.modals?.map(toPopup) ?? [],
  }),
})

/**
 * A transition that isn't in `popupTransitions` becomes undefined, and the popup itself stays.
 * Images without an address vanish, because `flatMap` flattens the empty list: addresses "a" and
 * "" leave ["a"].
 */
function toPopup(modal: ResponseModal): HomePopupEntity {
  return {
    id: present(modal.ID),
    campaignId: modal.campaignID,
    seasonId: modal.seasonID,
    newsId: modal.newsID,
    workId: modal.workID,
    url: modal.url,
    transitionType: popupTransitions.find((type) => type === modal.transitionType),
    imageUrls: modal.modalImages?.flatMap(({ url }) => url || []) ?? [],
  }
}
