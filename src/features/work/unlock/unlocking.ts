import { atom, type Atom } from 'jotai'

import type { App } from '../../../core/app'
import { sleep } from '../../../core/clock'
import { detach } from '../../../core/detach'
import { requests, type Requests } from '../../../core/requests'
import { onReturn } from '../../../core/runState'
import { isPremiumAtom, subscriptionStatusAtom } from '../../../core/subscriber'
import { topPage } from '../../../navigation/stack'
import { track } from '../../../net/track'
import { coinPlans } from '../../coins/coinPlans'
import { coinSalesAtom } from '../../coins/coinSale'
import { subscriptionPlans } from '../../subscription/plans'
import { syncSubscription } from '../../subscription/syncSubscription'
import { marketingParameters } from '../page/marketingParameters'
import type { WorkPage } from '../page/workPage'
import { createAutoPurchase } from './autoPurchase'
import { lockedEpisodeAtom, type LockedEpisode } from './lockedEpisode'
import { lookForPromotion, openingEpisodesAtom } from './openEpisode'
import {
  freeWay,
  unlockOptions,
  type AutoPurchaseOutcome,
  type UnlockOption,
} from './unlockOptions'
import { unlockWithCoins } from './unlockWithCoins'

export interface LockedOffer {
  readonly episode: LockedEpisode
  readonly options: readonly UnlockOption[]
  /** What the automatic purchase had to do with it. */
  readonly autoPurchase: AutoPurchaseOutcome
}

/** The ways out of the locked episodes of one open work. */
export interface Unlocking {
  readonly page: WorkPage
  /** Null while nothing is locked, and until it is clear that the viewer has to choose. */
  readonly offerAtom: Atom<LockedOffer | null>
  /** One for each time that the viewer comes to a locked episode: the page shows the ways out of it. */
  readonly arrivals: Requests<LockedEpisode>
}

/** Nobody waits for longer to be offered what may be free. */
const PATIENCE_MS = 2_000

const made = new WeakMap<WorkPage, Unlocking>()

/** Looks after the page from the first call on. */
export function unlockingOf(app: App, page: WorkPage): Unlocking {
  if (!made.has(page)) made.set(page, createUnlocking(app, page))
  return made.get(page)!
}

function createUnlocking(app: App, page: WorkPage): Unlocking {
  const { store } = app
  const { life } = page
  const { work } = page.details
  const episodeAtom = lockedEpisodeAtom(page)
  const idAtom = atom((get) => get(episodeAtom)?.id)
  const choiceAtom = atom<{ id: string; autoPurchase: AutoPurchaseOutcome } | null>(null)
  const offerAtom = atom((get): LockedOffer | null => {
    const episode = get(episodeAtom)
    const choice = get(choiceAtom)
    if (!episode || episode.id !== choice?.id) return null
    const phase = get(page.playback.atom)
    const isOpening = phase.kind === 'locked' && phase.isOpening
    if (isOpening || get(openingEpisodesAtom)[episode.id]?.stage === 'opened') return null
    const options = unlockOptions(episode, get(isPremiumAtom))
    return { episode, options, autoPurchase: choice.autoPurchase }
  })
  const arrivals = requests<LockedEpisode>()
  const autoPurchase = createAutoPurchase(app, page)

  /** Tickets and a subscription may have come or gone since they were read. */
  async function refresh() {
    await Promise.all([work.refresh(app), syncSubscription(app)])
    return store.get(episodeAtom)
  }

  async function meet(episode: LockedEpisode) {
    const { id, hasWaitTicket, adTickets } = episode
    const refreshed = refresh()
    detach(app, 'Reading the tickets', refreshed)
    // A promotion that is known did not open the episode: it is asked for anew.
    page.details.episodePromotion.forget()
    const promotion = lookForPromotion(app, page)
    await Promise.race([promotion, sleep(app.clock, PATIENCE_MS)])
    if (store.get(idAtom) !== id) return
    const outcome = await autoPurchase.meet(
      episode,
      promotion.then(() => refreshed),
    )
    if (store.get(idAtom) !== id) return
    store.set(choiceAtom, { id, autoPurchase: outcome })
    arrivals.add(app, episode)
    // Whoever has too few coins is shown packs and plans without a wait.
    if (episode.price > 0) void Promise.all([coinPlans.ensure(app), subscriptionPlans.ensure(app)])
    if (hasWaitTicket) track.event(app, 'viewedFreeAfterWait')
    else if (adTickets === 0)
      track.marketing(app, 'showPaidOnlyEpisodeUnlockSheet', marketingParameters(episode))
  }

  function follow() {
    const episode = store.get(episodeAtom)
    if (episode) detach(app, 'Offering ways to unlock', meet(episode))
    else store.set(choiceAtom, null)
  }

  /** Whoever buys coins on sale in front of a locked episode wants to see it. */
  function useSaleCoins() {
    const episode = store.get(offerAtom)?.episode
    if (episode && !freeWay(episode) && topPage(app)?.id === life.id)
      detach(app, 'Using coins on sale', unlockWithCoins(app, page, episode))
  }

  function followOtherPages() {
    const opening = store.get(openingEpisodesAtom)[store.get(idAtom) ?? '']
    if (opening?.stage === 'opened' && opening.page !== page) page.playback.lookIfOpen()
  }

  /** Tickets come back while the viewer is away: nobody should pay for what is free by now. */
  const catchUp = () =>
    detach(app, 'Reading the tickets', store.get(idAtom) ? refresh() : work.refresh(app))

  const hasNewTicketAtom = atom((get) => get(episodeAtom)?.hasNewTicket ?? false)
  function askForNewTicket() {
    if (store.get(hasNewTicketAtom)) page.playback.lookIfOpen()
  }

  life.atEnd(
    store.sub(idAtom, follow),
    store.sub(hasNewTicketAtom, askForNewTicket),
    store.sub(coinSalesAtom, useSaleCoins),
    store.sub(openingEpisodesAtom, followOtherPages),
    onReturn(app, catchUp),
  )
  follow()
  // Subscribers whose app started without a connection would be shown prices.
  if (store.get(subscriptionStatusAtom).lastSync === 'error') void syncSubscription(app)

  return { page, offerAtom, arrivals }
}
