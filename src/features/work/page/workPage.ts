import { atom, type Atom } from 'jotai'

import { addAppEvent } from '../../../core/appEvents'
import { sleep } from '../../../core/clock'
import { detach } from '../../../core/detach'
import { isOutcomeOpen } from '../../../core/lostAnswer'
import { requests, type Requests } from '../../../core/requests'
import { perPage, type PageLife } from '../../../navigation/perPage'
import {
  workDetailRoute,
  type WorkDetailArguments,
  type WorkDetailRoute,
} from '../../../navigation/routes'
import { EpisodeV2RemoteDataSource } from '../../../net/sources/episode'
import { track } from '../../../net/track'
import type { VideoPlayer } from '../../../platform/video'
import {
  maximumHeights,
  videoQualityAtom,
  videoQualityOverrideAtom,
} from '../../video/videoQuality'
import { switchOffAutoPurchase } from '../../watching/autoPurchaseSetting'
import { isLastOfSeason, seasonOfEpisode } from '../../watching/episodeOrder'
import { restInBackground, restWhilePaying } from './background'
import { createCaptions, type Captions } from './captions'
import { createControlPanel, type ControlPanel } from './controlsVisibility'
import { createGate, type EarlyChoice, type Gate } from './gate'
import { publishNowPlaying } from './nowPlaying'
import type { PageContext } from './pageContext'
import { createPlayback, type Playback } from './playback'
import { asleep } from './playbackState'
import { playingEpisode, type PlayingEpisode } from './playingEpisode'
import { createPositions, type Positions } from './positions'
import type { PreparedEpisode } from './preparedEpisode'
import { reportPlaybackError } from './reportPlaybackError'
import { requestReviewIfDue } from './reviewRequest'
import { createTransport, type Transport } from './transport'
import { createViewingReports } from './viewingReports'
import { createWorkDetails, type WorkDetails } from './workDetails'

/**
 * All that belongs to one open work, in parts that each look after one thing. A part reads the others'
 * atoms and calls their functions; what happens when an episode begins or ends stands together below.
 *
 *     const { playback, details } = usePageState(workPage)
 *     <EpisodeRow onTap={() => playback.choose(episode.id)} />
 *
 * Hand it on to the page's sheets and dialogs.
 */
export interface WorkPage {
  readonly route: WorkDetailRoute
  readonly life: PageLife
  /** Shown by `<VideoSurface>`: the same picture moves from one place to another. */
  readonly video: VideoPlayer
  /** Of the episode that the page is about, also while it is locked; undefined until it is chosen. */
  readonly currentIdAtom: Atom<string | undefined>
  /** What is known of that episode, a little after it was chosen. */
  readonly episodeAtom: Atom<PlayingEpisode | null>
  /** Which episode plays: begin, choose, next, lost connections. */
  readonly playback: Playback
  /** Whether an episode may start: the viewer's age, the order of the episodes. */
  readonly gate: Gate
  /** Where the viewer is in each episode. */
  readonly positions: Positions
  /** The seasons and their episodes as the page lists them. */
  readonly details: WorkDetails
  readonly captions: Captions
  /** Whether the controls are shown. */
  readonly panel: ControlPanel
  /** Seek, step, scrub and speed. */
  readonly transport: Transport
  /** Episodes that were chosen before their turn: the page tells which one comes first. */
  readonly earlyChoices: Requests<EarlyChoice>
}

/** A closed page still slides out of sight. */
const SLIDE_MS = 500
const ASK_AGAIN_MS = 5_000

