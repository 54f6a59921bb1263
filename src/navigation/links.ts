import { atom } from 'jotai'

import { perApp, type App } from '../core/app'
import { askPort } from '../core/askPort'
import { detach } from '../core/detach'
import { purchasing } from '../core/purchasing'
import { requests } from '../core/requests'
import { whenAtom } from '../core/whenAtom'
import { whenUncovered } from '../platform/coveringLayers'
import {
  isFromLiveActivity,
  linkKind,
  parseDeepLink,
  readUrl,
  type DeepLinkDestination,
} from './deepLinkDestination'
import { open } from './open'
import {
  eventPageLocation,
  freePromoEventLocation,
  rankingLocation,
  subscriptionDetailLocation,
  workDetailLocation,
  workListLocation,
  type WorkDetailArguments,
} from './routes'
import { go, replace, topPage } from './stack'
import { startPageAtom } from './startPage'

export type IdentityVerificationResult = Extract<
  DeepLinkDestination,
  { kind: 'identityVerificationResult' }
>

/** Links that ask for the daily bonus. */
export const dailyBonusRequests = requests<{ readonly fromLiveActivity: boolean }>()

export type CoinSaleRequest = Extract<DeepLinkDestination, { kind: 'coinSale' }>

/** Links that offer coins on sale. */
export const coinSaleRequests = requests<CoinSaleRequest>()

/** Viewers who come back from the identity check; what they sent is still to be verified. */
export const identityVerificationResults = requests<IdentityVerificationResult>()

/** The destination of the last link that came before the hub was open. */
const pendingDestinationAtom = atom<DeepLinkDestination | null>(null)

/** Begins to accept links from outside. They open as soon as the hub is there. */
export const startLinks: (app: App) => void = perApp((app) => {
  const { applicationLinks } = app.platform
  applicationLinks.onLink((link) => detach(app, 'Opening a link', handleLink(app, link)))
  detach(app, 'Reading the launch link', async () => {
    const link = await applicationLinks.launchLink()
    const destination = link && parseDeepLink(await resolveLink(app, link), app.environment)
    if (!destination) return
    if (isReadyForLinks(app)) openDestination(app, destination)
    // A link that came meanwhile is newer.
    else app.store.set(pendingDestinationAtom, (newer) => newer ?? destination)
  })
})

/** Opens what a link from outside asks for, if the app knows it. */
export async function handleLink(app: App, link: string): Promise<void> {
  const destination = parseDeepLink(await resolveLink(app, link), app.environment)
  if (destination) openFromOutside(app, destination)
}

/** Opens a place that a link or a notification asks for, as soon as the hub is there. */
export function openFromOutside(app: App, destination: DeepLinkDestination): void {
  // Below an ad its film would play unseen.
  const isClear = whenUncovered() ?? whenPaid(app, destination)
  if (isClear) void isClear.then(() => openFromOutside(app, destination))
  else if (isReadyForLinks(app)) openDestination(app, destination)
  else app.store.set(pendingDestinationAtom, destination)
}

/** A link could close the page for which the viewer is paying; undefined while it can't. */
function whenPaid(app: App, { kind }: DeepLinkDestination): Promise<unknown> | undefined {
  // Closes no page.
  if (kind === 'coinSale' || !app.store.get(purchasing.atom)) return undefined
  return whenAtom(app, purchasing.atom, (isPaying) => !isPaying)
}

/** Opens the link that launched the app or came while it started, once. */
export function openPendingDeepLink(app: App): void {
  const destination = app.store.get(pendingDestinationAtom)
  app.store.set(pendingDestinationAtom, null)
  if (destination) openDestination(app, destination)
}

/** Whoever has tapped a link waits for its page. A short one leads nowhere by itself. */
const patienceMs = { long: 2_000, short: 10_000 }

/** The long link behind a short one; the link itself when there is none. */
export async function resolveLink(app: App, link: string): Promise<string> {
  const url = readUrl(link)
  const isDailyBonus = url && linkKind(url, app.environment) === 'daily_bonus'
  if (isDailyBonus && isFromLiveActivity(url.searchParams)) return link
  const ask = () => app.platform.attribution.resolveLink(link)
  const within = patienceMs[parseDeepLink(link, app.environment) ? 'long' : 'short']
  const resolved = await askPort(app, 'The long link', ask, { within, or: null })
  return resolved || link
}

/** Opens a place that does not have to be written as a link. */
export function openDestination(app: App, destination: DeepLinkDestination): void {
  // A slow phone may still fetch the bonus, which would then lie over the page that is asked for now.
  if (destination.kind !== 'coinSale') dailyBonusRequests.clear(app)
  switch (destination.kind) {
    case 'workList':
      return go(app, workListLocation())
    case 'workDetail': {
      const { workId, seasonId } = destination
      return openWork(app, { workId, seasonId })
    }
    case 'ranking':
      return go(app, rankingLocation(destination))
    case 'eventPage':
      return open(app, eventPageLocation({ url: destination.url }))
    case 'freePromo':
      return open(app, freePromoEventLocation({ freePromoId: destination.freePromoId }))
    case 'subscriptions': {
      const premiumAppealDialogType = destination.dialogType
      return open(app, subscriptionDetailLocation({ premiumAppealDialogType }))
    }
    case 'dailyBonus':
      return dailyBonusRequests.add(app, destination)
    case 'identityVerificationResult':
      return identityVerificationResults.add(app, destination)
    case 'coinSale':
      return coinSaleRequests.add(app, destination)
  }
}

/** Opens a work's page, in the place of the page of a work that is open now. */
export function openWork(app: App, work: WorkDetailArguments): void {
  const location = workDetailLocation(work)
  const shown = topPage(app)
  if (shown?.location.route === workDetailLocation) void replace(app, location, { page: shown.id })
  else open(app, location)
}

function isReadyForLinks(app: App): boolean {
  return app.store.get(startPageAtom).data === 'home'
}
