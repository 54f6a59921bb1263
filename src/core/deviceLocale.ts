import type { App } from './app'

/** The phone's first language with its region, which is guessed where the phone names none. */
export function deviceLocale({ platform }: App): Intl.Locale | undefined {
  const [tag] = platform.device.languages()
  try {
    return tag === undefined ? undefined : new Intl.Locale(tag).maximize()
  } catch {
    // Bare machines use forms that no standard knows, such as "en-US@posix".
    return undefined
  }
}
