import { atom } from 'jotai'

import type { App } from './app'
import { kept } from './kept'
import { whenAtom } from './whenAtom'

/*
 * Which one to use:
 * - `countryIsJapanAtom`: what a screen shows
 * - `hubIsInJapan`: the hub's tabs, which stay as they were when it opened
 * - `storedCountryCode`: rules that must hold before the look-up has ended, such as those of age
 * - `userLocationAtom` and `whenUserLocated`: whether a country was found at all
 */

/** Japan, or where the phone was last, until the look-up finds a country. */
export const countryCodeAtom = atom('JP')

export const countryIsJapanAtom = atom((get) => get(countryCodeAtom) === 'JP')

/** `done` once start-up no longer waits for the country, whether or not one was found. */
export const userLocationAtom = atom<{ readonly done: boolean; readonly countryCode?: string }>({
  done: false,
})

/** The tools for testers switch it: works for adults ask for the viewer's age as in Korea. */
export const isKoreaForcedAtom = atom(false)

export function whenUserLocated(app: App): Promise<{ readonly countryCode?: string }> {
  return whenAtom(app, userLocationAtom, ({ done }) => done)
}

export const lastCountryCode = kept('countryCode', 'text')

/** The country that was last found on this phone, if any: checks by country use this one. */
export async function storedCountryCode(app: App): Promise<string | undefined> {
  return (await lastCountryCode.read(app)) || undefined
}
