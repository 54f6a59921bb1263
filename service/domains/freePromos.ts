/*
 * Answers the calls about free promotions, and takes part for the viewer in each of them, the GET
 * calls included. What takePart returns decides the answer: without a participation the promotion
 * is left out of the list, and a question about it alone gets nothing. The full description nests
 * the same part that the duration call returns by itself, so both tell the same times.
 */
import { inLanguage, seasonsById } from '../catalogue/catalogue'
import { freePromos as promos } from '../catalogue/collections'
import type { FreePromo } from '../catalogue/types'
import type { Backend, Call, Domain } from '../domain'
import { notFound } from '../refusal'
import { type Participation, takePart } from '../rules/freePromos'
import { freePromoTopicId } from './home/tabs'

/** Promotions run without end; each viewer joins by asking and has a time of their own. */
export const freePromos = (backend: Backend): Domain => {
  /** Nothing for a promotion that is over for the viewer. */
  function find(call: Call) {
    // An unknown id is refused, whereas a promotion that is over gives undefined, which the
    // callers pass on as their answer.
    const promo = promos.find(({ id }) => id === call.param('id'))
    if (!promo) throw notFound('free promotion')
    const participation = takePart(backend, call.viewer(), promo)
    return participation && { promo, participation }
  }

  return {
    rest: {
      'POST /v1/users/free-promo/eligibility': (call) => ({
        freePromos: promos.flatMap((promo) => {
          // Listing asks for every promotion at once, so it can start the viewer's time in several
          // of them together.
          const participation = takePart(backend, call.viewer(), promo)
          return participation ? describe(promo, participation, call) : []
        }),
      }),

      'GET /v1/users/free-promo/:id'(call) {
        const found = find(call)
        return found && describe(found.promo, found.participation, call)
      },

      'GET /v1/users/free-promo/:id/duration'(call) {
        const found = find(call)
        return found && describePart(found.promo, found.participation, call)
      },
    },
  }
}

/**
 * All stamps are the moment the viewer joined, so two viewers can get different ones for the same
 * promotion. Each of its seasons must be in the catalogue, or reading workId throws.
 */
function describe(promo: FreePromo, participation: Participation, call: Call) {
  const { id, name, note, pattern, seasonIds } = promo
  const { joinedAt, durationSeconds } = participation
  const stamps = { createdAt: joinedAt, updatedAt: joinedAt }
  return {
    ...stamps,
    durationSeconds,
    id,
    isReleased: true,
    name: inLanguage(name, call.language),
    note: inLanguage(note, call.language),
    seasons: seasonIds.map((seasonId, displayOrder) => ({
      ...stamps,
      displayOrder,
      id: `${id}-${seasonId}`,
      seasonId,
      thumbnailUrl: call.media(`promos/${seasonId}.webp`),
      workId: seasonsById.get(seasonId)!.workId,
    })),
    topic: { ...stamps, topicId: freePromoTopicId(id) },
    topicPattern: pattern,
    userParticipation: describePart(promo, participation, call),
  }
}

function describePart(
  { id }: FreePromo,
  { joinedAt, durationSeconds }: Participation,
  { viewer }: Call,
) {
  // The id is built from viewer and promotion alone, so a later participation has the same id and
  // differs only in its times and duration.
  const { id: userId } = viewer()
  return {
    createdAt: joinedAt,
    durationSeconds,
    id: `${userId}-${id}`,
    participatedAt: joinedAt,
    updatedAt: joinedAt,
    userId,
  }
}
