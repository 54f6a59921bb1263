import { atom, type Atom, type Getter } from 'jotai'

import type { App } from '../../../core/app'
import { AppError } from '../../../core/appError'
import { sleep } from '../../../core/clock'
import { askPatiently, evenIfAnswerLost, isOutcomeOpen } from '../../../core/lostAnswer'
import { whenAtom } from '../../../core/whenAtom'
import { textsOf } from '../../../i18n/locale'
import { stackAtom } from '../../../navigation/stack'
import { showToast } from '../../../ui/layers/toasts'
import { askForPlayback } from '../page/resolvePlayback'
import type { WorkPage } from '../page/workPage'
import type { LockedEpisode } from './lockedEpisode'
import type { UnlockOption } from './unlockOptions'

type Way = UnlockOption['kind']

/** How an episode is being opened just now. */
export interface Opening {
  readonly way: Way
  /** On which it was begun. The viewer may have left it, and come back to the episode on another. */
  readonly page: WorkPage
  /**
   * While it is 'preparing', such as an ad that has not begun, nothing is spent, and another way can take its
   * place. 'opened' until the episode plays.
   */
  readonly stage: 'preparing' | 'spending' | 'opened'
}

type Openings = Readonly<Record<string, Opening | undefined>>

const openingsAtom = atom<Openings>({})

/** By the id of the episode. */
export const openingEpisodesAtom: Atom<Openings> = openingsAtom

export interface Attempt {
  /** Whether the viewer waits for it: the episode is closed, and they have neither left it nor taken another way. */
  isWanted(): boolean
  /**
   * Call it before anything is spent: false when that is not wanted any more. Waits for a promotion that may
   * open the episode, as long as the viewer is still there.
   */
  begin(isStillThere?: () => boolean): Promise<boolean>
  /** The episode is open: it plays, if the viewer is still there. */
  play(): Promise<void>
}

/** Nobody waits for longer to pay for what may be free. */
const PATIENCE_MS = 10_000

/** Whether the episode plays, or is about to, without being unlocked, such as by a promotion. */
export const isOpenAnyway = (get: Getter, { playback, details }: WorkPage): boolean =>
  get(playback.atom).kind === 'loaded' || get(details.episodePromotion.endAtom) !== null

/** Done when no promotion opens the locked episode, or the page has asked for it once more. */
export async function lookForPromotion(app: App, { playback, details }: WorkPage): Promise<void> {
  const { find, endAtom } = details.episodePromotion
  await find()
  // A promotion need not open all episodes of its season.
  const isAnsweredAtom = atom(
    (get) => get(playback.atom).kind !== 'locked' || get(endAtom) === null,
  )
  await whenAtom(app, isAnsweredAtom, Boolean)
}

/** Questions whose answers were awaited in vain: nobody waits for them again. */
const overdue = new WeakSet<Promise<void>>()

/** `isOpenAnyway` once that is known, for whoever is about to pay or to watch an ad, unless they leave before. */
export async function opensAnyway(
  app: App,
  page: WorkPage,
  isStillThere?: () => boolean,
): Promise<boolean> {
  const { find } = page.details.episodePromotion
  const question = find()
  if (!overdue.has(question)) {
    const ends: Promise<unknown>[] = [
      // The question that is under way may fail only now: then it is asked once more.
      question.then(() => {
        if (overdue.has(question)) overdue.add(find())
        return lookForPromotion(app, page)
      }),
      sleep(app.clock, PATIENCE_MS).then(() => 'late'),
    ]
    if (isStillThere) ends.push(whenAtom(app, stackAtom, () => !isStillThere()))
    if ((await Promise.race(ends)) === 'late') overdue.add(question)
  }
  return isOpenAnyway(app.store.get, page)
}

/** One way at a time: whatever is tapped for this episode while one is spent, or twice, is dropped. */
export async function openBy<T>(
  app: App,
  page: WorkPage,
  way: Way,
  episodeId: string,
  work: (attempt: Attempt) => Promise<T>,
): Promise<T | undefined> {
  const { store } = app
  const { life, currentIdAtom, playback } = page
  const isStillAt = () => !life.signal.aborted && store.get(currentIdAtom) === episodeId
  const before = store.get(openingsAtom)[episodeId]
  const isTaken = before && (before.stage !== 'preparing' || before.way === way)
  if (isTaken || !isStillAt() || isOpenAnyway(store.get, page)) return undefined

  let opening: Opening | undefined
  function mark(next: Opening | undefined) {
    opening = next
    store.set(openingsAtom, (openings) => ({ ...openings, [episodeId]: next }))
  }
  const isCurrent = () => store.get(openingsAtom)[episodeId] === opening
  const isWanted = () => isCurrent() && isStillAt() && !isOpenAnyway(store.get, page)

  mark({ way, page, stage: 'preparing' })
  try {
    return await work({
      isWanted,
      async begin(isStillThere) {
        await opensAnyway(app, page, isStillThere)
        if (!isWanted() || isStillThere?.() === false) return false
        mark({ way, page, stage: 'spending' })
        return true
      },
      async play() {
        mark({ way, page, stage: 'opened' })
        if (isStillAt()) await playback.reload()
      },
    })
  } finally {
    if (isCurrent()) mark(undefined)
  }
}

/** Asks the back end: another phone may have opened the episode, or a call whose answer was lost. */
export async function isOpen(app: App, episodeId: string): Promise<boolean> {
  const { result } = await askForPlayback(app, episodeId)
  return result.kind === 'playable'
}

/** Runs a call that opens an episode. */
export async function openAtBackEnd(
  app: App,
  { details, playback }: WorkPage,
  episodeId: string,
  call: () => Promise<void>,
): Promise<void> {
  try {
    await evenIfAnswerLost(
      () => call().then(() => true),
      () => askPatiently(app, () => isOpen(app, episodeId)),
    )
  } catch (error) {
    if (isOutcomeOpen(error)) playback.lookIfOpen()
    // What was offered is gone, such as a ticket that was used on another phone.
    else void details.work.refresh(app)
    throw error
  }
}

/** Tells the viewer that a ticket did not open the episode. */
export function showTicketFailure(app: App, episode: LockedEpisode, error: unknown): void {
  if (!(error instanceof AppError)) throw error
  const { number: episodeNumber, name: episodeTitle } = episode
  const { failed_to_watch } = textsOf(app.store).episode_launcher.error
  showToast(app, failed_to_watch({ episodeNumber, episodeTitle }))
}
