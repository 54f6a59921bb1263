import type { App } from '../core/app'
import {
  countryCodeAtom,
  lastCountryCode,
  storedCountryCode,
  userLocationAtom,
} from '../core/country'
import { detach } from '../core/detach'
import { requestHomeRefresh } from '../core/homeRefresh'
import { UserRemoteDataSource } from '../net/sources/user'
import { track } from '../net/track'

const TRIES = 3
/** The start waits no longer for a slow look-up; a late answer still counts. */
const patienceMs = { withStoredCountry: 3_000, firstStart: 10_000 }

/**
 * Finds the viewer's country. It never fails: without an answer the app goes on with what it has.
 */
export async function locateUser(app: App): Promise<void> {
  const waiting = { done: false }
  app.store.set(userLocationAtom, waiting)
  const stored = await storedCountryCode(app).catch(() => undefined)
  if (stored) app.store.set(countryCodeAtom, stored)
  // Another look-up may have begun meanwhile, or found a country.
  const goOnWith = (known?: string) =>
    app.store.set(userLocationAtom, (last) =>
      last === waiting ? { done: true, countryCode: known } : last,
    )
  const patience = stored ? patienceMs.withStoredCountry : patienceMs.firstStart
  const stopWaiting = app.clock.after(patience, () => goOnWith(stored))

  const countryCode = await track
    .measure(app, 'setupUserLocation', () => lookUp(app))
    .catch(() => undefined)
  stopWaiting()
  if (!countryCode) return goOnWith()
  app.store.set(countryCodeAtom, countryCode)
  detach(app, 'Remembering the country', async () => {
    await lastCountryCode.write(app, countryCode)
    // Each country has a language and a home of its own.
    if (stored && stored !== countryCode) requestHomeRefresh(app)
  })
  app.store.set(userLocationAtom, { done: true, countryCode })
}

async function lookUp(app: App): Promise<string> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await UserRemoteDataSource.getCountryViaIp(app)
    } catch (error) {
      if (attempt === TRIES) throw error
    }
  }
}
