import type { ApplicationLinks } from '../applicationLinks'

/**
 * The opened address is the link that launched the app: it counts as one on the link domain and is
 * taken out of the address bar, which the app doesn't follow afterwards.
 */
export function browserApplicationLinks(linkDomain: string): ApplicationLinks {
  const opened: Location | undefined = globalThis.location
  let launch: string | null = null
  if (opened && opened.href !== `${opened.origin}/`) {
    launch = `https://${linkDomain}${opened.pathname}${opened.search}`
    history.replaceState(history.state, '', '/')
  }
  return {
    async launchLink() {
      const link = launch
      launch = null
      return link
    },
    // A browser opens every further link in a page of its own.
    onLink: () => () => {},
    async open(url) {
      window.open(url, '_blank', 'noopener')
    },
  }
}
