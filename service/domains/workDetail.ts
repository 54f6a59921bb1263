/*
 * Answers for a single work, over REST with the basic data of its seasons and episodes, and over
 * GraphQL with everything a viewer sees of it. The GraphQL path starts at detailOf, which fixes
 * the viewer and the time once and hands them down. For each season it merges what seasonOf says
 * for everybody with tickets, favourites and the episodes from episodeOf. BestRanking is declared
 * in the works domain, whose resolvers also shape the rankings returned here, so both domains must
 * share one schema.
 */
import {
  clipOf,
  inLanguage,
  mainSeason,
  recommendedSeasons,
  worksById,
} from '../catalogue/catalogue'
import type { Episode, PricingGroup, Season, Work } from '../catalogue/types'
import type { Account } from '../data/tables'
import type { Backend, Caller, Domain } from '../domain'
import { sharedPicture } from '../media'
import { ownsEpisode } from '../purchasedEpisodes'
import { notFound, Refusal } from '../refusal'
import { promotionOf } from '../rules/freePromos'
import { bestRankingOf } from '../rules/rankings'
import { daysSinceRelease } from '../rules/release'
import { adTicketsLeft, openingOf, waitTicketOf } from '../rules/tickets'
import { favouriteOf } from './favourites'
import { viewingsOf } from './viewingHistory'

/** One work with all its seasons and episodes: what the player needs, and what its page shows. */
export const workDetail = (backend: Backend): Domain => ({
  rest: {
    'GET /v2/works/:id'({ param, language }) {
      // An unknown id throws inside find, so both routes can use the result without checking it.
      const { id, isKorea19, name } = find(param('id'))
      return { id, isKorea19, name: inLanguage(name, language) }
    },

    'GET /v2/works/:id/seasons': ({ param, language, media }) => ({
      seasons: find(param('id')).seasons.map((season) => ({
        episodes: season.episodes.map((episode) => ({
          id: episode.id,
          isPortraitVideo: clipOf(episode).isPortrait,
          loadingImageUrl: media(clipOf(episode).loadingImage),
          videoLength: episode.videoLength,
        })),
        id: season.id,
        name: inLanguage(season.name, language),
        number: season.number,
        thumbnailUrl: media(season.poster),
        type: season.type,
        workId: season.workId,
      })),
    }),
  },

  schema: /* GraphQL */ `
    enum BillingVariant {
      A
      B
    }
    type CommercialTicket {
      maxCount: Int!
      availableCounts: Int!
    }
    type WaitTicket {
      availableCounts: Int!
      recoverySeconds: Int!
    }
    type RecommendedSeason {
      id: ID!
      workId: ID!
      thumbnailUrl: String!
    }
    type Creator {
      id: ID!
      name: String!
      role: String!
      iconImageUrl: String!
    }
    type EpisodeDetail {
      id: ID!
      name: String
      number: Int!
      thumbnailUrl: String!
      loadingImageUrl: String!
      isFree: Boolean!
      isWaitFree: Boolean!
      isCommercialFree: Boolean!
      isPurchased: Boolean!
      seasonWaitFreeTicketExpiresAt: String
      commercialFreeTicketExpiresAt: String
      seasonCommercialExpiresAt: String
      isPortraitVideo: Boolean!
      videoLength: Int!
      lastViewingAt: String
      restartPoint: Int!
      price: Int!
      digestVideoUrl: String!
    }
    type SeasonDetail {
      id: ID!
      workId: ID!
      number: Int!
      name: String!
      daysSincePublished: Int
      bestRanking: BestRanking
      ticket: WaitTicket!
      landscapeThumbnailUrl: String!
      description: String!
      introImageUrl: String!
      ogpImageUrl: String!
      isClipEnabled: Boolean!
      isPortraitVideo: Boolean!
      providerLinkUrl: String
      providerDescription: String
      isFavorite: Boolean!
      creditInfo: String
      seasonFavoriteCount: Int!
      segmentSeasonFreePromoId: String
      recommendedSeasons: [RecommendedSeason!]
      creators: [Creator!]!
      type: String!
      episodes: [EpisodeDetail!]!
      seasonCommercialTicket: CommercialTicket!
    }
    type WorkDetail {
      id: ID!
      name: String!
      isKorea19: Boolean!
      segmentSeasonFreePromoId: String
      isCaptionDefault: Boolean!
      commercialTicket: CommercialTicket!
      seasons(includeMaking: Boolean = false): [SeasonDetail!]!
    }
    extend type Query {
      work(id: ID!, variant: BillingVariant = A): WorkDetail!
    }
  `,
  resolvers: {
    Query: {
      work(_: unknown, { id, variant }: { id: string; variant: PricingGroup | null }, caller) {
        const work = worksById.get(id)
        if (!work) throw notFound('work')
        return detailOf(backend, work, variant ?? 'A', caller)
      },
    },
  },
})

/**
 * Serves the REST routes alone; the GraphQL query looks the work up by itself and refuses in its
 * own way. The status and code given here belong to the REST answer.
 */
function find(id: string): Work {
  const work = worksById.get(id)
  if (!work) throw new Refusal(404, 'WORK_NOT_FOUND', 'There is no such work.')
  return work
}

