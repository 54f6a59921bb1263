/*
 * Turns the fixed tabs and topics into answers for the client. A client first asks for the tabs,
 * then for the topics of one tab, and then fills a topic by its id through a list-up call or a
 * GraphQL query. The later calls find the topic through one map over all tabs, without being told
 * the tab. Ranked topics are worked out at each request from the current time, while the others
 * follow the ids written in the topic.
 */
import { banners } from '../../catalogue/banners'
import { clipOf, inLanguage, seasonsById, worksById } from '../../catalogue/catalogue'
import type { Season } from '../../catalogue/types'
import type { Backend, Call, Domain } from '../../domain'
import { notFound } from '../../refusal'
import { rankingOf } from '../../rules/rankings'
import { listPatterns, tabs, type Topic } from './tabs'

/**
 * For an id that occurs twice the last topic wins. The two variants of "turning-tables" share an
 * id, which works because they hold the same seasons and differ only in how they are drawn.
 */
const topics = new Map(tabs.flatMap((tab) => tab.topics.map((topic) => [topic.id, topic])))
const updatedAt = '2026-10-01T00:00:00Z'

/** The tabs of the home, and what the topics on them show. */
export const home = ({ now }: Backend): Domain => ({
  rest: {
    'GET /v1/tabs': ({ language, query }) => {
      // A client that does not send the parameter gets only tabs of type "topics". The order is
      // counted after filtering, so it has no gaps: the romance tab is 2 with the ranking tab
      // before it and 1 without.
      const supported = query('supportedTabTypes')?.split(',') ?? ['topics']
      return {
        tabs: tabs
          .filter(({ type }) => supported.includes(type))
          .map(({ id, name, type }, displayOrder) => ({
            displayOrder,
            id,
            name: inLanguage(name, language),
            tabType: type,
          })),
      }
    },

    'GET /v1/tabs/:id/topics'({ param, query, language, media }) {
      const tab = tabs.find(({ id }) => id === param('id'))
      if (!tab) throw notFound('tab')
      // Anything but "B", a missing value included, counts as "A". Topics without a variant of
      // their own pass the filter for either group.
      const variant: Topic['variant'] = query('variant') === 'B' ? 'B' : 'A'
      return {
        topics: tab.topics
          .filter((topic) => (topic.variant ?? variant) === variant)
          .map(({ id, title, type, content, background, showsRanking }, displayOrder) => ({
            backgroundImageUrl: background && media(background),
            displayOrder,
            id,
            isShowBackgroundImage: background !== undefined,
            isShowRanking: showsRanking ?? false,
            isShowTopicName: title !== undefined,
            listPatternID: listPatterns[content],
            name: title && inLanguage(title, language),
            type,
            updatedAt,
            variant,
          })),
      }
    },

    'GET /v1/topics/:topicId/banners/list-up': (call) => {
      const topic = topicOf(call)
      // Only the fields that fit the kind of target get a value. A relative address is resolved
      // against that of the request, while an absolute one stays as it is.
      return {
        topicBanners: banners.map(({ id, image, target }, displayOrder) => ({
          displayOrder,
          id,
          imageUrl: call.media(image),
          inputCategory: { news: 1, url: 2, season: 3 }[target.kind],
          newsID: target.kind === 'news' ? target.newsId : undefined,
          seasonID: target.kind === 'season' ? target.seasonId : undefined,
          topicID: topic.id,
          updatedAt,
          url: target.kind === 'url' ? new URL(target.url, call.request.url).href : undefined,
          workID: target.kind === 'season' ? target.workId : undefined,
        })),
      }
    },

    'GET /v1/topics/:topicId/images/list-up': (call) => {
      // Image ids count from one, so the topic "images" gives "images-1" and "images-2". A topic
      // without images answers with an empty list.
      const topic = topicOf(call)
      return {
        topicImages: (topic.images ?? []).map(({ image, url }, index) => ({
          id: `${topic.id}-${index + 1}`,
          imageUrl: call.media(image),
          topicID: topic.id,
          updatedAt,
          url,
        })),
      }
    },

    'GET /v1/topics/:topicId/videos/list-up': (call) => {
      const topic = topicOf(call)
      const { language, media } = call
      return {
        topicVideos: seasonsOf(topic, now()).map((season) => {
          // Picture and preview both come from the first episode, so a season shown in a video
          // topic needs at least one.
          const clip = clipOf(season.episodes[0]!)
          return {
            id: `${topic.id}-${season.id}`,
            seasonEpisodeCount: season.episodes.length,
            seasonEpisodeFreeCount: season.episodes.filter(({ offers }) => offers.A.isFree).length,
            seasonID: season.id,
            seasonName: inLanguage(season.name, language),
            thumbnailUrl: media(clip.loadingImage),
            topicID: topic.id,
            videoUrl: media(clip.preview),
            workID: season.workId,
            workName: inLanguage(worksById.get(season.workId)!.name, language),
          }
        }),
      }
    },
  },

  schema: /* GraphQL */ `
    input TopicSeasonsInput {
      topicId: ID!
    }
    input TopicWorksInput {
      topicId: ID!
    }
    extend type Query {
      topicSeasons(input: TopicSeasonsInput!): [Season!]!
      topicWorks(input: TopicWorksInput!): [Work!]!
    }
  `,
  resolvers: {
    Query: {
      topicSeasons: (_: unknown, { input }: { input: { topicId: string } }) =>
        seasonsOf(find(input.topicId), now()),
      // Seasons of one work lead to the same object, so the set drops repeats and keeps the first
      // place: works a, b, a become a, b. A ranked topic is cut to its count before this, and can
      // therefore show fewer works than that count.
      topicWorks: (_: unknown, { input }: { input: { topicId: string } }) => [
        ...new Set(
          seasonsOf(find(input.topicId), now()).map(({ workId }) => worksById.get(workId)!),
        ),
      ],
    },
  },
})

const topicOf = ({ param }: Call) => find(param('topicId'))

/**
 * Refuses unknown ids, so every caller can rely on having a topic.
 */
function find(id: string): Topic {
  const topic = topics.get(id)
  if (!topic) throw notFound('topic')
  return topic
}

/**
 * A ranking takes precedence over listed ids, and a topic with neither gives an empty list. Listed
 * ids that the catalogue lacks are left out without an error.
 */
function seasonsOf({ seasonIds = [], ranked }: Topic, now: Date): Season[] {
  if (!ranked) return seasonIds.flatMap((id) => seasonsById.get(id) ?? [])
  const { genre, period, count } = ranked
  // The count is an upper limit: a shorter ranking gives fewer seasons.
  return rankingOf(genre, period, now)
    .slice(0, count)
    .map(({ season }) => season)
}
