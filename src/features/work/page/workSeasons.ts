/*
 * Turns a work's flat list of seasons into one entry for each season number, in which the story
 * and what was filmed behind its scenes stand together. Episodes become list items on the way,
 * with the facts about the viewer passed along to each. The two functions at the end read such an
 * entry back: one finds the season id an episode belongs to, the other cuts out a short run of
 * episodes around the current one.
 */
import { BestRanking } from '../../../models/bestRanking'
import { bool, int, list, optional, record, text, type RecordOf } from '../../../models/record'
import { RecommendedSeasonLink, type DetailSeason } from '../../../models/works'
import { EpisodeListItem, episodeListItem, type ViewingFacts } from './episodeListItem'

/** A season with what was filmed behind its scenes. */
export const WorkDetailSeason = record('WorkDetailSeason', {
  mainSeasonId: text,
  makingSeasonId: optional(text),
  seasonName: text,
  number: int,
  thumbnailUrl: text,
  introImageUrl: text,
  ogpImageUrl: text,
  description: text,
  mainEpisodes: list(EpisodeListItem),
  makingEpisodes: optional(list(EpisodeListItem)),
  providerUrl: optional(text),
  providerDescription: optional(text),
  isFavorite: bool,
  recommendedSeasons: optional(list(RecommendedSeasonLink)),
  isClipEnabled: bool,
  creditInfo: optional(text),
  seasonFavoriteCount: int,
  segmentSeasonFreePromoId: optional(text),
  daysSincePublished: optional(int),
  bestRanking: optional(BestRanking),
})
export type WorkDetailSeason = RecordOf<typeof WorkDetailSeason>

/** One entry for each season number, in their order. */
export function workDetailSeasons(
  seasons: readonly DetailSeason[],
  facts: ViewingFacts,
): readonly WorkDetailSeason[] {
  // The set drops repeated numbers and the sort works on numbers, not text, so 10 comes after 2.
  // Seasons numbered 2, 1, 2 give two entries, first 1 and then 2.
  const numbers = [...new Set(seasons.map(({ number }) => number))].toSorted((a, b) => a - b)
  return numbers.map((number) => {
    const sameNumber = seasons.filter((season) => season.number === number)
    // Without a season of type 'main', the first one of this number leads the entry. There is at
    // least one, since the number was taken from these same seasons.
    const main = sameNumber.find(({ type }) => type === 'main') ?? sameNumber[0]!
    // A season that already leads the entry must not be its making too, or its episodes would be
    // listed twice.
    const making = sameNumber.find((season) => season.type === 'making' && season !== main)
    const itemsOf = (season: DetailSeason) =>
      season.episodes.map((episode) => episodeListItem(episode, season, facts))
    return {
      mainSeasonId: main.id,
      makingSeasonId: making?.id,
      seasonName: main.name,
      number,
      thumbnailUrl: main.landscapeThumbnailUrl,
      introImageUrl: main.introImageUrl,
      ogpImageUrl: main.ogpImageUrl,
      description: main.description,
      mainEpisodes: itemsOf(main),
      makingEpisodes: making && itemsOf(making),
      providerUrl: main.providerLinkUrl,
      providerDescription: main.providerDescription,
      isFavorite: main.isFavorite,
      recommendedSeasons: main.recommendedSeasons,
      isClipEnabled: main.isClipEnabled,
      creditInfo: main.creditInfo,
      seasonFavoriteCount: main.seasonFavoriteCount,
      segmentSeasonFreePromoId: main.segmentSeasonFreePromoId,
      daysSincePublished: main.daysSincePublished,
      bestRanking: main.bestRanking,
    }
  })
}

/** The season in whose list the episode stands: that of the story, or the one behind the scenes. */
export function seasonIdOfEpisode(season: WorkDetailSeason, episodeId: string | undefined): string {
  // Undefined without making episodes, which leads to the main season below, as does an episode
  // that is in neither list.
  const isMaking = season.makingEpisodes?.some(({ id }) => id === episodeId)
  return (isMaking && season.makingSeasonId) || season.mainSeasonId
}

const WINDOW = 5

/** The few episodes around the current one; behind the scenes comes after the story. */
export function episodesAround(
  { mainEpisodes, makingEpisodes = [] }: WorkDetailSeason,
  currentId: string | undefined,
): { main: readonly EpisodeListItem[]; making: readonly EpisodeListItem[] | undefined } {
  const all = [...mainEpisodes, ...makingEpisodes]
  const current = all.findIndex(({ id }) => id === currentId)
  // Starts one before the current episode, but early enough to fill the window at the end. Of 12
  // episodes, index 6 gives min(5, 7) = 5 and shows 5 to 9; index 11 gives min(10, 7) = 7 and
  // shows 7 to 11. An unknown episode (-1) and a list shorter than the window both end at 0.
  const start = Math.max(0, Math.min(current - 1, all.length - WINDOW))
  const shown = all.slice(start, start + WINDOW)
  // Compares the objects themselves, not their ids; the slice keeps the same objects, so each item
  // finds its way back to its list.
  const making = shown.filter((item) => makingEpisodes.includes(item))
  return {
    main: shown.filter((item) => !making.includes(item)),
    making: making.length > 0 ? making : undefined,
  }
}
