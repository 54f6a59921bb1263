import type { App } from '../../../core/app'
import { currentUserAtom } from '../../../core/currentUser'
import { kept } from '../../../core/kept'
import { judgementTime } from './judgementTime'
import { activeSubscriptionAtom } from '../../../core/subscriber'
import type { PlaybackWork } from '../../../models/works'
import type { MarketingEventName } from '../../../net/eventNames'
import { track } from '../../../net/track'
import { seasonOfEpisode } from '../../watching/episodeOrder'
import type { PlayingEpisode } from './playingEpisode'
import type { Positions } from './positions'
import { isWatchedThrough } from '../../watching/startEpisode'
import type { PageContext } from './pageContext'

export interface ViewingReports {
  started(episode: PlayingEpisode, work: PlaybackWork): void
  finished(): void
}

const TICK_MS = 5_000

const hasReportedFinish = kept('hasLoggedFinishedFirstEpisode', 'flag')
const firstSeasonId = kept('first_season_viewed_id', 'text')
const secondSeasonId = kept('second_season_viewed_id', 'text')

/** Tells how far episodes are watched: once each for the start, the last tenth and the end. */
export function createViewingReports(
  { app, life, video, loadedAtom }: PageContext,
  positions: Positions,
): ViewingReports {
  const { store, clock } = app
  let current: { episode: PlayingEpisode; isLast: boolean } | undefined
  let hasToldOfEnd = false

  function tell(event: MarketingEventName) {
    // What is known of the last episode may still be there when the next one plays.
    if (!current || store.get(loadedAtom)?.id !== current.episode.id) return
    const { episode, isLast } = current
    track.marketing(app, event, {
      ...marketingParameters(episode),
      lastEpisodeFlag: String(isLast),
      viewingMethod: viewingMethod(episode),
    })
  }

  function watched(event: MarketingEventName) {
    tell(event)
    if (current) void reportFirstFinishedEpisode(app, current.episode.seasonId)
  }

  video.listen((event) => {
    if (event !== 'progress') return
    const { position, duration = 0 } = video.state()
    if (hasToldOfEnd || !current || !isWatchedThrough(Math.floor(position), Math.floor(duration)))
      return
    hasToldOfEnd = true
    // From here on the next episode is offered to who comes back.
    positions.save()
    watched('watched90PercentOfEpisode')
  })

  let stopTicking = () => {}
  function tick() {
    if (current && video.state().isPlaying) reportPremiumView(app, current.episode)
    stopTicking = clock.after(TICK_MS, tick)
  }
  tick()
  life.signal.addEventListener('abort', () => stopTicking())

  return {
    started(episode, work) {
      const episodes = seasonOfEpisode(work.seasons, episode.id)?.episodes
      current = { episode, isLast: episodes?.at(-1)?.id === episode.id }
      hasToldOfEnd = false
      tell('startViewing')
      if (current.isLast) tell('startViewingLastEpisode')
      const { id, seasonId } = episode
      track.selectContent(app, 'episodePlayerPlay', id, { viewingMethod: viewingMethod(episode) })
      void reportSecondSeason(app, seasonId)
    },
    finished: () => watched('watched100PercentOfEpisode'),
  }
}

export function marketingParameters(episode: PlayingEpisode) {
  const { workName, workId, seasonName, seasonId, number: episodeNumber, id: episodeId } = episode
  return { workName, workId, seasonName, seasonId, episodeNumber, episodeId }
}

function viewingMethod({ playabilityReason }: PlayingEpisode) {
  return playabilityReason === 'subscribed' ? undefined : playabilityReason
}

async function reportFirstFinishedEpisode(app: App, seasonId: string) {
  if (await hasReportedFinish.read(app)) return
  track.analytics(app, 'finishedFirstEpisode', { seasonId })
  await hasReportedFinish.write(app, true)
}

/** The first time that somebody watches another season than the one they began with. */
async function reportSecondSeason(app: App, seasonId: string) {
  const previousSeasonId = await firstSeasonId.read(app)
  if (previousSeasonId === undefined) return firstSeasonId.write(app, seasonId)
  if (previousSeasonId === seasonId || (await secondSeasonId.read(app))) return
  track.analytics(app, 'viewSecondSeason', { seasonId, previousSeasonId })
  await secondSeasonId.write(app, seasonId)
}

/** From then on, by the phone's own time, only what a subscription opens counts as watched by it. */
const onlyPaidSince = new Date('2026-10-31T15:00:00')

function reportPremiumView(app: App, { id: episodeId, isFree }: PlayingEpisode) {
  const userId = app.store.get(currentUserAtom)?.id
  const paid = app.store.get(activeSubscriptionAtom)?.paidSubscription
  if (userId === undefined || !paid || (isFree && judgementTime(app) >= onlyPaidSince)) return
  const { packageType, store: platform } = paid
  const plan = packageType === 'monthly' ? 'monthly' : 'weekly'
  track.event(app, 'episodeView', { userId, episodeId, plan, deviceOs: 'android', platform })
}
