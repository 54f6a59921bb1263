import { atom } from 'jotai'

import { perApp, type App } from '../core/app'
import { detach } from '../core/detach'
import { requests } from '../core/requests'
import {
  isFromLiveActivity,
  linkKind,
  parseDeepLink,
  readUrl,
  type DeepLinkDestination,
} from './deepLinkDestination'
import { hasPage } from './pages'
import type { Location } from './route'
import {
  eventPageLocation,
  freePromoEventLocation,
  rankingLocation,
  subscriptionDetailLocation,
  workDetailLocation,
} from './routes'
import { go, push, replace, topPage } from './stack'
import { startPageAtom } from './startPage'

export type IdentityVerificationResult = Extract<
  DeepLinkDestination,
  { kind: 'identityVerificationResult' }
>

/** Links that ask for the daily bonus; the home shows it. */
export const dailyBonusRequests = requests<{ readonly fromLiveActivity: boolean }>()

/** Viewers who come back from the identity check; what they sent is still to be verified. */
export const identityVerificationResults = requests<IdentityVerificationResult>()

/** The last link that came before the hub was there. */
const pendingLinkAtom = atom<string | null>(null)

/** Begins to take links from outside. They are acted on as soon as the hub is there. */
export const startLinks: (app: App) => void = perApp((app) => {
  const { applicationLinks } = app.platform
  applicationLinks.onLink((link) => detach(app, 'Opening a link', handleLink(app, link)))
  detach(app, 'Reading the launch link', async () => {
    const link = await applicationLinks.launchLink()
    if (!link) return
    if (isReadyForLinks(app)) await handleLink(app, link)
    else app.store.set(pendingLinkAtom, (newer) => newer ?? link)
  })
})

/** Opens what an own link asks for. Links that the app doesn't know do nothing. */
export async function handleLink(
  app: App,
  link: string,
  { skipResolve = false }: { skipResolve?: boolean } = {},
): Promise<void> {
  const resolved = skipResolve ? link : await resolveLink(app, link)
  const destination = parseDeepLink(resolved, app.environment)
  if (!destination) return
  if (isReadyForLinks(app)) openDestination(app, destination)
  else app.store.set(pendingLinkAtom, resolved)
}

/** Opens the link that launched the app or came while it started, once. */
export async function openPendingDeepLink(app: App): Promise<void> {
  const link = app.store.get(pendingLinkAtom)
  if (link === null) return
  app.store.set(pendingLinkAtom, null)
  await handleLink(app, link)
}

/** The long link behind a short one; the link itself when there is none. */
export async function resolveLink(app: App, link: string): Promise<string> {
  const url = readUrl(link)
  const isDailyBonus = url && linkKind(url, app.environment) === 'daily_bonus'
  if (isDailyBonus && isFromLiveActivity(url.searchParams)) return link
  const resolved = await app.platform.attribution.resolveLink(link).catch(() => null)
  return resolved || link
}

/** Opens a place that does not have to be written as a link, such as that of a notification. */
export function openDestination(app: App, destination: DeepLinkDestination): void {
  switch (destination.kind) {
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
      return undefined
  }
}

/** Opens a work's page, in the place of the page or player of a work that is open now. */
export function openWork(
  app: App,
  work: { workId: string; seasonId?: string; episodeId?: string },
): void {
  const isWork = ['workDetailPage', 'episodePlayerScreen'].includes(topPage(app)?.name ?? '')
  open(app, workDetailLocation(work), isWork ? replace : push)
}

function open(app: App, location: Location, way: typeof push | typeof replace = push) {
  if (hasPage(app, location.route)) detach(app, 'Opening a page', way(app, location))
}

function isReadyForLinks(app: App): boolean {
  return app.store.get(startPageAtom).data === 'home'
}
