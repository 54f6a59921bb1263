import type { App } from '../../core/app'
import { DAY_MS } from '../../core/clock'
import { decodeJson } from '../../core/decodeJson'
import { kept, type Kept } from '../../core/kept'
import { activeSubscriptionAtom } from '../../core/subscriber'
import { readInstant } from '../../models/instant'
import type { PremiumAppealDialogType } from '../../navigation/routes'
import { formatDate } from '../../ui/texts/formatDate'

interface Appeal {
  /** When it was shown, as JSON. */
  readonly history: Kept<string>
  /** Beyond the one a day. */
  readonly limit?: { readonly count: number; readonly days: number }
}

export const appeals: Readonly<Record<PremiumAppealDialogType, Appeal>> = {
  paidOnlyEpisode: { history: kept('premium_appeal_dialog_shown_at_paid_only_episode', 'text') },
  seasonCompleted: { history: kept('premium_appeal_dialog_shown_at_season_completed', 'text') },
  cmFreeExhausted: {
    history: kept('premium_appeal_dialog_shown_at_cm_free_exhausted', 'text'),
    limit: { count: 2, days: 7 },
  },
}

/** False for a subscriber, and while it is not known whether the viewer is one. */
export async function isAppealDue(app: App, type: PremiumAppealDialogType): Promise<boolean> {
  if (app.store.get(activeSubscriptionAtom) !== null) return false
  const now = app.clock.now()
  const shown = await readHistory(app, type)
  if (shown.some((at) => formatDate(at) === formatDate(now))) return false
  const { limit } = appeals[type]
  if (!limit) return true
  const since = now.getTime() - limit.days * DAY_MS
  return shown.filter((at) => at.getTime() > since).length < limit.count
}

/** Notes that the viewer sees it now. */
export async function recordAppeal(app: App, type: PremiumAppealDialogType): Promise<void> {
  const { history, limit } = appeals[type]
  const shown = [...(await readHistory(app, type)), app.clock.now()].slice(-(limit?.count ?? 1))
  await history.write(app, JSON.stringify(shown))
}

/** All of them may be shown again today. */
export async function resetAppeals(app: App): Promise<void> {
  await Promise.all(Object.values(appeals).map(({ history }) => history.remove(app)))
}

/** When it was shown, oldest first. A damaged history counts as none. */
export async function readHistory(
  app: App,
  type: PremiumAppealDialogType,
): Promise<readonly Date[]> {
  const times = decodeJson((await appeals[type].history.read(app)) ?? '')
  if (!Array.isArray(times) || times.some((time) => typeof time !== 'string')) return []
  return times.map(readInstant).filter((time) => time !== undefined)
}
