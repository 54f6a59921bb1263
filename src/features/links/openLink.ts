import type { App } from '../../core/app'
import { countryIsJapanAtom } from '../../core/country'
import { textsOf } from '../../i18n/locale'
import {
  isAppLinkHost,
  parseDeepLink,
  readUrl,
  type DeepLinkDestination,
} from '../../navigation/deepLinkDestination'
import { handleLink, resolveLink as expandLink } from '../../navigation/links'
import { hasPage } from '../../navigation/pages'
import { eventPageLocation, offerWallLocation } from '../../navigation/routes'
import { push } from '../../navigation/stack'
import { showToast } from '../../ui/layers/toasts'

export type LinkDestination =
  | DeepLinkDestination
  | { readonly kind: 'offerWall' }
  | { readonly kind: 'browser'; readonly url: string }

/**
 * Opens whatever address the back office gives a banner, an image or a pop-up: a place in the app, a
 * page of the service, or the browser. `onResolved` is told which before it opens. False when the
 * address leads nowhere; the viewer was told then.
 */
export async function openLink(
  app: App,
  link: string,
  onResolved: (destination: LinkDestination) => void = () => {},
): Promise<boolean> {
  const resolved = await resolveLink(app, link)
  if (resolved) {
    onResolved(resolved.destination)
    await handleLink(app, resolved.link, { skipResolve: true })
    return true
  }
  if (link.startsWith(`${app.environment.landingPageOrigin}/event/`)) {
    onResolved({ kind: 'eventPage', url: link })
    if (!hasPage(app, eventPageLocation)) return refuse(app)
    await push(app, eventPageLocation({ url: link }))
    return true
  }
  if (isOfferWallLink(app, link)) {
    onResolved({ kind: 'offerWall' })
    if (!hasPage(app, offerWallLocation)) return refuse(app)
    const entrypoint = readUrl(link)?.searchParams.get('entrypoint') ?? ''
    const isDeviceInJapan = app.store.get(countryIsJapanAtom)
    await push(app, offerWallLocation({ entrypoint, isDeviceInJapan }))
    return true
  }
  if (!canOpenOutside(link)) return refuse(app)
  onResolved({ kind: 'browser', url: link })
  await app.platform.applicationLinks.open(link)
  return true
}

/** The place in the app that a link names, also behind a short link. */
export async function resolveLink(
  app: App,
  link: string,
): Promise<{ readonly link: string; readonly destination: DeepLinkDestination } | undefined> {
  if (!isAppLinkHost(link, app.environment)) return undefined
  const destination = parseDeepLink(link, app.environment)
  if (destination) return { link, destination }
  const expanded = await expandLink(app, link)
  const behind = parseDeepLink(expanded, app.environment)
  return behind ? { link: expanded, destination: behind } : undefined
}

function refuse(app: App): false {
  showToast(app, textsOf(app.store).banner_list.this_url_cannot_be_opened)
  return false
}

function isOfferWallLink({ environment }: App, link: string) {
  return link === 'OFFER_WALL' || link.startsWith(`${environment.packageName}://offer-wall`)
}

/** An address may also be a script or a file of the phone: those stay closed. */
function canOpenOutside(link: string) {
  return ['https:', 'http:', 'mailto:', 'tel:'].includes(readUrl(link)?.protocol ?? '')
}
