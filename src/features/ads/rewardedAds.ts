import { perApp, type App } from '../../core/app'
import { busy } from '../../core/busy'
import { detach, recordError } from '../../core/detach'
import { inTime } from '../../core/inTime'
import { remoteSetting } from '../../core/remoteSettings'
import { track } from '../../net/track'
import { PlatformError } from '../../platform/platformError'
import type { AdListener, RewardedAd } from '../../platform/rewardedAds'

/** What a viewer gets for watching. */
export type RewardedAdKind = 'episode' | 'dailyBonus'

export type RewardedAdResult =
  | { readonly outcome: 'earned' | 'closedEarly' }
  /** The code is the ad service's, such as NO_AD. */
  | { readonly outcome: 'failed'; readonly code: string }

interface RewardedAdOptions {
  readonly onShown?: () => void
  /** Asked once the ad is there: its page may be closed by then. */
  readonly isWanted?: () => boolean
}

interface Slot {
  ad?: RewardedAd
  /** Settles to what went wrong, if anything did. */
  loading?: Promise<PlatformError | undefined>
  /** An ad was watched to its end, and nobody has had the reward. */
  isEarned?: boolean
}

const slots = perApp((): Record<RewardedAdKind, Slot> => ({ episode: {}, dailyBonus: {} }))
const units = { episode: 'episodeAdUnit', dailyBonus: 'dailyBonusAdUnit' } as const
const titles = { episode: 'Episode', dailyBonus: 'DailyBonus' } as const
/** On a bad line, the service itself takes up to 15 seconds. */
const LOAD_PATIENCE_MS = 20_000
const BEGIN_PATIENCE_MS = 10_000
/** Up while an ad fills the screen. */
const showing = busy()
/** Whoever asked for an ad last gets it. */
const lastRequests = perApp((): { last?: object } => ({}))

/** Gets one ad of each kind ready, so that a tap shows it at once. */
export function preloadRewardedAds(app: App): void {
  for (const kind of ['episode', 'dailyBonus'] as const)
    preload(app, kind, `${titles[kind]} preload error`)
}

/**
 * Shows an ad, and always settles:
 *
 *     const { outcome } = await showRewardedAd(app, 'episode')
 *     if (outcome === 'earned') await unlock()
 *
 * A newer call takes the place of one whose ad has not begun; while an ad is shown, it earns nothing.
 */
export async function showRewardedAd(
  app: App,
  kind: RewardedAdKind,
  { onShown = () => {}, isWanted = () => true }: RewardedAdOptions = {},
): Promise<RewardedAdResult> {
  const request = {}
  lastRequests(app).last = request
  const slot = slots(app)[kind]
  // An earlier ad told too late that it was watched to its end.
  if (!app.store.get(showing.atom) && takeReward(slot)) return { outcome: 'earned' }
  const loadError = slot.ad ? undefined : await load(app, kind)
  const isOvertaken = lastRequests(app).last !== request || app.store.get(showing.atom)
  // An ad that is loaded stays for the next time.
  if (isOvertaken || !isWanted()) return { outcome: 'closedEarly' }
  const { ad } = slot
  slot.ad = undefined
  if (!ad) return fail(app, `${titles[kind]} load error`, loadError)
  const onEarned = () => (slot.isEarned = true)
  try {
    await showing.run(app, () => play(app, ad, { onShown, onEarned }))
  } catch (error) {
    if (!slot.isEarned) return fail(app, `${titles[kind]} show error`, error)
  } finally {
    if (isPreloadOn(app)) preload(app, kind, `${kind} preload after dismiss error`)
  }
  return { outcome: takeReward(slot) ? 'earned' : 'closedEarly' }
}

function takeReward(slot: Slot): boolean {
  const { isEarned = false } = slot
  slot.isEarned = false
  return isEarned
}

/** Done when the ad has gone, however long it plays. The service may forget to say so: then a tap tells. */
async function play(app: App, ad: RewardedAd, { onShown, onEarned }: AdListener): Promise<void> {
  let begin = () => {}
  const begun = new Promise<void>((resolve) => (begin = resolve))
  const gone = ad.show({
    onEarned,
    onShown() {
      begin()
      onShown()
    },
  })
  await inTime(app.clock, BEGIN_PATIENCE_MS, Promise.race([begun, gone]))
  await Promise.race([gone, nextTap()])
}

/** No tap reaches the app below an ad. The tap that has opened the ad may still be on its way. */
function nextTap(): Promise<void> {
  const since = performance.now()
  return new Promise((resolve) => {
    globalThis.addEventListener?.('click', function hear({ timeStamp }) {
      if (timeStamp <= since) return
      globalThis.removeEventListener('click', hear)
      resolve()
    })
  })
}

function preload(app: App, kind: RewardedAdKind, failure: string) {
  detach(app, failure, async () => {
    const error = await load(app, kind)
    if (error) fail(app, failure, error)
  })
}

/** Fills the slot of this kind. With preloading on, a full slot and a running load serve all. */
function load(app: App, kind: RewardedAdKind): Promise<PlatformError | undefined> {
  const slot = slots(app)[kind]
  if (!isPreloadOn(app)) return request(app, kind)
  if (slot.ad) return Promise.resolve(undefined)
  slot.loading ??= request(app, kind).finally(() => (slot.loading = undefined))
  return slot.loading
}

async function request(app: App, kind: RewardedAdKind): Promise<PlatformError | undefined> {
  track.event(app, 'rewardedAdLoaded', { itemName: kind })
  try {
    await inTime(app.clock, LOAD_PATIENCE_MS, fillSlot(app, kind))
    track.event(app, 'rewardedAdLoadCompleted', { itemName: kind })
    return undefined
  } catch (error) {
    const failure = toPlatformError(error)
    track.event(app, 'rewardedAdLoadFailed', { itemName: kind, errorCode: failure.code })
    return failure
  }
}

/** An ad that comes too late is there for the next tap. */
async function fillSlot(app: App, kind: RewardedAdKind) {
  slots(app)[kind].ad = await app.platform.rewardedAds.load(app.environment[units[kind]])
}

const isPreloadOn = (app: App) => remoteSetting(app, 'ads_preload_enabled')

function fail(app: App, what: string, error: unknown): RewardedAdResult {
  app.logger.warning(what, error)
  recordError(app, error, { reason: what, fatal: false })
  return { outcome: 'failed', code: toPlatformError(error).code }
}

function toPlatformError(error: unknown): PlatformError {
  return error instanceof PlatformError ? error : new PlatformError('0', String(error))
}
