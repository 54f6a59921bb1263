import type { EpisodeRestartPoint } from '../../models/episodes'
import type { PlaybackEpisode, PlaybackWork } from '../../models/works'
import type { WorkDetailRoute } from '../../navigation/routes'

type RestartPoints = ReadonlyMap<string, EpisodeRestartPoint>

/** Who has seen so much of an episode has only its end before them. */
const WATCHED_THROUGH = 0.9

/** False while the length isn't known. */
export function isWatchedThrough(seconds: number, videoLength: number): boolean {
  return videoLength > 0 && seconds / videoLength >= WATCHED_THROUGH
}

/** From which second an episode goes on: from its beginning once it was watched to the end. */
export function startSecond(restartPoint: number, videoLength: number): number {
  return isWatchedThrough(restartPoint, videoLength) ? 0 : restartPoint
}

export interface StartEpisode {
  readonly episode: PlaybackEpisode
  /** The one before it, which was watched to its end: it plays again while nothing that follows is out. */
  readonly finished?: PlaybackEpisode
}

/**
 * The episode with which a work opens: the wanted one, or the one that the viewer watched last. Where
 * that was watched to its end, the one after it.
 */
export function chooseStartEpisode(
  { id, seasons }: PlaybackWork,
  points: RestartPoints,
  route: WorkDetailRoute,
): StartEpisode {
  const episodes = seasons.flatMap((season) => season.episodes)
  const chosen =
    route.start === 'episode'
      ? (episodes.find((episode) => episode.id === route.episodeId) ?? episodes[0])
      : inSeason(
          seasons,
          route.start === 'work' ? undefined : route.seasonId,
          lastWatched(episodes, points),
        )
  if (!chosen) throw new Error(`No episodes found for work ${id}`)
  const seen = points.get(chosen.id)?.restartPoint ?? 0
  const following = episodes[episodes.indexOf(chosen) + 1]
  return following && isWatchedThrough(seen, chosen.videoLength)
    ? { episode: following, finished: chosen }
    : { episode: chosen }
}

/** The first one of those that were never watched, or at the same moment. */
function lastWatched(episodes: readonly PlaybackEpisode[], points: RestartPoints) {
  const watchedAt = ({ id }: PlaybackEpisode) =>
    points.get(id)?.lastViewingAt?.getTime() ?? -Infinity
  return episodes.toSorted((a, b) => watchedAt(b) - watchedAt(a) || 0)[0]
}

/** A making season belongs to its main season: a work of one number has nothing to choose from. */
function inSeason(
  seasons: PlaybackWork['seasons'],
  seasonId: string | undefined,
  candidate: PlaybackEpisode | undefined,
) {
  const season = seasons.find(({ id }) => id === seasonId)
  const hasChoice = new Set(seasons.map(({ number }) => number)).size > 1
  if (!season || !hasChoice || !candidate || season.episodes.includes(candidate)) return candidate
  return season.episodes[0] ?? candidate
}
