import { atom } from 'jotai'

import { countryIsJapanAtom } from '../../core/country'
import { loadable } from '../../core/loadable'
import { TabRemoteDataSource } from '../../net/sources/tab'

/** The tabs of the home. One of them may hold the rankings. */
export const homeTabs = loadable((app) => TabRemoteDataSource.getTabs(app), { ofViewer: true })

/** Whether arrows and badges that lead to a ranking lead anywhere. */
export const hasRankingTabAtom = atom((get) => {
  const tabs = get(homeTabs.atom).data ?? []
  return get(countryIsJapanAtom) && tabs.some(({ contentType }) => contentType === 'ranking')
})
