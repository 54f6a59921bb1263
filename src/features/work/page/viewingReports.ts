import { perApp, type App } from '../../../core/app'
import { currentUserIdAtom } from '../../../core/currentUser'
import { detach } from '../../../core/detach'
import { kept } from '../../../core/kept'
import { queue } from '../../../core/queue'
import { activeSubscriptionAtom } from '../../../core/subscriber'
import type { PlaybackWork } from '../../../models/works'
import type { MarketingEventName } from '../../../net/eventNames'
import { track } from '../../../net/track'
import { isLastOfSeason } from '../../watching/episodeOrder'
import { isWatchedThrough } from '../../watching/startEpisode'
import { judgementTime } from './judgementTime'
import { marketingParameters } from './marketingParameters'
import type { PageContext } from './pageContext'
import type { PlayingEpisode } from './playingEpisode'
import type { Positions } from './positions'
import { onViewingTick } from './viewingTick'

export interface ViewingReports {
  /** The loaded episode begins. What has to be known of it may come later: its reports wait for that. */
  started(details: Promise<PlayingEpisode>, outline: PlaybackWork): void
  finished(): void
}

interface Viewing {
  readonly details: Promise<PlayingEpisode>
  /** It is the last episode of its season. */
  readonly isLast: boolean
  readonly hasToldOfEnd: boolean
}

const inTurn = perApp(() => queue())
const hasReportedFinish = kept('hasLoggedFinishedFirstEpisode', 'flag')
const firstSeasonId = kept('first_season_viewed_id', 'text')
const secondSeasonId = kept('second_season_viewed_id', 'text')

/** Tells how far episodes are watched: once each for the start, the last tenth and the end. */
export function createViewingReports(context: PageContext, positions: Positions): ViewingReports {
  const { app, video, loadedAtom } = context
  let current: Viewing | undefined

  /** Once it is known which episode plays. */
  function whenKnown(report: (episode: PlayingEpisode, isLast: boolean) => void) {
    const viewing = current
    // A failure is told where the details are asked for.
    viewing?.details.then((episode) => report(episode, viewing.isLast)).catch(() => {})
  }

  function watched(event: MarketingEventName) {
    whenKnown((episode, isLast) => {
      reportViewing(app, event, episode, isLast)
      once(app, () => reportFirstFinishedEpisode(app, episode.seasonId))
    })
  }

  video.listen((event) => {
    if (event !== 'progress') return
    const { position, duration = 0 } = video.state()
    if (!current || current.hasToldOfEnd) return
    if (!isWatchedThrough(Math.floor(position), Math.floor(duration))) return
    current = { ...current, hasToldOfEnd: true }
    // From here on the next episode is offered to who comes back.
    positions.save()
    watched('watched90PercentOfEpisode')
  })
  onViewingTick(context, () => whenKnown((episode) => reportPremiumView(app, episode)))

  return {
    started(details, { seasons }) {
      const { id } = app.store.get(loadedAtom)!
      const isLast = isLastOfSeason(seasons, id)
      current = { details, isLast, hasToldOfEnd: false }
      whenKnown((episode) => {
        reportViewing(app, 'startViewing', episode, isLast)
        if (isLast) reportViewing(app, 'startViewingLastEpisode', episode)
        const method = viewingMethod(episode)
        track.selectContent(app, 'episodePlayerPlay', episode.id, { viewingMethod: method })
        once(app, () => reportSecondSeason(app, episode.seasonId))
      })
    },
    finished: () => watched('watched100PercentOfEpisode'),
  }
}

/** For what is told once: of two that come at the same moment the second sees what the first has noted. */
function once(app: App, report: () => Promise<void>) {
  detach(app, 'Reporting what is told once', inTurn(app)(report))
}

function reportViewing(
  app: App,
  event: MarketingEventName,
  episode: PlayingEpisode,
  isLast?: boolean,
) {
  track.marketing(app, event, {
    ...marketingParameters({ ...episode, isLastOfSeason: isLast }),
    viewingMethod: viewingMethod(episode),
  })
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
  const userId = app.store.get(currentUserIdAtom)
  const paid = app.store.get(activeSubscriptionAtom)?.paidSubscription
  if (userId === undefined || !paid || (isFree && judgementTime(app) >= onlyPaidSince)) return
  const { packageType, store: platform } = paid
  const plan = packageType === 'monthly' ? 'monthly' : 'weekly'
  track.event(app, 'episodeView', { userId, episodeId, plan, deviceOs: 'android', platform })
}
