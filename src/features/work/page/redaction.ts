const MOST_READ = 4096
const MOST_KEPT = 500

/** The address without its query and whatever else may hold a key; undefined for one that can't be told. */
export function redactUrl(address: string | undefined): string | undefined {
  if (!address || address.length > MOST_READ || hasControls(address)) return undefined
  try {
    if (!/^[a-z][a-z\d+.-]*:/i.test(address)) {
      if (!address.startsWith('/') || address.startsWith('//')) return undefined
      return isTellable(pathOf(address)) ? shortened(pathOf(address)) : undefined
    }
    const { protocol, hostname, host, pathname } = new URL(address)
    if (!['http:', 'https:'].includes(protocol) || !hostname) return undefined
    const isClean = isTellable(pathname) && isTellable(hostname)
    return isClean ? shortened(`${protocol}//${host}${pathname}`) : undefined
  } catch {
    return undefined
  }
}

/** A text in which addresses and headers may stand, without their secrets. */
export function redactText(text: string | undefined): string | undefined {
  const line = text
    ?.slice(0, MOST_READ)
    // oxlint-disable-next-line no-control-regex -- a line of a report has none
    .replace(/[\u0000-\u001f\u007f]/g, ' ')
    .replace(/\s+/g, ' ')
    .trim()
  if (!line) return undefined
  return shortened(
    line
      .replace(/https?:\/\/[^\s<>()]+/gi, (url) => redactUrl(url) ?? '[redacted-url]')
      .replace(/(^|[\s=(])(\/[^\s?]+)\?[^\s]+/g, '$1$2')
      .replace(/([?&][a-z0-9._~-]{1,64}=)[^&#\s]+/gi, '$1<redacted>')
      .replace(/\b((?:proxy-)?authorization|cookie|set-cookie)\s*:\s*.*$/i, '$1: <redacted>'),
  )
}

const pathOf = (reference: string) => reference.replace(/[?#].*$/, '')

const isTellable = (part: string) => !hasControls(decodeURIComponent(part))

// oxlint-disable-next-line no-control-regex -- what it looks for
const hasControls = (text: string) => /[\u0000-\u001f\u007f]/.test(text)

const shortened = (text: string) =>
  text.length > MOST_KEPT ? `${text.slice(0, MOST_KEPT)}...` : text
