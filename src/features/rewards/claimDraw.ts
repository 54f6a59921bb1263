import type { App } from '../../core/app'
import { AppError } from '../../core/appError'
import { detach } from '../../core/detach'
import { keptEach, type Kept } from '../../core/kept'
import { viewerIdAtom } from '../../core/viewer'
import { newRequestId } from '../../net/exchange'
import { GraphQLException } from '../../net/exceptions'
import { CoinRemoteDataSource } from '../../net/sources/coin'
import { DailyBonusRemoteDataSource, type DailyBonusResult } from '../../net/sources/dailyBonus'
import { remindAfterDraw } from '../notifications/remindAfterUse'
import { dailyBonus } from './dailyBonus'

/** The key of a claim that is still open, by its viewer. */
const openClaims = keptEach('open_daily_bonus_claim_', 'text', { ofViewer: true })

/**
 * Takes one draw for one watched ad, and notes what it changes. Until the back end has granted or refused
 * it, every call sends the same claim and asks for no other ad, also after a restart. Undefined when no ad
 * was watched; fails with an AppError.
 */
export async function claimDraw(
  app: App,
  watchAd: () => Promise<boolean>,
): Promise<DailyBonusResult | undefined> {
  const viewer = app.store.get(viewerIdAtom)
  const note = await readNote(app, openClaims.of(String(viewer)))
  if (!note.key && !(await watchAd())) return undefined
  const idempotencyKey = note.key ?? newRequestId()
  if (!note.key) await note.write(idempotencyKey)

  function setCount(availableCount: number) {
    dailyBonus.set(app, availableCount)
    // The answer to an old claim may tell the count of another day.
    if (note.key) void dailyBonus.refresh(app)
  }
  try {
    const draw = await DailyBonusRemoteDataSource.receiveDailyBonus(app, {
      input: { idempotencyKey },
    })
    void note.remove()
    if (app.store.get(viewerIdAtom) !== viewer) return undefined
    setCount(draw.availableCount)
    detach(app, 'Planning the reminders of draws', remindAfterDraw(app))
    detach(app, 'Reading the new balance', CoinRemoteDataSource.getCoinBalance(app))
    return draw
  } catch (error) {
    if (isRefusal(error)) void note.remove()
    if (isDrawnBefore(error)) setCount(0)
    throw error
  }
}

/** Where the phone can't write it, it holds until the app ends. */
async function readNote(app: App, claim: Kept<string>) {
  const tolerate = (written: Promise<void>) =>
    written.catch((error: unknown) => app.logger.warning('A claim was not noted', error))
  return {
    key: await claim.read(app),
    write: (key: string) => tolerate(claim.write(app, key)),
    remove: () => tolerate(claim.remove(app)),
  }
}

/** Somebody was quicker, such as the viewer on another phone: there is no draw left. */
export const isDrawnBefore = (error: unknown): boolean =>
  refusalIn(error)?.message.includes('gacha reward already received') ?? false

/** After any other failure it is open what has become of the claim. */
export const isRefusal = (error: unknown): boolean =>
  isDrawnBefore(error) ||
  (refusalIn(error) !== undefined && (error as AppError).kind === 'ClientError')

const refusalIn = (error: unknown) =>
  error instanceof AppError && error.cause instanceof GraphQLException ? error.cause : undefined
