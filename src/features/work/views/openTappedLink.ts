import type { App } from '../../../core/app'
import { openLink } from '../../links/openLink'

/** Opens an address as somebody wrote it in a text. */
export function openTappedLink(app: App, link: string): Promise<void> {
  const hasScheme = /^https?:/i.test(link)
  // Web addresses have the name of an account in their path.
  const isMail = /^[^/?#]*@/.test(link)
  return openLink(app, hasScheme ? link : isMail ? `mailto:${link}` : `https://${link}`)
}
