import { perApp } from '../core/app'
import { countryIsJapanAtom } from '../core/country'

/** Japan has more tabs. A country found after the hub was opened no longer moves them. */
export const hubIsInJapan = perApp((app) => app.store.get(countryIsJapanAtom))
