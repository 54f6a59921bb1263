import type { App } from '../../core/app'
import { deviceLocale } from '../../core/deviceLocale'
import { currentTosVersion } from '../../navigation/startPage'
import { agreedTosVersion } from './accountMarks'

/** Remembers that the viewer has agreed to the terms that are in force. */
export async function agreeToTerms(app: App): Promise<void> {
  await agreedTosVersion.write(app, currentTosVersion)
}

const folders: Readonly<Record<string, string>> = {
  JP: '/rules',
  KR: '/ko/rules',
  US: '/en/rules',
  TW: '/zh/rules',
}

/** A legal page as it holds in the region of the phone's language. */
export function legalPageUrl(
  app: App,
  page: 'service-terms' | 'privacy-policy' | 'specific-commercial-transactions',
): string {
  const region = deviceLocale(app)?.region ?? ''
  return `${app.environment.frontEndOrigin}${folders[region] ?? '/xx/rules'}/${page}`
}
