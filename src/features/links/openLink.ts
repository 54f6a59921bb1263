import type { App } from '../../core/app'
import { countryIsJapanAtom } from '../../core/country'
import { textsOf } from '../../i18n/locale'
import {
  isAppLinkHost,
  parseDeepLink,
  readEventPage,
  readUrl,
  type DeepLinkDestination,
} from '../../navigation/deepLinkDestination'
import { openDestination, resolveLink } from '../../navigation/links'
import { open } from '../../navigation/open'
import { offerWallLocation } from '../../navigation/routes'
import { showToast } from '../../ui/layers/toasts'

export type LinkDestination =
  | DeepLinkDestination
  | { readonly kind: 'offerWall'; readonly entrypoint: string }
  | { readonly kind: 'browser'; readonly url: string }

/**
 * Opens whatever address the back office gives a banner, an image or a pop-up: a place in the app, a
 * page of the service, or the browser. `onResolved` is called with it before it opens. A toast tells of
 * an address that can't be opened.
 */
export async function openLink(
  app: App,
  link: string,
  onResolved: (destination: LinkDestination) => void = () => {},
): Promise<void> {
  const destination = await destinationOfLink(app, link)
  if (destination) {
    onResolved(destination)
    await openResolved(app, destination)
  } else showToast(app, textsOf(app.store).banner_list.this_url_cannot_be_opened)
}

/** Where such an address leads; undefined when the app can't open it. */
async function destinationOfLink(app: App, link: string): Promise<LinkDestination | undefined> {
  const { environment } = app
  const inApp = await destinationInApp(app, link)
  if (inApp) return inApp
  if (link.startsWith(`${environment.landingPageOrigin}/event/`))
    return readEventPage(link, environment) ?? undefined
  if (link === 'OFFER_WALL' || link.startsWith(`${environment.packageName}://offer-wall`))
    return { kind: 'offerWall', entrypoint: readUrl(link)?.searchParams.get('entrypoint') ?? '' }
  // An address may also be a script or a file of the phone: those stay closed.
  const opensOutside = ['https:', 'http:', 'mailto:', 'tel:'].includes(
    readUrl(link)?.protocol ?? '',
  )
  return opensOutside ? { kind: 'browser', url: link } : undefined
}

/** The place in the app that an own link names, also behind a short link. */
async function destinationInApp(app: App, link: string): Promise<DeepLinkDestination | undefined> {
  const { environment } = app
  if (!isAppLinkHost(link, environment)) return undefined
  const named = parseDeepLink(link, environment)
  return named ?? parseDeepLink(await resolveLink(app, link), environment) ?? undefined
}

async function openResolved(app: App, destination: LinkDestination): Promise<void> {
  switch (destination.kind) {
    case 'offerWall': {
      const isDeviceInJapan = app.store.get(countryIsJapanAtom)
      const { entrypoint } = destination
      return open(app, offerWallLocation({ entrypoint, isDeviceInJapan }))
    }
    case 'browser':
      return app.platform.applicationLinks.open(destination.url)
    default:
      return openDestination(app, destination)
  }
}
