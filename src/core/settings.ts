/**
 * Every address, key and token that belongs to a build and not to the code. A build sets one by an
 * environment variable: `apiBaseUrl` is DORV_API_BASE_URL. Hosts are whole origins, used unchanged.
 * An empty address means the page's own origin.
 */
const defaults = {
  /** local, dev, stage, pre or prod. */
  environment: 'prod',
  /** The back end; empty: the page's own origin followed by /api. */
  apiBaseUrl: '',
  /** The host that receives the event log; empty: the page's own origin. */
  eventLogOrigin: '',
  /** The service's own web pages: terms, help, news; empty: the page's own origin. */
  frontEndOrigin: '',
  /** The help centre; empty: the page's own origin. */
  helpCentreOrigin: '',
  /** Its section with the frequent questions. */
  helpCentreFaqSection: '1',
  /** The hidden fields of its request form, by which it knows who asks. */
  helpFormUserIdField: '1',
  helpFormVersionField: '2',
  helpFormDeviceField: '3',
  /** The operator's own site, whole and with a slash at its end; empty: /company/ on the page's own origin. */
  operatingCompanyUrl: '',
  /** The host of the pictures on the service's own screens; empty: the page's own origin. */
  imageStorageOrigin: '',
  /** The host of the films of the daily draws; empty: the page's own origin. */
  resourceOrigin: '',
  /** The pages behind event links; empty: the page's own origin. */
  landingPageOrigin: '',
  /** The short link to the app that viewers share; empty: /share on the page's own origin. */
  shareLink: '',
  /** The store where a newer version of the app is offered. */
  storeOrigin: 'https://play.google.com',
  /** The service that checks identities in Korea; empty: the page's own origin. */
  identityCheckOrigin: '',
  /** Where viewers ask after coins of the offer wall on the web; empty: the page's own origin. */
  offerWallContactOrigin: '',
  packageName: 'com.kinso.dorv',
  version: '1.0.0',
  buildNumber: '1',
} as const

/** They stand in for what others give the operator: a release needs the true ones. */
const samples = {
  /** Host of the links that open the app. */
  linkDomain: 'link.dorv.example',
  /** Host to which the identity check returns. */
  identityReturnDomain: 'verify.dorv.example',
  attributionToken: 'local0000000',
  /** The token by which the attribution service knows each event that it counts. */
  attributionSessionStart: 'local1',
  attributionWelcomeBkt: 'local2',
  attributionRegistrationBkt: 'local3',
  attributionPfBkt: 'local4',
  attributionMonthlySubscription: 'local5',
  attributionFirstMonthlySubscription: 'local6',
  attributionWeeklySubscription: 'local7',
  attributionFirstWeeklySubscription: 'local8',
  experimentKey: 'client-local',
  /** The names by which the ad service knows what an ad pays for. */
  episodeAdUnit: 'local-episode',
  dailyBonusAdUnit: 'local-daily-bonus',
  /** The names by which each offer wall knows this app: the vendor's, and the one on the web. */
  offerWallKey: 'local',
  offerWallMediaId: 'local',
  offerWallContactKey: 'local',
  /** The permits to play the music in the works. */
  jasracPermit: '0000000000Y00000',
  nextonePermit: 'ID000000000',
  videoMarketingToken: 'local',
  videoMarketingAppId: '0',
} as const

const all = { ...defaults, ...samples }

export type SettingName = keyof typeof all
export type Settings = Readonly<Record<SettingName, string>>

declare global {
  /** The settings of this build. Nothing else of its environment reaches the client. */
  const BUILD_SETTINGS: Settings
  /** False for a release, which is built without the tools for testers. */
  const HAS_DEBUG_TOOLS: boolean
}

export function readSettings(variables: Readonly<Record<string, unknown>>): Settings {
  const settings: Record<string, string> = { ...all }
  for (const name of Object.keys(all)) {
    const value = variables[variableName(name)]
    if (typeof value === 'string' && value !== '') settings[name] = value
  }
  return settings as Settings
}

/** The variables that this build still needs: it was made with their samples. */
export function missingVariables(settings: Settings): string[] {
  return Object.entries(samples)
    .filter(([name, sample]) => settings[name as SettingName] === sample)
    .map(([name]) => variableName(name))
}

/** Names that no setting has, such as one that is mistyped. */
export function unknownVariables(variables: Readonly<Record<string, unknown>>): string[] {
  const known = [...Object.keys(all).map(variableName), ...variablesOfOthers]
  return Object.keys(variables).filter((name) => !known.includes(name))
}

/** Where the tests find their browser, and the country of the local back end. */
const variablesOfOthers = ['DORV_CHROMIUM', 'DORV_COUNTRY']

function variableName(setting: string): string {
  return `DORV_${setting.replace(/[A-Z]/g, (letter) => `_${letter}`).toUpperCase()}`
}
