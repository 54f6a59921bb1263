import type { App } from '../../core/app'
import { AppError } from '../../core/appError'
import { DAY_MS } from '../../core/clock'
import { detach } from '../../core/detach'
import { keptEach } from '../../core/kept'
import { askPatiently, isOutcomeOpen } from '../../core/lostAnswer'
import { viewerIdAtom } from '../../core/viewer'
import { GraphQLException } from '../../net/exceptions'
import { newRequestId } from '../../net/exchange'
import { DailyBonusRemoteDataSource, type DailyBonusResult } from '../../net/sources/dailyBonus'
import { recountCoins } from '../coins/coinBalance'
import { remindAfterDraw } from '../notifications/remindAfterUse'
import { dailyBonus, drawsLeft } from './dailyBonus'

/** By viewer, the key of a claim that is still open, and when it was made. */
const openClaims = keptEach('open_daily_bonus_claim_', 'text', { ofViewer: true })

export interface ClaimedDraw extends DailyBonusResult {
  /** It was claimed before, and only now it is known what came of it. */
  readonly isLate: boolean
  /** Call it once the viewer knows: an app that ends before tells them at its next start. */
  readonly forget: () => Promise<void>
}

/**
 * Takes one draw for one watched ad, and notes what it changes. Until the back end has refused it, or the
 * viewer knows of its coins, every call sends the same claim and asks for no other ad, also after a restart.
 * Undefined when no ad was watched; fails with an AppError.
 */
export async function claimDraw(
  app: App,
  watchAd: () => Promise<boolean>,
): Promise<ClaimedDraw | undefined> {
  const viewer = app.store.get(viewerIdAtom)
  const note = await readNote(app)
  const isLate = note.key !== undefined
  if (!isLate && !(await watchAd())) return undefined
  const idempotencyKey = note.key ?? newRequestId()
  if (!isLate) await note.write(idempotencyKey)

  /** The answer to an old claim may tell the count of another day. */
  async function setCount(count: number): Promise<number> {
    const left = drawsLeft(app, count, note.at)
    dailyBonus.set(app, left)
    return isLate ? (await dailyBonus.read(app).catch(() => left)).count : count
  }
  try {
    const input = { idempotencyKey }
    const draw = await askPatiently(app, () =>
      DailyBonusRemoteDataSource.receiveDailyBonus(app, { input }),
    )
    if (app.store.get(viewerIdAtom) !== viewer) return undefined
    recountCoins(app)
    detach(app, 'Planning the reminders of draws', remindAfterDraw(app))
    const availableCount = await setCount(draw.availableCount)
    return { ...draw, isLate, availableCount, forget: note.remove }
  } catch (error) {
    if (isRefusal(error)) void note.remove()
    if (isDrawnBefore(error)) await setCount(0)
    throw error
  }
}

/** Whether the viewer doesn't know yet what became of a draw. */
export const hasOpenClaim = async (app: App): Promise<boolean> =>
  (await readNote(app)).key !== undefined

/** The key of a claim that is still open. Where the phone can't write it, it holds until the app ends. */
async function readNote(app: App) {
  const claim = openClaims.of(String(app.store.get(viewerIdAtom)))
  const now = app.clock.now().getTime()
  const [key, notedAt = now] = (await claim.read(app))?.split(' ') ?? []
  // Nobody asks for ever.
  const isOpen = now - Number(notedAt) < DAY_MS
  return {
    key: isOpen ? key : undefined,
    at: new Date(isOpen ? Number(notedAt) : now),
    write: (newKey: string) => claim.write(app, `${newKey} ${now}`),
    remove: () => claim.remove(app),
  }
}

/** Somebody was quicker, such as the viewer on another phone: there is no draw left. */
export const isDrawnBefore = (error: unknown): boolean =>
  refusalIn(error)?.message.includes('gacha reward already received') ?? false

/** The back end has judged the claim. After any other failure it is open what has become of it. */
export const isRefusal = (error: unknown): boolean =>
  refusalIn(error) !== undefined &&
  !isOutcomeOpen(error) &&
  (error as AppError).kind !== 'Unauthorized'

const refusalIn = (error: unknown) =>
  error instanceof AppError && error.cause instanceof GraphQLException ? error.cause : undefined
