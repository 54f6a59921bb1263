import type { App } from '../../core/app'
import { isAppLinkHost } from '../../navigation/deepLinkDestination'
import { runTap } from '../../ui/controls/usePreventMultiTap'
import { openLink } from './openLink'

/**
 * Whether a web page of the service follows a link by itself. The app opens its own links and those that
 * are no web address.
 */
export function followsLink(app: App, url: string): boolean {
  const isForPage = /^https?:/.test(url) && !isAppLinkHost(url, app.environment)
  if (!isForPage) runTap(app, () => openLink(app, url))
  return isForPage
}
