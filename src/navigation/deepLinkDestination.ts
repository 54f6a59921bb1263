import { premiumAppealDialogTypes, type PremiumAppealDialogType } from './routes'

/** What a link from outside asks for. */
export type DeepLinkDestination =
  | { readonly kind: 'workList' }
  | { readonly kind: 'workDetail'; readonly workId: string; readonly seasonId?: string }
  | { readonly kind: 'ranking'; readonly genre: string; readonly period: string }
  | { readonly kind: 'eventPage'; readonly url: string }
  | { readonly kind: 'dailyBonus'; readonly fromLiveActivity: boolean }
  | { readonly kind: 'freePromo'; readonly freePromoId: string }
  | { readonly kind: 'coinSale'; readonly billingItemId: string; readonly closeTap: boolean }
  | { readonly kind: 'subscriptions'; readonly dialogType?: PremiumAppealDialogType }
  | ({
      readonly kind: 'identityVerificationResult'
      readonly workId: string
      readonly seasonId?: string
      readonly episodeId?: string
    } & IdentityResult)

/** What the Korean identity check found out, sealed for the back end. */
export interface IdentityResult {
  readonly tokenVersionId: string
  readonly integrityValue: string
  readonly encData: string
}

export interface LinkHosts {
  readonly packageName: string
  readonly linkDomain: string
  readonly identityReturnDomain: string
  readonly landingPageOrigin: string
}

export function readUrl(text: string): URL | null {
  return URL.canParse(text) ? new URL(text) : null
}

/** Whether the link is one of the app's own, whatever it asks for. */
export function isAppLinkHost(link: string, { packageName, linkDomain }: LinkHosts): boolean {
  const url = readUrl(link)
  return url?.protocol === `${packageName}:` || url?.hostname === linkDomain
}

/** Null for a link that the app doesn't know or that lacks what it needs. */
export function parseDeepLink(link: string, hosts: LinkHosts): DeepLinkDestination | null {
  const url = readUrl(link)
  if (!url) return null
  if (isIdentityReturn(url, hosts)) return identityVerificationResult(url, hosts)
  const read = readers[linkKind(url, hosts)]
  return read?.(url.searchParams, hosts) ?? null
}

/** The first word of the app's own links, as in com.kinso.dorv://ranking; empty for others. */
export function linkKind(url: URL, { packageName, linkDomain }: LinkHosts): string {
  if (url.protocol === `${packageName}:`) return authority(url)
  if (url.protocol !== 'https:' || url.hostname !== linkDomain) return ''
  return url.pathname.split('/')[1] ?? ''
}

/** Chrome finds no host in addresses of such schemes before its release 130. */
const authority = ({ href }: URL) => /^[^:]+:\/\/([^/?#]*)/.exec(href)?.[1] ?? ''

/** Two dots, however often they are encoded: as a step upwards they lead to any page of the host. */
const stepUp = /(?:\.|%(?:25)*2e){2}/i

/** The page of an event, by its whole address. */
export function readEventPage(
  link: string,
  { landingPageOrigin }: Pick<LinkHosts, 'landingPageOrigin'>,
): DeepLinkDestination | null {
  // A parsed address has lost the line breaks that may stand between two dots.
  const url = readUrl(link)?.href
  if (!url?.startsWith(`${landingPageOrigin}/event/`) || stepUp.test(link)) return null
  return { kind: 'eventPage', url }
}

type Reader = (query: URLSearchParams, hosts: LinkHosts) => DeepLinkDestination | null

const readers: Readonly<Record<string, Reader | undefined>> = Object.assign(Object.create(null), {
  workdetail(query) {
    const workId = id(query, 'workid')
    return workId ? { kind: 'workDetail', workId, seasonId: id(query, 'season_id') } : null
  },
  ranking: (query) => ({
    kind: 'ranking',
    genre: query.get('genre') ?? '',
    period: query.get('period') ?? '',
  }),
  'event-page'(query, hosts) {
    const path = query.get('path')
    return path ? readEventPage(`${hosts.landingPageOrigin}/event/${path}`, hosts) : null
  },
  daily_bonus: (query) => ({ kind: 'dailyBonus', fromLiveActivity: isFromLiveActivity(query) }),
  'free-promo'(query) {
    const freePromoId = id(query, 'free_promo_id')
    return freePromoId ? { kind: 'freePromo', freePromoId } : null
  },
  coin_sale: (query) => ({
    kind: 'coinSale',
    billingItemId: query.get('billing_item_id') ?? '',
    closeTap: query.get('close_tap') === 'true',
  }),
  subscriptions(query) {
    const name = query.get('premiumAppealDialogType')
    return {
      kind: 'subscriptions',
      dialogType: premiumAppealDialogTypes.find((type) => type === name),
    }
  },
} satisfies Record<string, Reader>)

export function isFromLiveActivity(query: URLSearchParams): boolean {
  return query.get('source') === 'live_activity'
}

/** Where the identity check returns to: a link that opens what the viewer was about to watch. */
export function identityReturnLink(
  { workId, seasonId, episodeId }: { workId: string; seasonId?: string; episodeId?: string },
  { identityReturnDomain }: LinkHosts,
): string {
  const query = new URLSearchParams({ workid: workId })
  if (seasonId) query.set('season_id', seasonId)
  if (episodeId) query.set('episode_id', episodeId)
  return `nice://${identityReturnDomain}?${query}`
}

const isIdentityReturn = (url: URL, { identityReturnDomain }: LinkHosts) =>
  url.protocol === 'nice:' && authority(url) === identityReturnDomain

/** What the identity check has added to its return link; null for any other address. */
export function readIdentityResult(link: string, hosts: LinkHosts): IdentityResult | null {
  const url = readUrl(link)
  if (!url || !isIdentityReturn(url, hosts)) return null
  const value = (name: string) => url.searchParams.get(name) ?? ''
  return {
    tokenVersionId: value('token_version_id'),
    integrityValue: value('integrity_value'),
    encData: value('enc_data'),
  }
}

function identityVerificationResult(url: URL, hosts: LinkHosts): DeepLinkDestination | null {
  const query = url.searchParams
  const workId = id(query, 'workid')
  const result = readIdentityResult(url.href, hosts)
  const isWhole = ['token_version_id', 'integrity_value', 'enc_data'].every((name) =>
    query.has(name),
  )
  if (!workId || !result || !isWhole) return null
  return {
    kind: 'identityVerificationResult',
    workId,
    seasonId: id(query, 'season_id'),
    episodeId: id(query, 'episode_id'),
    ...result,
  }
}

const id = (query: URLSearchParams, key: string) => usableId(query.get(key))

/** An id from outside becomes a segment of a path, where these two would lead elsewhere. */
export function usableId(value: string | null | undefined): string | undefined {
  return value && value !== '.' && value !== '..' ? value : undefined
}
