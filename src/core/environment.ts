/*
 * Turns the settings of a build into the configuration that the App carries. The environment's
 * name is checked against a fixed list, addresses left empty fall back to the origin of the page,
 * and the debug tools and the ribbon follow from the name.
 */
import type { Settings } from './settings'

const environments = ['local', 'dev', 'stage', 'pre', 'prod'] as const
export type AppEnvironment = (typeof environments)[number]

/**
 * The Record type makes a new environment without a colour a type error.
 */
const bannerColours: Record<AppEnvironment, string> = {
  local: '#4CAF50',
  dev: '#FF9800',
  stage: '#2196F3',
  pre: '#7C4DFF',
  prod: '#F44336',
}

export interface EnvironmentConfig extends Omit<Settings, 'environment'> {
  readonly name: AppEnvironment
  readonly debugToolsEnabled: boolean
  /** The ribbon that tells a test build from the real one. */
  readonly banner: { readonly name: string; readonly colour: string } | null
}

/** Fails for an environment that doesn't exist: such a build must not start. */
export function createEnvironment(settings: Settings, pageOrigin: string): EnvironmentConfig {
  // Taken out so that the unchecked text does not travel along in `rest`; `name` stands in its
  // place.
  const { environment, ...rest } = settings
  // Only an exact match counts: 'Prod' is refused.
  const name = environments.find((known) => known === environment)
  if (!name) throw new Error(`DORV_ENVIRONMENT has to be one of ${environments.join(', ')}.`)
  return {
    ...rest,
    apiBaseUrl: settings.apiBaseUrl || `${pageOrigin}/api`,
    eventLogOrigin: settings.eventLogOrigin || pageOrigin,
    frontEndOrigin: settings.frontEndOrigin || pageOrigin,
    helpCentreOrigin: settings.helpCentreOrigin || pageOrigin,
    operatingCompanyUrl: settings.operatingCompanyUrl || `${pageOrigin}/company/`,
    offerWallContactOrigin: settings.offerWallContactOrigin || pageOrigin,
    imageStorageOrigin: settings.imageStorageOrigin || pageOrigin,
    resourceOrigin: settings.resourceOrigin || pageOrigin,
    landingPageOrigin: settings.landingPageOrigin || pageOrigin,
    identityCheckOrigin: settings.identityCheckOrigin || pageOrigin,
    shareLink: settings.shareLink || `${pageOrigin}/share`,
    name,
    debugToolsEnabled: name !== 'prod',
    banner: name === 'prod' ? null : { name, colour: bannerColours[name] },
  }
}
