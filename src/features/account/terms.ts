import type { App } from '../../core/app'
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
  { environment, platform }: App,
  page: 'service-terms' | 'privacy-policy' | 'specific-commercial-transactions',
): string {
  // Many phones say "ja" and leave the region to be guessed.
  const [language] = platform.device.languages()
  const region = language && new Intl.Locale(language).maximize().region
  return `${environment.frontEndOrigin}${folders[region ?? ''] ?? '/xx/rules'}/${page}`
}
