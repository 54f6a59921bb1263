/*
 * Fetches promotions and works out for the viewer's part in them when it ends. The list, the
 * single promotion and the bare participation all pass through `toParticipation`, the first two by
 * way of `toFreePromo`. The reply holds a start and a length, so the end is computed here and then
 * converted with `toPhoneTime`, which needs the app.
 */
import type { App } from '../../core/app'
import {
  ResponseEnsureUserParticipationFreePromoResponseBody,
  ResponseEnsureUserParticipationResponseBody,
  ResponseFreePromoUserParticipationResponseBody,
} from '../../models/api/freePromos'
import type { FreePromo, FreePromoUserParticipation } from '../../models/freePromos'
import { readInstant } from '../../models/instant'
import { optional } from '../../models/record'
import { toPhoneTime } from '../backEndClock'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { rest } from '../rest'

/** Each of these calls also makes the viewer take part, if they can. */
export const FreePromoRemoteDataSource = dataSource('FreePromoRemoteDataSource', {
  getFreePromos: rest({
    method: 'POST',
    path: '/v1/users/free-promo/eligibility',
    answer: ResponseEnsureUserParticipationResponseBody,
    result: ({ freePromos }, app) => freePromos.map((promo) => toFreePromo(app, promo)),
  }),

  /** Null when there is no such promotion, or none any more. */
  getFreePromoDetail: rest({
    method: 'GET',
    path: '/v1/users/free-promo/{freePromoId}',
    // The 404 has to be tested before `error`, which is set for that status too and would be
    // thrown. A successful reply without a promotion also gives null.
    take({ status, error, read }, app): FreePromo | null {
      if (status === 404) return null
      if (error) throw error
      const promo = read(optional(ResponseEnsureUserParticipationFreePromoResponseBody))
      return promo ? toFreePromo(app, promo) : null
    },
  }),

  /** Null for a viewer who takes no part. */
  getFreePromoUserParticipation: rest({
    method: 'GET',
    path: '/v1/users/free-promo/{freePromoID}/duration',
    answer: optional(ResponseFreePromoUserParticipationResponseBody),
    result: (participation, app) => (participation ? toParticipation(app, participation) : null),
  }),
})

function toFreePromo(
  app: App,
  {
    topicPattern,
    userParticipation,
    ...promo
  }: ResponseEnsureUserParticipationFreePromoResponseBody,
): FreePromo {
  // Any pattern other than "singleColumn" becomes "twoColumn". The new keys come after the spread.
  return {
    ...promo,
    topicPattern: topicPattern === 'singleColumn' ? 'single' : 'twoColumn',
    userParticipation: toParticipation(app, userParticipation),
  }
}

function toParticipation(
  app: App,
  participation: ResponseFreePromoUserParticipationResponseBody,
): FreePromoUserParticipation {
  const { participatedAt, durationSeconds } = participation
  const joinedAt = present(readInstant(participatedAt))
  // Dates count in milliseconds, hence the factor: a duration of 3600 seconds adds 3,600,000 and
  // ends one hour after joining. The sum is done on the back end's times, and the conversion comes
  // last.
  return {
    ...participation,
    endCampaignAt: toPhoneTime(app, new Date(joinedAt.getTime() + durationSeconds * 1000)),
  }
}
