import { ResponseEnsureUserParticipationResponseBody } from '../../src/models/api/freePromos'
import { freePromos as promos } from '../catalogue/collections'
import { answer, type Backend, type Domain } from '../domain'
import { inLanguage, seasonsById } from '../library'
import { isRunning, joinsOf } from '../rules/freePromos'
import { freePromoTopicId } from './home/tabs'

/** Promotions that run without end. A viewer joins by asking, and again once one is over. */
export const freePromos = ({ now }: Backend): Domain => ({
  rest: {
    'POST /v1/users/free-promo/eligibility': ({ viewer, language, media }) => {
      const account = viewer()
      const joined = joinsOf(account)
      const time = now()
      return answer(ResponseEnsureUserParticipationResponseBody, {
        freePromos: promos.map((promo) => {
          const { id, name, note, pattern, durationSeconds, seasonIds } = promo
          if (!isRunning(account, promo, time)) joined[id] = time.toISOString()
          const participatedAt = joined[id]!
          const stamps = { createdAt: participatedAt, updatedAt: participatedAt }
          return {
            ...stamps,
            durationSeconds,
            id,
            isReleased: true,
            name: inLanguage(name, language),
            note: inLanguage(note, language),
            seasons: seasonIds.map((seasonId, displayOrder) => {
              const season = seasonsById.get(seasonId)!
              return {
                ...stamps,
                displayOrder,
                id: `${id}-${seasonId}`,
                seasonId,
                thumbnailUrl: media(season.poster),
                workId: season.workId,
              }
            }),
            topic: { ...stamps, topicId: freePromoTopicId(id) },
            topicPattern: pattern,
            userParticipation: {
              ...stamps,
              durationSeconds,
              id: `${account.id}-${id}`,
              participatedAt,
              userId: account.id,
            },
          }
        }),
      })
    },
  },
})
