import { perApp, type App } from '../core/app'
import { storedCountryCode } from '../core/country'
import { deviceLocale } from '../core/deviceLocale'
import { advertisingId, attributionId, deviceId, packageInfo, timeZone } from './phoneFacts'

export type HeaderList = readonly (readonly [name: string, value: string])[]

type RequestHeader =
  | 'X-Dorv-Request-Id'
  | 'Authorization'
  | 'Adid'
  | 'Google-Ad-Id'
  | 'Accept-Language'

/** What all requests of one client share from the moment at which it was made. */
export interface Client {
  readonly defaults: HeaderList
  /** The headers that are made anew for each request, in the order in which they are sent. */
  readonly perRequest: readonly RequestHeader[]
  readonly attributes: Readonly<Record<'DeviceID' | 'VersionCode' | 'Timezone', string>>
}

/** The client of all REST calls. `restClient.renew(app)` makes the next call read the phone anew. */
export const restClient = perApp(async (app): Promise<Client> => {
  const common = await readCommon(app)
  // What has kept silent may still come: the next call looks again.
  if (!common.deviceId || !common.versionCode || !common.timeZone) restClient.renew(app)
  return {
    defaults: [
      contentType,
      ['Device-ID', common.deviceId],
      ['Version-Code', common.versionCode],
      ['Time-Zone', common.timeZone],
      ['X-Device-Time', common.deviceTime],
    ],
    perRequest: ['X-Dorv-Request-Id', 'Authorization', 'Adid', 'Google-Ad-Id', 'Accept-Language'],
    attributes: common.attributes,
  }
})

export const graphQLClient = perApp(async (app): Promise<Client> => {
  const common = await readCommon(app)
  return {
    defaults: [
      contentType,
      ['Device-ID', common.deviceId],
      ['Version-Code', common.versionCode],
      ['Adid', common.adid],
      ['Time-Zone', common.timeZone],
      ['X-Device-Time', common.deviceTime],
      ['Google-Ad-Id', common.googleAdId],
    ],
    perRequest: ['Authorization', 'X-Dorv-Request-Id', 'Accept-Language'],
    attributes: common.attributes,
  }
})

const contentType = ['Content-Type', 'application/json'] as const

async function readCommon(app: App) {
  // Also what only some clients need here: several that keep silent are waited for at once.
  const [id, { version, buildNumber }, zone, adid, googleAdId] = await Promise.all([
    deviceId(app),
    packageInfo(app),
    timeZone(app),
    attributionId(app),
    advertisingId(app),
  ])
  const versionCode = version && `${version}+${buildNumber}`
  return {
    deviceId: id,
    versionCode,
    timeZone: zone,
    adid,
    googleAdId,
    deviceTime: app.clock.now().toISOString(),
    attributes: { DeviceID: id, VersionCode: versionCode, Timezone: zone },
  }
}

interface RequestHeaders {
  readonly list: HeaderList
  readonly countryCode: string
  readonly language: string
}

/**
 * The headers of one request to the back end: the client's, then the call's own, then those of the
 * moment. One that is set again keeps its place and takes the new value.
 */
export async function requestHeaders(
  app: App,
  { defaults, perRequest }: Client,
  requestId: string,
  own: HeaderList,
): Promise<RequestHeaders> {
  const readsAdIds = perRequest.includes('Adid')
  const [token, adid, googleAdId, countryCode = ''] = await Promise.all([
    app.platform.authentication.idToken(),
    readsAdIds ? attributionId(app) : '',
    readsAdIds ? advertisingId(app) : '',
    storedCountryCode(app),
  ])
  const language = acceptLanguage(app, countryCode)
  const values: Record<RequestHeader, string> = {
    'X-Dorv-Request-Id': requestId,
    Authorization: `Bearer ${token ?? ''}`,
    Adid: adid,
    'Google-Ad-Id': googleAdId,
    'Accept-Language': language,
  }
  const headers = new Map([...defaults, ...own])
  for (const name of perRequest) headers.set(name, values[name])
  return { list: [...headers], countryCode, language }
}

const languages: Record<string, string> = { KR: 'ko', US: 'en', JP: 'ja', TW: 'zh' }

function acceptLanguage(app: App, countryCode: string): string {
  if (countryCode) return `${languages[countryCode] ?? 'ja'}-${countryCode}`
  const { language = 'ja', region = 'JP' } = deviceLocale(app) ?? {}
  return `${language}-${region}`
}
