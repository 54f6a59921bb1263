import { atom, type Atom } from 'jotai'

import type { App } from '../../../core/app'
import { AppError } from '../../../core/appError'
import { textsOf } from '../../../i18n/locale'
import { EpisodeV2RemoteDataSource } from '../../../net/sources/episode'
import { showToast } from '../../../ui/layers/toasts'
import { isConnectionLost } from '../../../core/lostAnswer'
import type { WorkPage } from '../page/workPage'
import type { LockedEpisode } from './lockedEpisode'
import type { UnlockOption } from './unlockOptions'

type Way = UnlockOption['kind']
type Openings = Readonly<Record<string, Way | 'opened' | undefined>>

const openingsAtom = atom<Openings>({})

/** By which way an episode is being opened just now; 'opened' until it plays. By its id. */
export const openingEpisodesAtom: Atom<Openings> = openingsAtom

function mark({ store }: App, episodeId: string, opening: Openings[string]) {
  store.set(openingsAtom, (openings) => ({ ...openings, [episodeId]: opening }))
}

/** One way at a time: whatever else is tapped for this episode meanwhile is dropped. */
export async function openBy<T>(
  app: App,
  way: Way,
  episodeId: string,
  work: () => Promise<T>,
): Promise<T | undefined> {
  if (app.store.get(openingsAtom)[episodeId]) return undefined
  mark(app, episodeId, way)
  try {
    return await work()
  } finally {
    mark(app, episodeId, undefined)
  }
}

/** Runs a call that opens an episode. Where its answer gets lost, the episode itself tells if it did. */
export async function openAtBackEnd(
  app: App,
  { details }: WorkPage,
  episodeId: string,
  call: () => Promise<void>,
): Promise<void> {
  try {
    await call()
  } catch (error) {
    if (!isConnectionLost(error)) {
      // What was offered is gone, such as a ticket that was used on another phone.
      void details.work.refresh(app)
      throw error
    }
    const { result } = await EpisodeV2RemoteDataSource.getPlayback(app, { episodeId })
    if (result.kind !== 'playable') throw error
  }
}

/** Whether the viewer has neither left the work nor gone on to another episode. */
export function isStillAt(
  { store }: App,
  { life, currentIdAtom }: WorkPage,
  episodeId: string,
): boolean {
  return !life.signal.aborted && store.get(currentIdAtom) === episodeId
}

/** The episode is open: it plays, if the viewer is still there. */
export async function play(app: App, page: WorkPage, episodeId: string): Promise<void> {
  mark(app, episodeId, 'opened')
  if (isStillAt(app, page, episodeId)) await page.playback.reload()
}

/** Tells the viewer that a ticket did not open the episode. */
export function showTicketFailure(app: App, episode: LockedEpisode, error: unknown): void {
  if (!(error instanceof AppError)) throw error
  const { number: episodeNumber, name: episodeTitle } = episode
  const { failed_to_watch } = textsOf(app.store).episode_launcher.error
  showToast(app, failed_to_watch({ episodeNumber, episodeTitle }))
}
