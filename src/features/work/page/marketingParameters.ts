interface Episode {
  readonly workName: string
  readonly workId: string
  readonly seasonName: string
  readonly seasonId: string
  readonly number: number
  readonly id: string
  readonly isLastOfSeason?: boolean
}

/** What marketing is told of an episode that is watched or opened. */
export function marketingParameters(episode: Episode) {
  const { workName, workId, seasonName, seasonId, number, id, isLastOfSeason } = episode
  return {
    workName,
    workId,
    seasonName,
    seasonId,
    episodeNumber: number,
    episodeId: id,
    lastEpisodeFlag: isLastOfSeason?.toString(),
  }
}