export const workPage = perPage((app, args: WorkDetailArguments, life): WorkPage => {
  const { store, clock } = app
  const route = workDetailRoute(args)
  const video = app.platform.video.createPlayer()
  const stateAtom = atom(asleep(clock.now()))
  const currentIdAtom = atom((get) => get(stateAtom).episodeId)
  const loadedAtom = atom((get) => get(stateAtom).player?.facts ?? null)
  const knownAtom = atom<PlayingEpisode | null>(null)
  const episodeAtom = atom((get) => {
    const known = get(knownAtom)
    return known?.id === get(currentIdAtom) ? known : null
  })
  const isPlaceKnownAtom = atom((get) => get(stateAtom).isPlaceKnown)
  const context: PageContext = { app, life, video, currentIdAtom, loadedAtom, isPlaceKnownAtom }

  const earlyChoices = requests<EarlyChoice>()
  const positions = createPositions(context)
  const details = createWorkDetails(context, route, positions, (points) =>
    detach(app, 'Finding where the viewer is', playback.learnPlaces(points)),
  )
  const gate = createGate(context, details, earlyChoices)
  const captions = createCaptions(context)
  const panel = createControlPanel(context)
  const reports = createViewingReports(context, positions)

  const playback = createPlayback({ ...context, stateAtom }, route, gate, positions, {
    opened: ({ episode }) => captions.propose(episode.id),
    picked(episodeId) {
      const season = seasonOfEpisode(store.get(details.work.atom).data?.seasons ?? [], episodeId)
      const number = season?.episodes.find(({ id }) => id === episodeId)?.number
      const isMaking = season?.type === 'making'
      const list = isMaking ? 'workDetailMakingEpisodes' : 'workDetailMainStoryEpisodes'
      track.selectItem(app, list, episodeId, `${number}`)
    },
    loaded(prepared, isContinued) {
      const { episodeId } = prepared
      detach(app, 'Bringing captions', captions.begin(episodeId))
      // The connection may have been lost when the page was opened.
      void details.work.ensure(app)
      if (isContinued) return
      // What an episode costs may have changed with the one before.
      if (store.get(knownAtom) && store.get(details.work.atom).data) void details.work.refresh(app)
      const learnt = learnAbout(prepared)
      reports.started(learnt, outline())
      detach(app, 'Reading about an episode', async () => {
        const { isFree, seasonId } = await learnt
        if (isFree) await switchOffAutoPurchase(app, seasonId)
      })
    },
    locked(prepared) {
      track.discardTrace(app, 'playFirstEpisodeOnWorkDetail')
      details.episodePromotion.forget()
      detach(app, 'Reading about a locked episode', learnAbout(prepared))
    },
    finished() {
      const { id } = store.get(loadedAtom)!
      if (isLastOfSeason(outline().seasons, id)) addAppEvent(app, 'seasonCompleted')
      reports.finished()
    },
    endReached() {
      panel.show()
      panel.hold()
      const seasonId = store.get(details.currentAtom)?.mainSeasonId
      if (seasonId) detach(app, 'Asking for a review', requestReviewIfDue(app, seasonId))
    },
  })
  const outline = () => store.get(playback.startAtom)!.outline

  /** Whatever is told of an episode waits for this: it is asked for until it comes. */
  async function learnAbout(prepared: PreparedEpisode): Promise<PlayingEpisode> {
    const { episodeId } = prepared
    try {
      const detail = await EpisodeV2RemoteDataSource.getMaster(app, { episodeId })
      const episode = playingEpisode(detail, prepared.playback)
      if (store.get(currentIdAtom) === episodeId) store.set(knownAtom, episode)
      return episode
    } catch (error) {
      if (!isOutcomeOpen(error) || life.signal.aborted) throw error
      await sleep(clock, ASK_AGAIN_MS)
      return learnAbout(prepared)
    }
  }

  restInBackground(context, playback)
  restWhilePaying(context, playback)
  publishNowPlaying(context, episodeAtom)
  track.startTrace(app, 'playFirstEpisodeOnWorkDetail')
  void details.work.load(app)

  const quality = () => {
    const pinned = app.environment.debugToolsEnabled && store.get(videoQualityOverrideAtom)
    return pinned || store.get(videoQualityAtom)
  }
  const setQuality = () => video.setMaximumHeight(maximumHeights[quality()], quality() === 'high')
  life.atEnd(
    store.sub(videoQualityAtom, setQuality),
    // The viewer has just joined a promotion that opens what was locked.
    store.sub(details.episodePromotion.endAtom, () => {
      const isLocked = store.get(playback.atom).kind === 'locked'
      if (isLocked && store.get(details.episodePromotion.endAtom)) void playback.reload()
    }),
  )
  setQuality()

  video.listen((event) => {
    if (event === 'playing') {
      track.stopTrace(app, 'playFirstEpisodeOnWorkDetail')
      panel.release()
    }
    if (event === 'soundRefused') {
      panel.show()
      panel.hold()
    }
    const { error } = video.state()
    if (event !== 'error' || !error) return
    track.discardTrace(app, 'playFirstEpisodeOnWorkDetail')
    reportPlaybackError(app, error, errorContext())
  })

  function errorContext() {
    const { position, duration } = video.state()
    const { workId, seasonId, number, videoUrl } = store.get(episodeAtom) ?? {}
    return {
      workId: workId ?? route.workId,
      seasonId,
      episodeId: store.get(currentIdAtom),
      episodeNumber: number,
      quality: quality(),
      position,
      duration,
      masterUrl: videoUrl,
      dataSourceUrl: videoUrl,
    }
  }

  life.atEnd(() => {
    const { workId, seasonId, id: episodeId } = store.get(episodeAtom) ?? {}
    if (episodeId) track.marketing(app, 'backToHomeFromWorkDetail', { workId, seasonId, episodeId })
    video.pause()
    clock.after(SLIDE_MS, () => video.dispose())
  })

  return {
    route,
    life,
    video,
    currentIdAtom,
    episodeAtom,
    playback,
    gate,
    positions,
    details,
    captions,
    panel,
    transport: createTransport(context, panel, positions),
    earlyChoices,
  }
})
