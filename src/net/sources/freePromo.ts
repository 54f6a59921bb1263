import {
  ResponseEnsureUserParticipationFreePromoResponseBody,
  ResponseEnsureUserParticipationResponseBody,
  ResponseFreePromoUserParticipationResponseBody,
} from '../../models/api/freePromos'
import type { FreePromo, FreePromoUserParticipation } from '../../models/freePromos'
import { readInstant } from '../../models/instant'
import { optional } from '../../models/record'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { rest, type RestAnswer } from '../rest'

/** Each of these calls also makes the viewer take part, if they can. */
export const FreePromoRemoteDataSource = dataSource('FreePromoRemoteDataSource', {
  getFreePromos: rest({
    method: 'POST',
    path: '/v1/users/free-promo/eligibility',
    answer: ResponseEnsureUserParticipationResponseBody,
    result: ({ freePromos }, { phoneTime }) =>
      freePromos.map((promo) => toFreePromo(promo, phoneTime)),
  }),

  /** Null when there is no such promotion, or none any more. */
  getFreePromoDetail: rest({
    method: 'GET',
    path: '/v1/users/free-promo/{freePromoId}',
    take({ status, error, read, phoneTime }): FreePromo | null {
      if (status === 404) return null
      if (error) throw error
      const promo = read(optional(ResponseEnsureUserParticipationFreePromoResponseBody))
      return promo ? toFreePromo(promo, phoneTime) : null
    },
  }),

  /** Null for a viewer who takes no part. */
  getFreePromoUserParticipation: rest({
    method: 'GET',
    path: '/v1/users/free-promo/{freePromoID}/duration',
    answer: optional(ResponseFreePromoUserParticipationResponseBody),
    result: (participation, { phoneTime }) =>
      participation ? toParticipation(participation, phoneTime) : null,
  }),
})

type PhoneTime = RestAnswer['phoneTime']

function toFreePromo(
  {
    topicPattern,
    userParticipation,
    ...promo
  }: ResponseEnsureUserParticipationFreePromoResponseBody,
  phoneTime: PhoneTime,
): FreePromo {
  return {
    ...promo,
    topicPattern: topicPattern === 'singleColumn' ? 'single' : 'twoColumn',
    userParticipation: toParticipation(userParticipation, phoneTime),
  }
}

function toParticipation(
  participation: ResponseFreePromoUserParticipationResponseBody,
  phoneTime: PhoneTime,
): FreePromoUserParticipation {
  const { participatedAt, durationSeconds } = participation
  const joinedAt = present(readInstant(participatedAt))
  return {
    ...participation,
    endCampaignAt: phoneTime(new Date(joinedAt.getTime() + durationSeconds * 1000)),
  }
}