function detailOf(backend: Backend, work: Work, group: PricingGroup, caller: Caller) {
  const viewer = caller.viewer()
  const { language } = caller
  // Read once, so that tickets, openings and rankings of one answer are all reckoned from the same
  // moment, even for seasons that are resolved later.
  const now = backend.now()
  // The work has no promotion or ad tickets of its own: the fields at its top level repeat those
  // of its main season.
  const main = mainSeason(work)
  // The season sets the daily maximum, while what is left depends on the viewer and the time. Used
  // for the main season at the top and again for each listed season.
  const commercialTicketOf = (season: Season) => ({
    maxCount: season.adsPerDay,
    availableCounts: adTicketsLeft(viewer, season, now),
  })
  return {
    id: work.id,
    name: inLanguage(work.name, language),
    isKorea19: work.isKorea19,
    segmentSeasonFreePromoId: promotionOf(main)?.id,
    isCaptionDefault: work.isCaptionDefault,
    commercialTicket: commercialTicketOf(main),
    // A function instead of a list, because GraphQL calls it with the arguments of the field. The
    // seasons are thus built only when a query asks for them. Without includeMaking, seasons of
    // any type but MAIN are left out. Keep the spread of favouriteOf: no other line here supplies
    // isFavorite and seasonFavoriteCount, which the schema demands.
    seasons: ({ includeMaking }: { includeMaking: boolean }) =>
      work.seasons
        .filter(({ type }) => includeMaking || type === 'MAIN')
        .map((season) => ({
          ...seasonOf(work, season, now, caller),
          daysSincePublished: daysSinceRelease(backend, season),
          ticket: waitTicketOf(viewer, season, now),
          ...favouriteOf(viewer, season),
          episodes: season.episodes.map((episode) =>
            episodeOf(episode, viewer, group, now, caller),
          ),
          seasonCommercialTicket: commercialTicketOf(season),
        })),
  }
}

/** What is the same for every viewer. */
function seasonOf(work: Work, season: Season, now: Date, { language, media }: Caller) {
  // The texts still depend on the caller's language, and the ranking on the time. Whether the
  // season is in portrait is read from its first episode, so a season must have at least one. A
  // work without a provider leaves both provider fields undefined, which GraphQL answers as null.
  // Creators and recommendations belong to the work and are therefore the same in each of its
  // seasons.
  const { id, workId, number, type, name, poster, description, diagram, credits } = season
  return {
    id,
    workId,
    number,
    type,
    name: inLanguage(name, language),
    bestRanking: bestRankingOf(id, now),
    landscapeThumbnailUrl: media(poster),
    description: inLanguage(description, language),
    introImageUrl: media(diagram),
    ogpImageUrl: media(sharedPicture(id)),
    isClipEnabled: true,
    isPortraitVideo: clipOf(season.episodes[0]!).isPortrait,
    providerLinkUrl: work.provider?.url,
    providerDescription: work.provider && inLanguage(work.provider.description, language),
    creditInfo: inLanguage(credits, language),
    segmentSeasonFreePromoId: promotionOf(season)?.id,
    recommendedSeasons: recommendedSeasons(work).map((other) => ({
      id: other.id,
      workId: other.workId,
      thumbnailUrl: media(other.poster),
    })),
    creators: work.people.map((person) => ({
      id: person.id,
      name: inLanguage(person.name, language),
      role: inLanguage(person.role, language),
      iconImageUrl: media(person.portrait),
    })),
  }
}

/**
 * Joins three sources: the catalogue's episode, its offer for the pricing group, and what this
 * viewer has opened, bought and watched.
 */
function episodeOf(
  episode: Episode,
  viewer: Account,
  group: PricingGroup,
  now: Date,
  { language, media }: Caller,
) {
  const { id, name, number, thumbnail, videoLength, offers } = episode
  const clip = clipOf(episode)
  // An opening has a single origin, so the expiry for waiting and the one for ads are never both
  // set. An episode opened by an ad fills the two ad fields with the same end and leaves
  // seasonWaitFreeTicketExpiresAt empty.
  const opening = openingOf(viewer, id, now)
  const adEnd = opening?.by === 'ad' ? opening.until : undefined
  // Undefined for an episode this viewer has not watched. Then lastViewingAt becomes null, while
  // restartPoint falls back to 0, since the schema allows no null there.
  const viewing = viewingsOf(viewer)[id]
  // isFree, isWaitFree, isCommercialFree and price are not named below: they have to come with the
  // offer. It is spread first, so the fields that follow win over any of the same name.
  return {
    ...offers[group],
    id,
    name: inLanguage(name, language),
    number,
    thumbnailUrl: media(thumbnail),
    loadingImageUrl: media(clip.loadingImage),
    isPurchased: ownsEpisode(viewer, id),
    seasonWaitFreeTicketExpiresAt: opening?.by === 'wait' ? opening.until : undefined,
    commercialFreeTicketExpiresAt: adEnd,
    seasonCommercialExpiresAt: adEnd,
    isPortraitVideo: clip.isPortrait,
    videoLength,
    lastViewingAt: viewing?.lastViewingAt,
    restartPoint: viewing?.restartPoint ?? 0,
    digestVideoUrl: media(clip.hls),
  }
}
