import { atom } from 'jotai'

import type { App } from '../../core/app'
import { atMoment, sleep } from '../../core/clock'
import { detach } from '../../core/detach'
import { loadable } from '../../core/loadable'
import { sharedAnswer } from '../../core/sharedAnswer'
import { isPremiumAtom, subscriptionStatusAtom } from '../../core/subscriber'
import { whenAtom } from '../../core/whenAtom'
import { textsOf } from '../../i18n/locale'
import type { FreePromo } from '../../models/freePromos'
import { FreePromoRemoteDataSource } from '../../net/sources/freePromo'
import { showToast } from '../../ui/layers/toasts'
import { isPermissionSettledAtom } from '../notifications/permission'
import { syncSubscription } from '../subscription/syncSubscription'
import { runningPromos, soonestEndingPromo } from './soonestEndingPromo'

const answer = sharedAnswer((app) => FreePromoRemoteDataSource.getFreePromos(app))
/** The home asks when it is refreshed, and again for the section that shows them. */
const RECENT_MS = 30_000

/** The promotions that run for the viewer; a subscriber, who has everything free, takes no part. */
export const freePromos = loadable(
  async (app) => {
    if (await isSubscriber(app)) return []
    return runningPromos(await answer.read(app, RECENT_MS), app.clock.now())
  },
  { ofViewer: true },
)

/** How long the promotions, and with them parts of the home, wait for the store. */
const PATIENCE_MS = 3_000

/** Also known while the app starts: whoever asks for the promotions takes part in them. */
async function isSubscriber(app: App): Promise<boolean> {
  const { store, clock } = app
  if (store.get(subscriptionStatusAtom).lastSync) return store.get(isPremiumAtom)
  const look = await Promise.race([syncSubscription(app), sleep(clock, PATIENCE_MS)])
  return look?.kind === 'synced'
}

/** The one that is counted down. */
export const currentFreePromoAtom = atom((get) =>
  soonestEndingPromo(get(freePromos.atom).data ?? []),
)

/** Asks the back end, once for all who wait for the answer, and plans the viewer's reminder. */
export async function loadFreePromos(app: App): Promise<readonly FreePromo[]> {
  const { store } = app
  if (store.get(freePromos.atom).state !== 'loading') void freePromos.refresh(app)
  const isOver = (state: string) => state === 'data' || state === 'error'
  const { state, data, error } = await whenAtom(app, freePromos.atom, (now) => isOver(now.state))
  if (state === 'error') throw error
  detach(app, 'Reminding of a promotion', remindOfEnd(app))
  return data!
}

async function remindOfEnd(app: App) {
  await whenAtom(app, isPermissionSettledAtom, Boolean)
  const promo = app.store.get(currentFreePromoAtom)
  if (!promo) return
  const { remindOfPromotion } = await import('../notifications/remindOfPromotion')
  const { id, userParticipation, seasons } = promo
  const endAt = userParticipation.endCampaignAt
  await remindOfPromotion(app, { id, endAt, seasonId: seasons[0]?.seasonId })
}

/** Ends each promotion at its time and says so, from now until the returned function is called. */
export function followFreePromos(app: App): () => void {
  const { store, clock } = app
  let cancel = () => {}

  const load = () => detach(app, 'Looking for promotions', loadFreePromos(app))

  function follow() {
    cancel()
    // Somebody else has signed in.
    if (store.get(freePromos.atom).state === 'idle') return load()
    const promos = store.get(freePromos.atom).data ?? []
    if (promos.length > 0 && store.get(isPremiumAtom)) return freePromos.set(app, [])
    const current = soonestEndingPromo(promos)
    if (current)
      cancel = atMoment(clock, current.userParticipation.endCampaignAt, () => end(promos))
  }

  function end(promos: readonly FreePromo[]) {
    // Promotions that were joined together end together.
    const inASecond = new Date(clock.now().getTime() + 1000)
    freePromos.set(app, runningPromos(promos, inASecond))
    showToast(app, textsOf(store).free_promo_topic.free_promo_campaign_ended)
    answer.forget(app)
    void freePromos.refresh(app)
  }

  const stops = [store.sub(freePromos.atom, follow), store.sub(isPremiumAtom, follow)]
  follow()
  if (store.get(freePromos.atom).state === 'error') load()
  return () => {
    cancel()
    for (const stop of stops) stop()
  }
}
