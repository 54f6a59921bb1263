import type { SeasonType } from '../../models/works'

interface Season<Episode> {
  readonly number: number
  readonly type: SeasonType
  readonly episodes: readonly Episode[]
}

interface Identified {
  readonly id: string
}

export function seasonOfEpisode<S extends Season<Identified>>(
  seasons: readonly S[],
  episodeId: string,
): S | undefined {
  return seasons.find(({ episodes }) => episodes.some(({ id }) => id === episodeId))
}

export const isLastOfSeason = (
  seasons: readonly Season<Identified>[],
  episodeId: string,
): boolean => seasonOfEpisode(seasons, episodeId)?.episodes.at(-1)?.id === episodeId

/**
 * With which episode a viewer goes on after the last one of a season: first behind the scenes of the
 * same season, then the next season that has any.
 */
export function firstEpisodeOfFollowingSeason<E extends Identified>(
  seasons: readonly Season<E>[],
  episodeId: string,
): E | undefined {
  const finished = seasonOfEpisode(seasons, episodeId)
  if (!finished) return undefined
  const filled = seasons.filter(({ episodes }) => episodes.length > 0)
  const making = filled.find(({ type, number }) => type === 'making' && number === finished.number)
  if (finished.type === 'main' && making) return making.episodes[0]
  const [following] = filled
    .filter(({ type, number }) => type === 'main' && number > finished.number)
    .toSorted((a, b) => a.number - b.number)
  return following?.episodes[0]
}

/** What follows an episode, also over the end of its season, as far as the phone knows. */
export function episodeAfter<E extends Identified>(
  seasons: readonly Season<E>[],
  episodeId: string,
): E | undefined {
  const episodes = seasonOfEpisode(seasons, episodeId)?.episodes ?? []
  const next = episodes[episodes.findIndex(({ id }) => id === episodeId) + 1]
  return next ?? firstEpisodeOfFollowingSeason(seasons, episodeId)
}

/** All that follows an episode, in its order. */
export function episodesAfter<E extends Identified>(
  seasons: readonly Season<E>[],
  episodeId: string,
): E[] {
  const next = episodeAfter(seasons, episodeId)
  return next ? [next, ...episodesAfter(seasons, next.id)] : []
}

/** In seconds; 0 where nobody knows. */
export function videoLengthOf(
  seasons: readonly Season<Identified & { readonly videoLength: number }>[],
  episodeId: string,
): number {
  const episodes = seasonOfEpisode(seasons, episodeId)?.episodes
  return episodes?.find(({ id }) => id === episodeId)?.videoLength ?? 0
}
